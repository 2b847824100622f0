type Arc = { from: number; to: number; inner: number; outer: number };

export const FULL_TURN = 2 * Math.PI;

/** Clockwise from the top, around the middle of the drawing. */
const point = (angle: number, radius: number) =>
  `${(radius * Math.sin(angle)).toFixed(3)} ${(-radius * Math.cos(angle)).toFixed(3)}`;

/**
 * A part of a ring, smaller by `corner` on each side: a line of twice that width with round joins
 * around it gives it back its size, and round corners.
 */
export const arcPath = ({ from, to, inner, outer }: Arc, corner: number) => {
  const edge = (radius: number) => {
    const inset = Math.min(corner / radius, (to - from) / 2);
    return { radius, start: from + inset, end: to - inset };
  };
  const far = edge(outer - corner);
  const near = edge(inner + corner);
  const sweep = ({ start, end, radius }: typeof far, direction: 0 | 1) =>
    `A${radius} ${radius} 0 ${end - start > Math.PI ? 1 : 0} ${direction} `;
  return [
    `M${point(far.start, far.radius)}`,
    sweep(far, 1) + point(far.end, far.radius),
    `L${point(near.end, near.radius)}`,
    `${sweep(near, 0) + point(near.start, near.radius)}Z`,
  ].join('');
};

/** Where the parts of a whole begin and end on the ring. */
export const anglesOf = (sizes: readonly number[]) => {
  const whole = sizes.reduce((sum, size) => sum + size, 0);
  let end = 0;
  return sizes.map((size) => {
    const from = end;
    end += whole > 0 ? (size / whole) * FULL_TURN : 0;
    return { from, to: end };
  });
};

/** The angle of a place, measured from the middle of the ring. */
export const angleAt = (x: number, y: number) => (Math.atan2(x, -y) + FULL_TURN) % FULL_TURN;
