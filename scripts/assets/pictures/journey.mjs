// What the app goes on doing after the first review.
import * as kit from './kit.mjs';

const { circle, part, rect, text, TONE } = kit;

/** A tax return, signed off by an accountant. */
export const filedByCpa = () => [
  part(0, 0, kit.radar()),
  part(
    0,
    0,
    kit.shade(128, 166, 8) +
      rect(-64, -83, 128, 166, 8, kit.PAPER) +
      rect(-48, -66, 52, 9, 4.5, kit.INK) +
      [-42, -26, -10, 6]
        .map(
          (y, i) =>
            rect(-48, y, [60, 46, 66, 40][i], 5, 2.5, kit.PRINT) +
            rect(32, y, 16, 5, 2.5, kit.PRINT),
        )
        .join(''),
  ),
  part(
    30,
    42,
    circle(0, 0, 41, kit.DARK) +
      circle(0, 0, 37, TONE.green) +
      circle(0, 0, 31, 'none', `stroke="${kit.DARK}" stroke-width="2"`) +
      text('CPA', 0, 8, 22, kit.DARK, 'middle'),
    { turn: -12 },
  ),
];

const quarter = (name, isPaid, isNext) =>
  kit.card(84, 76, isNext && 'yellow') +
  text(name, 0, -4, 19, isNext ? TONE.yellow : kit.TEXT, 'middle') +
  (isNext
    ? text('$1,240', 0, 20, 15, kit.TEXT, 'middle')
    : rect(-17, 10, 34, 6, 3, isPaid ? TONE.green : kit.FAINT));

/** Four payments a year, and the next one is known to the dollar. */
export const quarters = () => [
  part(0, 0, kit.radar('yellow')),
  part(-46, -42, quarter('Q1', true)),
  part(46, -42, quarter('Q2', true)),
  part(-46, 42, quarter('Q3', false, true)),
  part(46, 42, quarter('Q4')),
];

/** New expenses keep turning up on the phone. */
export const onTop = () => [
  part(0, 0, kit.radar('violet')),
  part(0, 0, kit.phone({ w: 118, h: 204 })),
  part(0, -36, kit.expense({ amount: '$64.20', name: 'fuel', tone: 'orange', w: 164 })),
  part(
    0,
    30,
    kit.expense({ amount: '$18.50', name: 'coffee', tone: 'yellow', w: 164, lit: 'green' }),
  ),
  part(74, 30, kit.badge('tick', 'green', 15)),
];
