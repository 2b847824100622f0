// Pictures of the way from the first question to the first expenses.
import * as kit from './kit.mjs';
import { come, goAt } from './motion.mjs';

/**
 * Each picture is a new list of parts that begins with the radar; markup strings are joined first,
 * then given a place and, where wanted, a movement. `connect` and `name` need `frames`, the length
 * of their loop, because they fade out over its last 8 frames. In `connect` the entries start at
 * frames 16, 28 and 40 and the last is fully visible at 49.6, so the loop has to be longer than
 * 57.6 frames for the fade keys to stay in order.
 */
const { circle, icon, line, part, put, rect, text, TONE } = kit;

/**
 * Drawn around its own 0, 0, so that `connect` can stack the entries 27 apart, at -66, -39 and
 * -12, and move each one as a whole.
 */
const entry = (name, tone) =>
  circle(-34, 0, 10, TONE[tone], 'fill-opacity="0.2"') +
  put(icon(name, 12, TONE[tone]), -34, 0) +
  rect(-18, -2.5, 26, 5, 2.5, kit.FAINT) +
  rect(22, -2.5, 20, 5, 2.5, kit.TEXT);

/** A bank card is linked, and its expenses appear on the phone. */
export const connect = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(30, -4, kit.phone({ h: 192 })),
  ...[
    ['coffee', 'yellow'],
    ['fuel', 'orange'],
    ['plane', 'green'],
  ].map(([name, tone], i) =>
    part(30, -66 + i * 27, entry(name, tone), goAt(frames, come(16 + i * 12, 0, 14))),
  ),
  part(-22, 46, kit.bankCard(), { turn: -10 }),
  part(42, 34, kit.badge('link')),
];

/**
 * `isLit` may be left out: the second step of `signUp` does so, and `card` then gets undefined in
 * place of a tone while the other pieces take their grey colours.
 */
const step = (number, name, isLit) =>
  kit.card(164, 64, isLit && 'green') +
  circle(-52, 0, 15, isLit ? TONE.green : '#33403D') +
  text(number, -52, 6, 17, isLit ? kit.DARK : kit.TEXT, 'middle') +
  rect(-25, -10, 50, 6, 3, kit.TEXT) +
  rect(-25, 4, 34, 6, 3, kit.FAINT) +
  put(icon(name, 24, isLit ? TONE.green : kit.TEXT), 55, 0);

/** First an account, then the bank. */
export const signUp = () => [
  part(0, 0, kit.radar()),
  part(0, -44, step('1', 'user-round', true)),
  part(0, 44, step('2', 'credit-card')),
  part(-52, 0, line('M0 -6V6', TONE.green, 3, 'stroke-dasharray="0.1 6"')),
];

/** The code arrives on the phone. */
export const code = () => [
  part(0, 0, kit.radar()),
  part(0, 0, kit.phone({ w: 118, h: 204, screen: text('9:41', 0, -52, 25, kit.FAINT, 'middle') })),
  part(
    0,
    0,
    kit.card(180, 66) +
      put(kit.tile(40), -60, 0) +
      rect(-28, -18, 40, 5, 2.5, kit.FAINT) +
      text('482 913', -28, 16, 23, TONE.green),
  ),
];

/** A name, written by its owner. */
export const name = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(
    0,
    0,
    kit.card(188, 120) +
      circle(-62, -26, 18, '#33403D') +
      put(icon('user-round', 21, kit.TEXT), -62, -26) +
      rect(-34, -36, 62, 6, 3, kit.TEXT) +
      rect(-34, -22, 42, 6, 3, kit.FAINT) +
      rect(-78, 40, 156, 1.5, 0, kit.FAINT),
  ),
  part(
    2,
    22,
    line(
      'M-62 12C-52 -18 -42 -20 -45 -4C-47 9 -56 15 -52 7C-47 -3 -39 -5 -35 1C-32 7 -27 7 -25 1C-23 -5 -17 -5 -17 1C-17 7 -9 7 -7 -2C-3 -20 5 -22 3 -8C1 4 -3 13 3 9C9 5 11 -3 15 -1C19 1 15 9 21 7C29 3 31 -3 37 -1C43 1 41 7 51 3L64 -3',
      TONE.green,
      3,
    ),
    {
      length: 330,
      trace: [
        [8, 0],
        [frames * 0.6, 1],
      ],
      fade: [
        [frames - 8, 1],
        [frames, 0],
      ],
    },
  ),
];
