import { HORIZONTAL_PADDING, ICON_WIDTH } from './SliderLine';

export type SliderRange = { minValue: number; maxValue: number; step: number };

/** Turns places of the thumb's left edge on a track area `width` wide into values, and back. */
export const sliderScale = (width: number, { minValue, maxValue, step }: SliderRange) => {
  const first = HORIZONTAL_PADDING;
  const last = Math.max(width - HORIZONTAL_PADDING - ICON_WIDTH, first);
  const pointsPerStep = (last - first) / ((maxValue - minValue) / step);
  const hold = (left: number) => Math.min(Math.max(left, first), last);
  return {
    hold,
    // A range that is no whole number of steps must not end above its greatest value.
    valueAt: (left: number) =>
      pointsPerStep > 0 && Number.isFinite(pointsPerStep)
        ? Math.min(minValue + Math.round((left - first) / pointsPerStep) * step, maxValue)
        : minValue,
    leftOf: (value: number) =>
      Number.isFinite(pointsPerStep)
        ? hold(first + ((value - minValue) / step) * pointsPerStep)
        : first,
  };
};
