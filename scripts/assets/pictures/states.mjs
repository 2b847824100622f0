// Pictures of how things stand.
import * as kit from './kit.mjs';
import { confetti, goAt, pop } from './motion.mjs';

const { circle, part, put, rect, TONE } = kit;

/** The app is glad to see someone. */
export const welcome = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(0, 6, kit.tile(116), {
    turn: [
      [8, 0],
      [18, -10],
      [30, 8],
      [42, -6],
      [54, 0],
    ],
  }),
  ...[
    [-74, -58, 15],
    [78, -48, 20],
    [70, 66, 11],
  ].map(([x, y, r], i) => part(x, y, kit.spark(r, 'yellow'), goAt(frames, pop(10 + i * 8)))),
];

/**
 * Three half circles on one baseline, the largest first so that the smaller ones lie on top. Their
 * faint fills add up, so the glow is densest within radius 60. The paths are left open: the fill
 * closes them by itself, but no stroke is drawn along the baseline.
 */
const RISE = [118, 90, 60]
  .map(
    (r, i) =>
      `<path fill="${TONE.violet}" fill-opacity="${[0.08, 0.07, 0.08][i]}" stroke="${TONE.violet}" stroke-opacity="${[0.2, 0.26, 0.32][i]}" d="M${-r} 0A${r} ${r} 0 0 1 ${r} 0"/>`,
  )
  .join('');

/** A card rises like the sun. */
export const soon = () => [
  part(0, 52, RISE),
  part(
    0,
    52,
    `<path fill="${kit.CARD}" stroke="${kit.EDGE}" stroke-width="1.5" d="M-80 0V-44a14 14 0 0 1 14 -14H66a14 14 0 0 1 14 14V0"/>` +
      circle(-50, -29, 16, TONE.violet, 'fill-opacity="0.2"') +
      put(kit.spark(10, 'violet'), -50, -29) +
      rect(-24, -40, 58, 7, 3.5, kit.TEXT) +
      rect(-24, -24, 38, 7, 3.5, kit.FAINT) +
      kit.line('M-118 0H118', TONE.violet, 2.5),
  ),
];

/** A card hangs askew; nothing on it is lost. */
export const error = ({ frames: f }) => [
  part(0, 0, kit.radar('orange')),
  part(-4, 4, kit.expense({ amount: '$64.20', name: 'receipt-text', tone: 'white', w: 164 }), {
    turn: [
      [0, 12],
      [f * 0.12, 17],
      [f * 0.24, 9],
      [f * 0.36, 14],
      [f * 0.48, 12],
    ],
  }),
  part(62, -28, kit.badge('bang', 'orange', 24)),
];

/**
 * The wavy edge of the rosette as path data. Points alternate between the full radius and one
 * shortened by depth, clockwise from the top. With r 52, count 14 and depth 6 that gives 28
 * points, from "0.0 -52.0" on, alternately 52 and 46 from the middle.
 */
const scallops = (r, count, depth) => {
  const points = Array.from({ length: count * 2 }, (_, i) => {
    const [a, reach] = [(i * Math.PI) / count, i % 2 ? r - depth : r];
    return `${(reach * Math.sin(a)).toFixed(1)} ${(-reach * Math.cos(a)).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
};

/**
 * Hangs down from its own origin, so that a turn swings it from the top. The print starts at 46,
 * low enough to show below the rosette, which is drawn later and covers the upper end.
 */
const ribbon =
  `<path fill="${kit.PAPER}" d="M-18 0H18V90L12 84L6 90L0 84L-6 90L-12 84L-18 90Z"/>` +
  [46, 57, 68]
    .map((y, i) => rect(-12, y, [14, 10, 13][i], 4, 2, kit.PRINT) + rect(6, y, 6, 4, 2, kit.PRINT))
    .join('');

/** A rosette whose ribbons are receipts. */
export const reward = ({ frames }) => [
  part(0, 0, kit.radar('yellow')),
  ...confetti(6, frames),
  part(-14, 4, ribbon, { turn: 17, ...pop(4) }),
  part(14, 4, ribbon, { turn: -17, ...pop(4) }),
  part(
    0,
    -20,
    `<path fill="${TONE.yellow}" stroke="${TONE.yellow}" stroke-width="6" stroke-linejoin="round" d="${scallops(52, 14, 6)}"/>` +
      circle(0, 0, 38, 'none', 'stroke="#C98F1B" stroke-width="3"') +
      kit.spark(25, 'dark'),
    pop(0),
  ),
];
