/*
 * Checks the plain functions behind the home's review piles and its notice about banks, without a
 * store or a rendered screen. The records are cast from partial objects, so they carry just the
 * fields that these functions read; a function that starts to read another field needs it added
 * here.
 */
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { TransactionRecord } from '@/contract/records/transactions';
import { countPossible, getHomeExpenseStats } from './expenseStats';
import { getFarthestResolutionDate, getUniqueProblematicBanks } from './problematicBanks';
import { cpaSubtitle, laterSubtitle, possibleSubtitle } from './reviewRows';

test('each undecided expense counts on its own pile, and only the first pile has an amount', () => {
  const row = (classification_status: string, state: string, bucket: string, amount: number) =>
    ({ classification_status, state, bucket, current_amount: amount }) as TransactionRecord;
  // Four rows are undecided, which is what countPossible gives. Two of them lie on the normal pile
  // and make 10.5 + 20 = 30.5; the 400 and 500 are counted on their piles without an amount.
  const rows = [
    row('PS', 'READY', 'NORMAL', 10.5),
    row('PS', 'READY', 'NORMAL', 20),
    row('PS', 'READY', 'LATER', 400),
    row('PS', 'READY', 'CPA', 500),
    row('DE', 'USER_ACCEPTED', 'NORMAL', 600),
    row('ND', 'READY', 'NORMAL', 700),
  ];
  expect(getHomeExpenseStats(rows)).toEqual({
    toReviewDeductions: 0,
    reviewedDeductions: 1,
    toReviewNonDeductions: 1,
    reviewedNonDeductions: 0,
    toReviewPossible: 2,
    totalPossibleAmt: 30.5,
    laterLength: 1,
    cpaLength: 1,
  });
  expect(countPossible(rows)).toBe(4);
});

// The cases with two numbers show the order of precedence: one unread answer hides seven waiting
// expenses. Calls without arguments stand for counts that are not known yet.
test.each([
  [possibleSubtitle(), 'No expenses to classify right now'],
  [possibleSubtitle(2, 234.56), 'Potential deductions worth $235'],
  [cpaSubtitle(1, 7), '1 response from the CPA team.'],
  [cpaSubtitle(2, 0), '2 responses from the CPA team.'],
  [cpaSubtitle(0, 1), 'Classify 1 expense marked for CPA'],
  [cpaSubtitle(), 'You can visit your CPA questions here'],
  [laterSubtitle(3), 'Classify 3 expenses marked for Later'],
  [laterSubtitle(), 'No expenses marked for Later'],
])('a pile says "%s"', (said, expected) => {
  expect(said).toBe(expected);
});

test('a bank in trouble is named once, and the trouble ends with the last bank', () => {
  const at = (institution_id: string, date_of_resolution?: string, is_problematic = true) =>
    ({
      plaid_institution: {
        institution_id,
        name: institution_id,
        is_problematic,
        date_of_resolution,
      },
    }) as LinkedAccount;
  // Bank a comes twice and keeps the date of its first account, b has no date, the empty account
  // has no bank and d is not in trouble.
  const banks = getUniqueProblematicBanks([
    at('a', '2026-03-05'),
    at('a', '2026-03-09'),
    at('b'),
    {} as LinkedAccount,
    at('c', '2026-03-01'),
    at('d', '2026-04-01', false),
  ]);
  expect(banks.map(({ institution_id }) => institution_id)).toEqual(['a', 'b', 'c']);
  // Months count from zero, so this is 5 March, later than the 1 March of c.
  expect(getFarthestResolutionDate(banks)).toEqual(new Date(2026, 2, 5));
  expect(getFarthestResolutionDate(getUniqueProblematicBanks(null))).toBeNull();
});
