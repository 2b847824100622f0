/*
 * Checks the recommendations through the API, against what the backend itself computes. The first
 * test follows the advice step by step and compares the change in taxes with the promised saving.
 * The others check when hints must appear or stay away: for a card until it is linked, and for
 * missing categories until a year has its second month. Each test starts its own backend, and some
 * set the clock, because the hints depend on the date.
 */
import type { RecommendationsData } from '../../../src/contract/records/recommendations';
import type { ItemizedDeductionSummary } from '../../../src/contract/records/summaries';
import { TAX_RATE } from '../../domain/taxYear';
import type { Transaction } from '../../domain/types';
import { KNOWN_USER } from '../../scenarios';
import { type Session, startBackend } from '../../testing';

it('names what following a recommendation really saves', async () => {
  // The bank knows nothing of the first months of the year before.
  const user = await startBackend({ now: () => Date.parse('2026-12-23T12:00') }).signIn(KNOWN_USER);
  // A function, because the list must be read again after the changes below.
  const list = () => user.get<Transaction[]>('/transaction/list_v2/?year=2025');
  // Uses the same measure as savingsIn, total deductions times the tax rate, so that differences
  // can be compared with approx_value.
  const taxes = async () => {
    const path = '/transaction/schedule_wise_deduction_summary/?year=2025';
    return (await user.get<ItemizedDeductionSummary>(path)).total_deductions! * TAX_RATE;
  };
  const { recommendations = [], total_savings } = await user.get<RecommendationsData>(
    '/recomm_engine/get_recommendations/?app_year=2025',
  );
  // Relies on the order in findHints: the two doubts about merchants come first, then the missing
  // bills.
  const [more, less, missing] = recommendations;
  // Of the rent only a part counts.
  const { merchant_name, txn_ids: ids } = more!;
  expect([merchant_name, missing!.merchant_name]).toEqual(Array(2).fill('Northside Apartments'));

  const doubted = (await list()).filter(({ id }) => less!.txn_ids?.includes(id));
  const deducted = doubted.reduce((sum, one) => sum + one.tax_deductible_amount, 0);
  // This hint names the deducted amount, without the tax rate.
  expect(less!.approx_value).toBe(Math.round(deducted));
  // Five hints are announced, but the doubted deductions promise no saving and must not enter the
  // total.
  const announced = recommendations.slice(0, 5).filter((one) => one !== less);
  expect(total_savings).toBe(announced.reduce((sum, one) => sum + one.approx_value!, 0));

  // Has to be read before the update, as the starting point for the first saving.
  const before = await taxes();
  const rent = { classification_status: 'DE', irs_category: 'Rent', l2: 'Home' };
  // Deducts the rejected payments that the hint listed, under the category of those already
  // deducted.
  await user.send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data: rent });
  const between = await taxes();
  expect(more!.approx_value).toBe(Math.round(between - before));

  const bills = (await list()).filter((one) => one.merchant_name === merchant_name);
  // Compares whole dates, so a month counts as paid only if its rent is dated the first, like the
  // bills added below.
  const paid = new Set(bills.map(({ txn_date }) => txn_date));
  for (let month = 1; month <= 12; month += 1) {
    const start_date = `2025-${String(month).padStart(2, '0')}-01`;
    const bill = { ...rent, merchant_name, amount: bills[0]!.current_amount, start_date };
    if (!paid.has(start_date)) await user.send('POST', '/transaction/manual_expense/', bill);
  }
  // Measured from the state after the first advice, although the hint was computed before it. The
  // numbers agree only as long as the two savings do not affect each other.
  expect(missing!.approx_value).toBe(Math.round((await taxes()) - between));
});

it('asks for a card only where a linked account pays its bills', async () => {
  const hintsOf = async (user: Session) => {
    const path = '/recomm_engine/get_recommendations/?app_year=2026';
    const { recommendations = [] } = await user.get<RecommendationsData>(path);
    return recommendations.filter(({ type }) => type === 'credit_card_payment');
  };
  // In the default scenario no hint for a card is due.
  expect(await hintsOf(await startBackend().signIn(KNOWN_USER))).toEqual([]);

  const { signIn, pass } = startBackend({ scenario: 'linked-accounts' });
  const user = await signIn(KNOWN_USER);
  // Exactly one card may be suggested, so the rest must be empty.
  const [hint, ...others] = await hintsOf(user);
  expect(others).toEqual([]);
  expect(hint).toMatchObject({ mask: '7512', merchant_name: 'Discover Card' });
  expect(hint!.approx_value).toBeGreaterThan(0);

  const institution = { institution_id: 'ins_33', name: 'Discover' };
  // The mask is the one from the hint, which makes this the card whose bills were noticed.
  const accounts = [{ name: 'Business Card', mask: '7512', subtype: 'credit card' }];
  const { data } = await user.send<{ new_accounts: { id: number }[] }>(
    'POST',
    '/plaid_item/create_v2/',
    { institution, accounts },
  );
  // Needs the accounts that the request before has returned.
  await user.send('POST', '/plaid_account/', { accounts: data.new_accounts });
  pass(60_000);
  expect(await hintsOf(user)).toEqual([]);
});

it('misses no kind of expense in a year that has just begun', async () => {
  const missingOn = async (day: string) => {
    const user = await startBackend({ now: () => Date.parse(day) }).signIn(KNOWN_USER);
    const path = `/recomm_engine/get_recommendations/?app_year=${day.slice(0, 4)}`;
    const { recommendations = [] } = await user.get<RecommendationsData>(path);
    return recommendations.filter(({ type }) => type === 'missing_category').length;
  };
  // On 5 January the expenses cover a single month, fewer than the two that missingCategories asks
  // for.
  expect(await missingOn('2027-01-05')).toBe(0);
  // A month later January and February both count, and the gaps are reported.
  expect(await missingOn('2027-02-05')).toBeGreaterThan(0);
});
