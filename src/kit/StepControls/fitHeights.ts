const share = (height: string) => Number.parseFloat(height) / 100;

/**
 * The heights of a sheet, lowest first, of which the lowest grows until its content fits. What fits
 * nowhere gets all the room there is, where it can be scrolled.
 */
export const fitHeights = (
  heights: readonly string[],
  { area, content }: { area: number; content: number },
): (string | number)[] => {
  const higher = heights.filter((height) => share(height) * area >= content);
  if (area === 0 || higher.length === heights.length) return [...heights];
  return higher.length > 0 ? [Math.ceil(content), ...higher] : heights.slice(-1);
};
