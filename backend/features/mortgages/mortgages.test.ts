import type { LinkedAccount } from '../../../src/contract/records/linkedAccount';
import type { MortgageRecord } from '../../../src/contract/records/mortgages';
import type { PendingAccountInfo } from '../../../src/contract/records/pendingAccounts';
import type { ItemizedDeductionSummary } from '../../../src/contract/records/summaries';
import { KNOWN_USER } from '../../scenarios';
import { type Session, startBackend } from '../../testing';

const linkMortgage = async (user: Session) => {
  const { data: offered } = await user.send<PendingAccountInfo>('POST', '/plaid_item/create_v2/', {
    institution: { institution_id: 'ins_4', name: 'Wells Fargo' },
    accounts: [{ name: 'Home Mortgage', mask: '4102', subtype: 'mortgage' }],
    account_filter: 'mortgage',
  });
  const accounts = offered.new_accounts.map(({ id }) => ({ id, card_usage_type: 'PL' }));
  const { data } = await user.send<{ accounts: LinkedAccount[] }>('POST', '/plaid_account/', {
    accounts,
  });
  return data.accounts[0]!;
};

const interestIn = async (user: Session, year: number) => {
  const { sch_a_category_wise_data: rows } = await user.get<ItemizedDeductionSummary>(
    `/transaction/schedule_wise_deduction_summary/?year=${year}&deductions=`,
  );
  return rows.find((row) => row.category_display_name === 'Home mortgage interest')?.amount;
};

it('finds the mortgage of a linked account once, and deducts it while it runs', async () => {
  const user = await startBackend().signIn(KNOWN_USER);
  const find = async (acc_ids: number[]) =>
    (await user.send<MortgageRecord[]>('POST', '/mortgages/fetch_plaid_mortgages/', { acc_ids }))
      .data;
  const others = (await user.get<LinkedAccount[]>('/plaid_account/')).map(({ id }) => id);
  expect(await find(others)).toEqual([]);

  const account = await linkMortgage(user);
  const [mortgage] = await find([...others, account.id]);
  expect(mortgage).toMatchObject({ from_plaid: true, mortgage_type: 'HOME', year: 2026 });
  expect(await find([account.id])).toEqual([mortgage]);
  expect(await user.get('/mortgages/')).toEqual([mortgage]);
  expect(await interestIn(user, 2026)).toBe(mortgage!.interest_amount);
  expect(await interestIn(user, 2025)).toBeUndefined();
  // Its payments tell of the same interest.
  await user.send('POST', '/transaction/manual_expense/', {
    merchant_name: 'Wells Fargo',
    start_date: '2026-03-01',
    amount: 700,
    irs_category: 'Home mortgage interest',
  });
  expect(await interestIn(user, 2026)).toBe(mortgage!.interest_amount);

  await user.send('PATCH', `/mortgages/${mortgage!.id}/`, {
    mortgae_type: 'Office mortgage',
    is_mortgage_active: false,
  });
  expect(await user.get('/mortgages/')).toMatchObject([
    { mortgage_type: 'OFFICE', is_mortgage_active: false, from_plaid: true },
  ]);
  expect(await interestIn(user, 2026)).toBe(700);
});
