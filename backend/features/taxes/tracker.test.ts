/*
 * Checks the yearly tracker through its endpoint, on a backend that each test starts anew with a
 * signed-in user of the returning scenario. One test compares the periods with the year and then
 * changes a deposit; the other changes answers of the tax profile and looks at the state tax and
 * the refusal.
 */
import type { FinTrackerDetails, FinTrackerPeriod } from '../../../src/contract/records/finTracker';
import type { Transaction } from '../../domain/types';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

const YEAR = 2026;
const detailsOf = (year: number) => `/tax_engine/fin_tracker_details/?year=${year}`;
const DETAILS = detailsOf(YEAR);

/**
 * Rounds to cents, because adding decimals leaves tiny errors that the exact comparison with toBe
 * would trip over.
 */
const total = (periods: FinTrackerPeriod[], field: keyof FinTrackerPeriod) =>
  Math.round(periods.reduce((sum, period) => sum + period[field], 0) * 100) / 100;

/**
 * Saves the answer for 2025 and 2026 alike, so the test that reads last year's tracker sees it.
 */
const saveAnswer = (
  user: Awaited<ReturnType<typeof start>>,
  question_id: number,
  answer: unknown,
) =>
  user.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id,
    answer,
    years: [YEAR - 1, YEAR],
  });
const start = () => startBackend({ scenario: 'returning' }).signIn(KNOWN_USER);

test('months and quarters add up to the year, and follow a decision on a deposit', async () => {
  const user = await start();
  const before = await user.get<FinTrackerDetails>(DETAILS);
  for (const field of ['income_amount', 'expense_amount', 'total_tax'] as const) {
    // Without this, sums of nothing but zeros would also pass.
    expect(before.ytd[field]).toBeGreaterThan(0);
    expect(total(before.monthly, field)).toBe(before.ytd[field]);
    expect(total(before.quarterly, field)).toBe(before.ytd[field]);
    expect(total(before.irs_quarterly, field)).toBe(before.ytd[field]);
  }

  const list = await user.get<Transaction[]>(`/transaction/list_v2/?year=${YEAR}`);
  // Such a deposit is not yet part of the income, as the sum after the change shows: it grows by
  // the amount of this one deposit.
  const deposit = list.find(({ classification_status }) => classification_status === 'IN')!;
  await user.send('PATCH', '/transaction/bulk_partial_update/', {
    ids: [deposit.id],
    patch_data: { classification_status: 'NI' },
  });
  const after = await user.get<FinTrackerDetails>(DETAILS);
  expect(after.ytd.income_amount).toBeCloseTo(before.ytd.income_amount + deposit.current_amount);
});

test('a missing filing status is named, and a state of residence brings its tax', async () => {
  const user = await start();
  const lastYear = detailsOf(YEAR - 1);
  // The state tax must be 0 before a home is given, so that the amount below can only come from
  // the answer.
  expect(await user.get(lastYear)).toMatchObject({
    state_tax_case: 'NO_STATE',
    ytd: { state_tax: 0 },
  });
  await saveAnswer(user, 3, { state: ['Oregon'] });
  const details = await user.get<FinTrackerDetails>(lastYear);
  expect(details.state_tax_case).not.toBe('NO_STATE');
  expect(details.ytd.state_tax).toBeGreaterThan(0);

  // An empty answer takes the filing status away, and the tracker then refuses to calculate
  // instead of assuming one.
  await saveAnswer(user, 5, '');
  const refused = await user.send<{ detail: string }>('GET', lastYear);
  expect(refused.status).toBe(400);
  expect(refused.data.detail).toContain('filing status');
});
