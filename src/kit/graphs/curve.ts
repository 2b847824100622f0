export type Point = { x: number; y: number };

const slopeBetween = (from: Point, to: Point) => (to.y - from.y) / (to.x - from.x);

/** At each point, so that the curve turns only where the values do. */
const slopesOf = (points: readonly Point[]): number[] => {
  const sections = points.slice(1).map((point, index) => slopeBetween(points[index], point));
  return points.map((_, index) => {
    const before = sections[index - 1] ?? sections[index] ?? 0;
    const after = sections[index] ?? before;
    if (before * after <= 0) return 0;
    return (2 * before * after) / (before + after);
  });
};

/** A smooth line through all points that never overshoots between two of them. */
export const smoothLine = (points: readonly Point[]): string => {
  const slopes = slopesOf(points);
  return points
    .map((point, index) => {
      if (index === 0) return `M${point.x},${point.y}`;
      const last = points[index - 1];
      const third = (point.x - last.x) / 3;
      const leaving = `${last.x + third},${last.y + third * slopes[index - 1]}`;
      const arriving = `${point.x - third},${point.y - third * slopes[index]}`;
      return `C${leaving} ${arriving} ${point.x},${point.y}`;
    })
    .join('');
};
