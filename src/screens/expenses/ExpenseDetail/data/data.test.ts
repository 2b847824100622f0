/*
 * Tests the pure functions of this folder on plain values, with no rendering and no store. The
 * tables cover the way from slider to amount and back, what typing leaves in the field, the
 * default business share, and the marks on the action buttons.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { getActionLook } from './actionLooks';
import { businessTextOf, pctOfText, textOfPct, typedBusinessAmount } from './businessUse';

// Half of 45.60 is 22.80, shown as 23.00 in whole dollars, and 2300 of 4560 cents is 50.4, so 50
// again. For 0.60 at 95%, 0.57 rounds up to 1 and is capped at 0.60, which reads as 100%. The zero
// amount guards against a division by zero.
test.each([
  [45.6, 50, '23.00', 50],
  [45.6, 100, '45.60', 100],
  [0.6, 95, '0.60', 100],
  [1.37, 5, '0.00', 0],
  [0, 50, '0.00', 0],
])('of $%d, %d%% on the slider is %s, which is %d%%', (current_amount, slid, text, pct) => {
  expect(textOfPct(slid, { current_amount })).toBe(text);
  expect(pctOfText(text, { current_amount })).toBe(pct);
});

test.each([
  ['1,234.5', '1234.5'],
  ['12.', '12.'],
  ['.', '.'],
  ['', ''],
  ['12.345', '12.35'],
  ['1500', '1500'],
  // Refused: more than the expense, and what is no amount.
  ['1500.01', '7'],
  ['12x', '7'],
  ['-3', '7'],
  ['1.2.3', '7'],
])('typing "%s" as the business amount leaves "%s"', (typed, held) => {
  // The '7' is the text held before, so a refused entry shows up as '7'.
  expect(typedBusinessAmount(typed, '7', { current_amount: 1500 })).toBe(held);
});

test('a share that nobody has set counts as all of the expense', () => {
  for (const biz_usage_pct of [undefined, null, 0])
    expect(businessTextOf({ current_amount: 45.6, biz_usage_pct })).toBe('45.60');
  // Half of 45.65 is 22.825, which has to round up to the cent.
  expect(businessTextOf({ current_amount: 45.65, biz_usage_pct: 50 })).toBe('22.83');
});

const { DEDUCTION, NON_DEDUCTION, POSSIBLE } = CLASSIFICATION_STATUS;

test.each([
  [DEDUCTION, 'READY', 'NORMAL', { Accept: 'suggested' }],
  [DEDUCTION, 'USER_ACCEPTED', 'NORMAL', { Accept: 'taken' }],
  [NON_DEDUCTION, 'READY', 'NORMAL', { Reject: 'taken' }],
  [POSSIBLE, 'READY', 'CPA', { CPA: 'taken' }],
  [POSSIBLE, 'READY', 'LATER', { Later: 'taken' }],
  [POSSIBLE, 'READY', 'NORMAL', {}],
] as const)(
  'the buttons of an expense that is %s, %s and %s',
  (classification_status, state, bucket, marked) => {
    // An unmarked action yields an empty array and drops out, so the expected {} means that none
    // of the four is marked.
    const marks = (['Accept', 'Reject', 'CPA', 'Later'] as const).flatMap((action) => {
      const look = getActionLook(action, { classification_status, state, bucket });
      if (look.isTaken) return [[action, 'taken']];
      return look.isHighlighted ? [[action, 'suggested']] : [];
    });
    expect(Object.fromEntries(marks)).toEqual(marked);
  },
);
