/** Up to about 60 degrees from the horizontal a drag counts as sideways. */
const SLOPE = 1.73;

/** Above 0 the drag goes sideways, below 0 up or down. */
export const sidewaysLean = (dx: number, dy: number) => {
  'worklet';
  return SLOPE * Math.abs(dx) - Math.abs(dy);
};
