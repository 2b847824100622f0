// Pictures of expenses on their way through the app.
import * as kit from './kit.mjs';
import { come, confetti, goAt, pop } from './motion.mjs';

const { part, rect, TONE } = kit;

const EXPENSES = [
  { amount: '$18.50', name: 'coffee', tone: 'yellow' },
  { amount: '$312.00', name: 'plane', tone: 'green' },
  { amount: '$64.20', name: 'fuel', tone: 'orange' },
  { amount: '$49.99', name: 'wifi', tone: 'violet' },
];

/** Where a card rests: above, in the middle, below, and out of sight on its way back up. */
const PLACES = [-62, 0, 62];

const passing = (step, first) => {
  const move = [];
  const fade = [];
  for (let n = 0; n < 4; n++) {
    const y = PLACES[(n + first) % 4];
    const [arrived, leaves] = [n * step, (n + 0.5) * step];
    if (y === undefined) {
      move.push([arrived, 0, 96], [arrived + 1, 0, -96], [leaves, 0, -96]);
      fade.push([arrived, 0], [leaves, 0]);
    } else {
      move.push([arrived, 0, y], [leaves, 0, y]);
      fade.push([arrived, 1], [leaves, 1]);
    }
  }
  return {
    move: [...move, [4 * step, ...move[0].slice(1)]],
    fade: [...fade, [4 * step, fade[0][1]]],
  };
};

/** One expense after the other comes in from above. */
export const fetching = ({ frames }) => [
  part(0, 0, kit.radar()),
  part(0, 0, kit.beam(), {
    isLinear: true,
    turn: [
      [0, 0],
      [frames, 360],
    ],
  }),
  ...EXPENSES.map((expense, i) => part(0, 0, kit.expense(expense), passing(frames / 4, i))),
];

/** A receipt is read line by line, and what is found gets its category. */
export const analyzing = ({ frames: f }) => [
  part(0, 0, kit.radar()),
  part(-12, 0, kit.receipt({ lines: [46, 36, 52, 40, 46], w: 116, amount: '$394.70' })),
  part(
    -12,
    -6,
    rect(-74, -24, 148, 24, 0, TONE.green, 'fill-opacity="0.16"') +
      rect(-76, -1.5, 152, 3, 1.5, TONE.green),
    {
      move: [
        [0, 0, -58],
        [f * 0.72, 0, 34],
        [f, 0, -58],
      ],
    },
  ),
  ...[
    ['coffee', 'yellow', 64, -50],
    ['fuel', 'orange', 80, 0],
    ['plane', 'violet', 64, 50],
  ].map(([name, tone, x, y], i) =>
    part(x, y, kit.category(name, tone), goAt(f, pop(f * (0.18 + i * 0.17)))),
  ),
];

/** The pile has been decided. */
export const complete = ({ frames }) => [
  part(0, 0, kit.radar()),
  ...confetti(14, frames),
  part(0, -30, kit.expense({ ...EXPENSES[3], w: 128 }), come(0, 0, -30)),
  part(0, -12, kit.expense({ ...EXPENSES[2], w: 150 }), come(3, 0, -30)),
  part(0, 8, kit.expense({ ...EXPENSES[1], w: 172, lit: 'green' }), come(6, 0, -30)),
  part(76, 34, kit.badge('tick', 'green', 23), pop(16)),
];
