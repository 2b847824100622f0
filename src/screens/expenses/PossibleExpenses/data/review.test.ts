/*
 * Checks the pure functions behind the review: how the queue is built, which swipes are closed,
 * how progress is counted and how merchants are counted. Most cases share one small grouping and
 * one list of expenses, so a change to either shifts the expected numbers in many tables. No store
 * or component is involved.
 */
import { BUCKET } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { keepUnchangedGroups } from '@/shared/SwipeCard/keepUnchangedGroups';
import { closedDirections, rememberGroup } from './cardActions';
import {
  getAllPossibleCategoriesCount,
  getRemainingPossibleCards,
  keepBehind,
  namesOfFinished,
  progressAfter,
  soundBandOf,
} from './completion';
import { countOtherMerchants } from './merchants';
import { buildReviewQueue, groupingOf, notificationIdOf, remainingExpenses } from './reviewQueue';

/**
 * The defaults make an expense that is still to be decided; a test names only the fields that
 * matter to it.
 */
const expense = (id: number, fields: Partial<TransactionRecord> = {}) =>
  ({
    id,
    classification_status: 'PS',
    state: 'READY',
    bucket: 'NORMAL',
    merchant_name: `Merchant ${id}`,
    txn_category: 'Travel',
    ...fields,
  }) as TransactionRecord;

/**
 * 9 stands before 2 on purpose: a group keeps the order of the grouping, not the ascending order
 * of the ids.
 */
const grouping = { Travel: [[9, 2], [3]], Meals: [[4, 5]], Other: [[6]] };
/**
 * 7 is in no group, so it can reach the queue only as a notified expense.
 */
const all = [9, 2, 3, 4, 5, 6, 7].map((id) => expense(id));
const without = (...ids: number[]) => all.filter(({ id }) => !ids.includes(id));
const idsOf = (groups: TransactionRecord[][]) => groups.map((group) => group.map(({ id }) => id));

describe('the review queue', () => {
  // Each row holds the title, the expenses, the notified id, and the category and ids expected. In
  // the fifth row 7 is no longer among the expenses, so the notification has no effect and the
  // usual order returns.
  test.each([
    ['the first category, in its own order', all, undefined, 'Travel', [[9, 2], [3]]],
    ['what is left of a group', without(9), undefined, 'Travel', [[2], [3]]],
    ['the next category once one is finished', without(9, 2, 3), undefined, 'Meals', [[4, 5]]],
    ['an expense out of turn', all, 7, undefined, [[7]]],
    ['the usual order when that expense is decided', without(7), 7, 'Travel', [[9, 2], [3]]],
    ['nothing for expenses that no group lists', [expense(7)], undefined, undefined, []],
  ])('holds %s', (_, expenses, notified, category, ids) => {
    const queue = buildReviewQueue(remainingExpenses(expenses), grouping, notified);
    expect({ category: queue.category, ids: idsOf(queue.groups) }).toEqual({ category, ids });
  });

  // Expense 2 falls out by its bucket and 3 by its status, and 9 is not in the list, so nothing of
  // Travel is left and Meals comes first.
  test('leaves out what is decided or in another pile', () => {
    const expenses = [
      expense(2, { bucket: 'LATER' }),
      expense(3, { classification_status: 'DE', state: 'USER_ACCEPTED' }),
      expense(4),
    ];
    expect(buildReviewQueue(remainingExpenses(expenses), grouping).category).toBe('Meals');
  });

  // The empty list that stands for a missing grouping must not be read as an object with groups.
  test('a year that was never fetched has no order', () => {
    expect(groupingOf([])).toBeUndefined();
    expect(buildReviewQueue(remainingExpenses(all), undefined).groups).toEqual([]);
  });

  test('keeps the groups that a decision did not touch', () => {
    const before = buildReviewQueue(remainingExpenses(all), grouping).groups;
    const next = buildReviewQueue(remainingExpenses(without(9)), grouping).groups;
    const kept = keepUnchangedGroups(before, next);
    // toBe compares identity: [3] is the very same array as before, while [9, 2] lost a member and
    // is replaced by the new [2].
    expect(kept[1]).toBe(before[1]);
    expect(kept[0]).toBe(next[0]);
  });

  // Text is turned into a number first; 'all' becomes NaN and is refused like a fraction or a
  // negative number.
  test.each([
    [17, 17],
    ['17', 17],
    [0, undefined],
    [-3, undefined],
    [1.5, undefined],
    [Number.NaN, undefined],
    ['', undefined],
    ['all', undefined],
    [undefined, undefined],
  ])('a link with %p names the expense %p', (parameter, id) => {
    expect(notificationIdOf(parameter)).toBe(id);
  });
});

// A pile closes the direction that would put the card into the same pile again: top for CPA,
// bottom for later.
test.each([
  [true, BUCKET.NORMAL, false, ['left', 'right', 'top', 'bottom']],
  [false, BUCKET.NORMAL, false, []],
  [false, BUCKET.NORMAL, true, ['bottom']],
  [false, BUCKET.LATER, false, ['bottom']],
  [false, BUCKET.CPA, false, ['top']],
])('locked %p, pile %s, unsure %p: closed %j', (isLocked, bucket, isUnsureVariant, closed) => {
  expect(closedDirections({ isLocked, bucket, isUnsureVariant })).toEqual(closed);
});

test('a group keeps its size while it shrinks and grows back', () => {
  const group = rememberGroup([], all.slice(0, 3));
  expect(group).toHaveLength(3);
  // The same array comes back as long as it covers the group, so positions still count to 3 with
  // two cards left.
  expect(rememberGroup(group, all.slice(1, 3))).toBe(group);
  expect(rememberGroup(group, all.slice(0, 3))).toBe(group);
  // 4 and 5 are not among the remembered ids, so a new group starts.
  expect(rememberGroup(group, all.slice(3, 5))).toEqual([4, 5]);
});

describe('progress', () => {
  const categories = Object.keys(grouping);
  // Gives Travel 3, Meals 2 and Other 1; 7 is not counted, as no group lists it.
  const counts = getAllPossibleCategoriesCount(categories, grouping, remainingExpenses(all));

  // What is left is the sum of the categories after the named one: after Travel 2 + 1 = 3. An
  // unknown name is not found, so the sum starts at the first category and gives 6.
  test.each([
    [undefined, 6],
    ['Travel', 3],
    ['Other', 0],
    ['Unknown', 6],
  ])('after %s there are %d left', (category, left) => {
    expect(getRemainingPossibleCards(categories, counts, category)).toBe(left);
  });

  // The rises are 27, 5 and 1, against a least rise that must be more than 8. The last one shows
  // only because it reaches 100.
  test.each([
    [
      'a large step shows',
      'Travel',
      undefined,
      10,
      { previous: 46, current: 73, isWorthShowing: true },
    ],
    [
      'a small one does not',
      'Travel',
      undefined,
      50,
      { previous: 89, current: 94, isWorthShowing: false },
    ],
    [
      'the end always shows',
      'Other',
      'Meals',
      500,
      { previous: 99, current: 100, isWorthShowing: true },
    ],
    ['without expenses there is none', 'Other', undefined, 0, undefined],
  ])('%s', (_, finished, lastShown, total, expected) => {
    expect(progressAfter({ categories, counts, finished, lastShown, total })).toEqual(expected);
  });

  // The names start right after the one shown last and run up to and including the finished one.
  test.each([
    ['Meals', undefined, 'Travel, Meals'],
    ['Meals', 'Travel', 'Meals'],
    ['Other', 'Travel', 'Meals, Other'],
  ])('up to %s after %s names %s', (finished, lastShown, names) => {
    expect(namesOfFinished(categories, finished, lastShown)).toBe(names);
  });
  test('a category without a name is named', () => {
    expect(namesOfFinished(['', 'Meals'], 'Meals')).toBe('Others, Meals');
  });

  // A name that is level with or ahead of the category under review is replaced by the one just
  // before that category, or by none when it is the first. In the last row the category under
  // review is not in the list, so the name stays.
  test.each([
    [undefined, 'Travel', undefined],
    ['Meals', 'Travel', undefined],
    ['Meals', 'Meals', 'Travel'],
    ['Travel', 'Other', 'Travel'],
    ['Other', '', 'Other'],
  ])('with %s named last and %s under review, %s stays', (last, current, expected) => {
    expect(keepBehind(categories, last, current)).toBe(expected);
  });

  // The highest band that is reached counts, so 99 still belongs to 75.
  test.each([
    [24, undefined],
    [25, 25],
    [74, 50],
    [99, 75],
    [100, 100],
  ])('%d % sounds as band %p', (percentage, band) => {
    expect(soundBandOf(percentage)).toBe(band);
  });
});

test('other merchants are counted within the category of the top card', () => {
  const [top, ...others] = [1, 2, 3, 4].map((id) => expense(id));
  // The top expense has to be the first of the list, since the count skips that entry; 1 + 3
  // others in Travel gives 4.
  const list = [top, ...others, expense(5, { txn_category: 'Meals' })];
  expect(countOtherMerchants(top, list)).toBe(4);
  expect(countOtherMerchants(undefined, [])).toBe(1);
});
