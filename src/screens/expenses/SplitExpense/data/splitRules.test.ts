/*
 * Checks the split rules as pure functions, without rendering a screen. Each row of the table
 * starts a split, runs it through a list of steps and compares the amounts, the error and the
 * completeness at the end. The later tests cover the numbering of parts, taking up an earlier
 * split and the final list of parts.
 */
import type { TransactionRecord } from '@/contract/records/transactions';
import {
  addPart,
  beginRemoval,
  checkSplit,
  ERROR_TYPE,
  endRemoval,
  enterDeduction,
  enterRemainder,
  getFinalParts,
  type Split,
  startSplit,
} from './splitRules';

/**
 * The cast allows a record with just the fields that the rules need here. The status matters only
 * for records passed as earlier parts.
 */
const record = (current_amount: number, classification_status = 'PS') =>
  ({ id: 5000, merchant_name: 'Shop', current_amount, classification_status }) as TransactionRecord;

type Step = (split: Split) => Split;
const deduct =
  (amount: number, id = 1): Step =>
  (split) =>
    enterDeduction(split, id, amount);
const keep =
  (amount: number): Step =>
  (split) =>
    enterRemainder(split, amount);
/**
 * The amount of this record is not used: a new part begins at 0 and takes only descriptive fields
 * from the expense.
 */
const add: Step = (split) => addPart(split, record(0));
const remove =
  (id: number): Step =>
  (split) =>
    beginRemoval(split, id);
const gone =
  (id: number): Step =>
  (split) =>
    endRemoval(split, id);

const follow = (split: Split, steps: Step[]) => steps.reduce((before, step) => step(before), split);
/**
 * The remainder comes last, so [60, 40] means one part of 60 and 40 left over.
 */
const amountsOf = ({ parts, remainder }: Split) => [
  ...parts.map(({ current_amount }) => current_amount),
  remainder,
];

const { NON_ZERO, TOTAL_MISMATCH } = ERROR_TYPE;

// The columns are name, total, steps, amounts, error and completeness. With one part the two sides
// are coupled: keeping 150 of 100 sets the part to 0 and the remainder to 100. After a 150
// deduction the remainder is already 0, so reporting 0 changes nothing; otherwise the part would
// fall to 100. With two parts nothing is adjusted, so 30, 20 and 70 make 120, a mismatch.
test.each<[string, number, Step[], number[], string | undefined, boolean]>([
  ['nothing entered', 100, [], [0, 0], undefined, false],
  ['one part takes its share', 100, [deduct(60)], [60, 40], undefined, true],
  ['one part takes all', 100, [deduct(100)], [100, 0], NON_ZERO, false],
  ['one part takes too much', 100, [deduct(150)], [150, 0], TOTAL_MISMATCH, false],
  ['all is personal', 100, [keep(150)], [0, 100], NON_ZERO, false],
  [
    'the field reports what it was given',
    1.37,
    [deduct(0.98), keep(0.39)],
    [0.98, 0.39],
    undefined,
    true,
  ],
  ['a report of what is held', 100, [deduct(150), keep(0)], [150, 0], TOTAL_MISMATCH, false],
  [
    'several parts stand alone',
    100,
    [deduct(30), add, deduct(20, 2)],
    [30, 20, 70],
    TOTAL_MISMATCH,
    false,
  ],
  ['an empty part', 100, [deduct(30), add], [30, 0, 70], undefined, true],
  [
    'cents that floats cannot add',
    100,
    [deduct(10.1), add, deduct(20.2, 2), keep(69.7)],
    [10.1, 20.2, 69.7],
    undefined,
    true,
  ],
  [
    'the last part stays',
    100,
    [add, add, remove(1), remove(2), remove(3), gone(1), gone(2)],
    [0, 0],
    undefined,
    false,
  ],
  // It is still seen, but nobody may split by it any more.
  [
    'a part that slides out counts no more',
    100,
    [deduct(60), add, deduct(5, 2), remove(2)],
    [60, 5, 40],
    undefined,
    true,
  ],
  ['an expense of nothing', 0, [], [0, 0], undefined, false],
])('%s of %d', (_, total, steps, amounts, error, isComplete) => {
  const split = follow(startSplit(record(total)), steps);
  expect(amountsOf(split)).toEqual(amounts);
  expect(checkSplit(split)).toMatchObject({ error, isComplete });
});

test('a part that was removed leaves its number to no other', () => {
  // Part 2 is gone, but lastId still stands at 2, so the next part gets 3.
  const split = follow(startSplit(record(100)), [add, remove(2), gone(2), add]);
  expect(split.parts.map(({ id }) => id)).toEqual([1, 3]);
});

test('an earlier split is taken up, and ends without what is empty', () => {
  const earlier = [record(40, 'DE'), record(30, 'DE'), record(30, 'ND')];
  const split = startSplit(record(100), earlier);
  expect(amountsOf(split)).toEqual([40, 30, 30]);
  // With two parts the amounts are independent, so the 60 must be entered by hand. The emptied
  // part 2 is left out, and the remainder gets the id after lastId, which is 3.
  const final = getFinalParts(follow(split, [deduct(0, 2), keep(60)]), record(100));
  expect(
    final.map(({ id, classification_status, current_amount }) => [
      id,
      classification_status,
      current_amount,
    ]),
  ).toEqual([
    [1, 'DE', 40],
    [3, 'ND', 60],
  ]);
  // Nothing remains of the 50, so no part for the remainder is added.
  const whole = getFinalParts(follow(startSplit(record(50)), [deduct(50)]), record(50));
  expect(whole.map(({ current_amount }) => current_amount)).toEqual([50]);
  // An earlier split with no deduction starts without parts; the single 50 is the remainder.
  expect(amountsOf(startSplit(record(50), [record(50, 'ND')]))).toEqual([50]);
});
