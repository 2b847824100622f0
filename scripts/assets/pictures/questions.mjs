// Pictures beside the questions about work and life.
import * as kit from './kit.mjs';
import { come, goAt } from './motion.mjs';
import { thing } from './things.mjs';

/**
 * Builds each picture as a list of parts, the radar first and the main things after it. Movements
 * are written in terms of `frames`, the length of the loop, and apart from the one in `income`
 * they end in the pose they began with, so the loop closes without a jump: the plane goes from -18
 * to 22 and back, and the heart beats twice, then rests from 60% on. In `income` the upper payment
 * instead arrives from 26 above and fades out at the end. It is fully visible at frame 17.6 and
 * begins to go 8 frames before the end, so that loop has to be longer than 25.6 frames.
 */
const { circle, icon, part, put, rect, text, TONE } = kit;

/**
 * The first and last keys are equal, which hides the seam of the loop. Negative y is up in SVG, so
 * a `way` of 1 lifts the thing by 5 at half time, 0.4 by only 2, and a negative value would lower
 * it.
 */
const sway = (frames, way = 1) => ({
  move: [
    [0, 0, 0],
    [frames / 2, 0, -5 * way],
    [frames, 0, 0],
  ],
});

/** The app listens. */
export const help = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(-22, 20, kit.tile(112)),
  part(48, -46, kit.badge('question', 'yellow', 34), sway(frames)),
];

/** A briefcase for every kind of work. */
export const work = ({ frames }) => [
  part(0, 0, kit.radar('yellow')),
  part(0, 0, thing('briefcase', 'yellow'), { scale: 1.19 }),
  part(66, -46, kit.category('laptop', 'green', 24), sway(frames)),
];

/** One room of the house is lit: the office. */
export const home = ({ frames }) => [
  part(0, 0, kit.radar('violet')),
  part(0, 2, thing('house'), { scale: 1.19 }),
  part(33, 32, icon('laptop', 34, kit.DARK), sway(frames, 0.4)),
];

/** A boarding pass. */
export const travel = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(
    0,
    0,
    kit.shade(188, 104, 14) +
      `<path fill="${kit.PAPER}" d="M-94 -38a14 14 0 0 1 14 -14H30a9 9 0 0 0 18 0H80a14 14 0 0 1 14 14V38a14 14 0 0 1 -14 14H48a9 9 0 0 0 -18 0H-80a-14 14 0 0 1 -14 -14Z"/>` +
      kit.line('M39 -34V34', kit.PRINT, 3, 'stroke-dasharray="0.1 8"') +
      circle(-72, 2, 6, kit.INK) +
      kit.line('M-60 2H10', kit.PRINT, 3, 'stroke-dasharray="0.1 8"') +
      circle(18, 2, 6, '#1E8F7D') +
      rect(-78, -34, 44, 6, 3, kit.PRINT) +
      rect(-78, 26, 66, 6, 3, kit.PRINT) +
      rect(54, -28, 26, 56, 3, kit.PRINT),
  ),
  part(-34, 0, `<g transform="rotate(45)">${icon('plane', 38, '#1E8F7D')}</g>`, {
    move: [
      [0, -18, 0],
      [frames / 2, 22, 0],
      [frames, -18, 0],
    ],
  }),
];

/** The bill of a business meal. */
export const meal = ({ frames }) => [
  part(0, 0, kit.radar('yellow')),
  part(-12, 0, kit.receipt({ lines: [50, 36, 44], w: 116, amount: '$84.00' }), { turn: -5 }),
  part(58, -32, kit.category('utensils', 'yellow', 34), sway(frames)),
];

/** A badge to wear at work. */
export const profession = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(
    0,
    0,
    kit.line('M-34 -112L-6 -62M34 -112L6 -62', TONE.green, 7) +
      put(kit.card(124, 136), 0, 16) +
      rect(-15, -44, 30, 7, 3.5, '#0D0F0F') +
      circle(0, 4, 27, '#33403D') +
      put(icon('user-round', 32, kit.TEXT), 0, 4) +
      rect(-34, 44, 68, 8, 4, kit.TEXT) +
      rect(-22, 60, 44, 8, 4, kit.FAINT),
    {
      turn: [
        [0, -3],
        [frames / 2, 3],
        [frames, -3],
      ],
    },
  ),
];

/**
 * `amount` is printed as it is, sign and dollar mark included. Without `isLit` the payment stays
 * grey, which lets the new one in `income` stand out from the earlier one below it.
 */
const payment = (amount, isLit) =>
  kit.card(186, 66, isLit && 'green') +
  circle(-60, 0, 19, isLit ? TONE.green : '#33403D') +
  put(icon('arrow-down-left', 23, isLit ? kit.DARK : kit.TEXT), -60, 0) +
  text(amount, -30, 8, 23, isLit ? TONE.green : kit.TEXT);

/** Money comes in. */
export const income = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(0, 38, payment('+$850')),
  part(0, -38, payment('+$2,400', true), goAt(frames, come(8, 0, -26))),
];

/** What matters at home can count, too. */
export const personal = ({ frames }) => [
  part(0, 0, kit.radar('orange')),
  part(-12, 0, kit.receipt({ lines: [50, 36, 44], w: 116, amount: '$120.00' }), { turn: -5 }),
  part(58, -32, kit.category('heart', 'orange', 34), {
    scale: [
      [0, 1],
      [frames * 0.15, 1.1],
      [frames * 0.3, 1],
      [frames * 0.45, 1.1],
      [frames * 0.6, 1],
    ],
  }),
];

/** There is time for a few questions. */
export const waiting = () => [
  part(0, 0, kit.radar('yellow')),
  part(0, 0, thing('hourglass', 'yellow'), { scale: 1.19 }),
];
