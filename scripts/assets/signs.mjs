// Signs that are cut out of a solid plate. They are outlines, not strokes, so that one path with the
// even-odd rule holds plate and hole, and the drawing needs neither masks nor a second colour.
const round = (n) => Math.round(n * 100) / 100;
const polygon = (points) => `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}Z`;

/**
 * Points on an arc, both ends included, with angles in degrees. As y points down, growing angles
 * run clockwise, and they may pass 360: from 195 to 395 goes over the top.
 */
const arc = (cx, cy, r, from, to, steps = 14) =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const a = ((from + ((to - from) * i) / steps) * Math.PI) / 180;
    return [cx + r * Math.cos(a), cy + r * Math.sin(a)];
  });

/**
 * Two half circles, because a single arc that ends where it starts draws nothing.
 */
export const disc = (cx, cy, r) =>
  `M${round(cx - r)} ${round(cy)}a${r} ${r} 0 1 0 ${round(2 * r)} 0a${r} ${r} 0 1 0 ${round(-2 * r)} 0Z`;

/** The four-pointed star that stands for the app's A.I. */
export const star = (cx, cy, r) => {
  // The control points lie close to the centre, which pulls the sides in: with r 10 they are 1.6
  // away on each axis.
  const q = r * 0.16;
  const at = (x, y) => `${round(x)} ${round(y)}`;
  return `M${at(cx, cy - r)}Q${at(cx + q, cy - q)} ${at(cx + r, cy)}Q${at(cx + q, cy + q)} ${at(cx, cy + r)}Q${at(cx - q, cy + q)} ${at(cx - r, cy)}Q${at(cx - q, cy - q)} ${at(cx, cy - r)}Z`;
};

/** The outline of a line with round ends. */
export function outline(points, width = 2) {
  const half = width / 2;
  // The unit vector at right angles to a segment. Neighbouring points must differ, or the length
  // is zero and the path fills with NaN.
  const normal = ([ax, ay], [bx, by]) => {
    const length = Math.hypot(bx - ax, by - ay);
    return [(by - ay) / length, (ax - bx) / length];
  };
  const normals = points.slice(1).map((point, i) => normal(points[i], point));
  // Offsets each point along the sum of the normals beside it, scaled so that the line keeps its
  // width around a bend. At a right angle the corner lies 1.41 times half the width away; at an
  // end both normals are the same and it is exactly half. A line that turns straight back would
  // divide by zero.
  const side = points.map((_point, i) => {
    const a = normals[Math.max(0, i - 1)];
    const b = normals[Math.min(normals.length - 1, i)];
    const scale = half / (1 + a[0] * b[0] + a[1] * b[1]);
    return [(a[0] + b[0]) * scale, (a[1] + b[1]) * scale];
  });
  // Half a circle from the given side to the opposite one. Its first and last points are dropped,
  // since the sides already contain them.
  const cap = (point, [nx, ny]) => {
    const start = (Math.atan2(ny, nx) * 180) / Math.PI;
    return arc(point[0], point[1], half, start, start + 180, 8).slice(1, -1);
  };
  const left = points.map(([x, y], i) => [x + side[i][0], y + side[i][1]]);
  const right = points.map(([x, y], i) => [x - side[i][0], y - side[i][1]]).reverse();
  const last = normals[normals.length - 1];
  // Runs along one side, around the far end, back along the other side and around the start. The
  // first normal is negated because the last cap begins on the returning side.
  return polygon([
    ...left,
    ...cap(points[points.length - 1], last),
    ...right,
    ...cap(points[0], [-normals[0][0], -normals[0][1]]),
  ]);
}

/** Two crossed bars as one outline, since overlapping shapes would cancel each other out. */
const bars = (reach, half, degrees) => {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  // Three corners of one arm, starting with the inner one. Four quarter turns of them give the
  // twelve corners of the whole cross in order.
  const quarter = [
    [-half, -half],
    [-half, -reach],
    [half, -reach],
  ];
  const turns = [
    ([x, y]) => [x, y],
    ([x, y]) => [-y, x],
    ([x, y]) => [-x, -y],
    ([x, y]) => [y, -x],
  ];
  // Turns the cross by the given angle and moves it to 12, 12, the middle of the canvas of 24.
  return polygon(
    turns
      .flatMap((turn) => quarter.map(turn))
      .map(([x, y]) => [12 + x * cos - y * sin, 12 + x * sin + y * cos]),
  );
};

/**
 * The arc goes from the left over the top to the lower right, and two more points lead it back to
 * the middle above the dot.
 */
const hook = [...arc(12, 9.8, 2.9, 195, 395, 16), [12.7, 12.3], [12, 13.6]];

export const signs = {
  tick: outline([
    [7.6, 12.4],
    [10.7, 15.5],
    [16.5, 8.9],
  ]),
  cross: bars(5.6, 1, 45),
  minus: outline([
    [8, 12],
    [16, 12],
  ]),
  plus: bars(5.6, 1, 0),
  bang:
    outline([
      [12, 6.8],
      [12, 12.8],
    ]) + disc(12, 16.6, 1.25),
  info:
    outline([
      [12, 11.4],
      [12, 17],
    ]) + disc(12, 7.6, 1.25),
  question: outline(hook, 1.9) + disc(12, 17, 1.2),
  clock: outline([
    [12, 6.4],
    [12, 12.2],
    [15.6, 14.3],
  ]),
  chevronDown: outline([
    [8, 10.6],
    [12, 14.4],
    [16, 10.6],
  ]),
  dots: disc(7.4, 12, 1.4) + disc(12, 12, 1.4) + disc(16.6, 12, 1.4),
  up:
    outline([
      [12, 17],
      [12, 8.6],
    ]) +
    polygon([
      [12, 5.4],
      [16.4, 10.2],
      [7.6, 10.2],
    ]),
  person: `${disc(12, 9, 3)}M6.2 17.6c.5-2.9 2.8-4.3 5.8-4.3s5.3 1.4 5.8 4.3a8.1 8.1 0 0 1-11.6 0Z`,
  dollar: `${outline(
    [[15.4, 8], ...arc(10.3, 10, 2, -90, -270, 10), ...arc(13.7, 14, 2, -90, 90, 10), [8.6, 16]],
    1.9,
  )}M11.1 5h1.8v2h-1.8ZM11.1 17h1.8v2h-1.8Z`,
};

export const plates = {
  disc: disc(12, 12, 11),
  square: 'M5 2h14a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z',
  triangle:
    'M23.4 17.7l-8.5-15a3.3 3.3 0 0 0-5.8 0l-8.5 15A3.3 3.3 0 0 0 3.5 22.7h17a3.3 3.3 0 0 0 2.9-5Z',
  bubble:
    'M12 1.2a10.8 10.8 0 1 1-4.6 20.6l-5 1.5a1.3 1.3 0 0 1-1.6-1.6l1.5-4.9A10.8 10.8 0 0 1 12 1.2Z',
};

/**
 * Plate and sign share one path, so where a sign lies within the plate it becomes a hole. Both
 * names must be keys of the tables above.
 */
export const cutOut = (plate, sign) =>
  `<path fill="currentColor" fill-rule="evenodd" d="${plates[plate]}${signs[sign]}"/>`;
