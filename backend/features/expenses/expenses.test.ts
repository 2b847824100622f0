import type { Transaction } from '../../domain/types';
import { KNOWN_USER } from '../../scenarios';
import { type Session, startBackend } from '../../testing';

interface Row {
  classification_status: string;
  state: string;
  bucket: string;
  total: number;
  count: number;
}

const YEAR = 2026;

const look = async (user: Session) => {
  const [totals] = await user.get<{ breakdown: Row[] }[]>(
    `/transaction/get_txn_total_summary/?year=${YEAR}`,
  );
  const possible = await user.get<{ lc_grouped_txns: Record<string, number[][]> }>(
    `/transaction/possible_to_show/?year=${YEAR}&deductions_too=true&more=false`,
  );
  const summary = await user.get<{ business_deductions: number; total_deductions: number }>(
    `/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=`,
  );
  const mark = await user.get<{ last_updated_at: number }>('/transaction/last_updated_at/');
  const count = (status: string, state: string) =>
    totals!.breakdown
      .filter((row) => row.classification_status === status && row.state === state)
      .reduce((sum, row) => sum + row.count, 0);
  return {
    undecided: count('PS', 'READY'),
    deductions: count('DE', 'USER_ACCEPTED'),
    queued: Object.values(possible.lc_grouped_txns).flat(2),
    groups: possible.lc_grouped_txns,
    business: summary.business_deductions,
    updated: mark.last_updated_at,
  };
};

const list = (user: Session) => user.get<Transaction[]>(`/transaction/list_v2/?year=${YEAR}`);
const change = (user: Session, ids: number[], patch_data: object) =>
  user.send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data });

describe('deciding expenses', () => {
  it('moves the review, the totals and the deductions together, and back again', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const before = await look(user);
    expect(before.undecided).toBe(before.queued.length);
    const ids = Object.values(before.groups)[0]![0]!;
    const chosen = (await list(user)).filter(({ id }) => ids.includes(id));
    const amount = chosen.reduce((sum, { current_amount }) => sum + current_amount, 0);

    await change(user, ids, {
      classification_status: 'DE',
      state: 'USER_ACCEPTED',
      bucket: 'NORMAL',
      irs_category: 'Business supplies',
    });
    const after = await look(user);
    expect(after.queued).toEqual(before.queued.filter((id) => !ids.includes(id)));
    expect(after.deductions).toBe(before.deductions + ids.length);
    expect(after.business).toBeCloseTo(before.business + amount, 2);
    expect(after.updated).toBeGreaterThan(before.updated);

    await change(user, ids, {
      classification_status: 'PS',
      state: 'READY',
      bucket: 'NORMAL',
      irs_category: null,
      queryId: 7,
    });
    const { updated, ...undone } = await look(user);
    expect(undone).toEqual({ ...before, updated: undefined });
    expect((await list(user)).find(({ id }) => id === ids[0])).not.toHaveProperty('queryId');
  });

  it('counts only the share used for the work', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const [id] = (await look(user)).queued;
    await change(user, [id!], { current_amount: 99.99, biz_usage_pct: 33 });
    const changed = (await list(user)).find((one) => one.id === id);
    expect(changed).toMatchObject({ tax_deductible_amount: 33, last_modified_by: 'EU' });
  });

  it('refuses a value that would spoil the sums, and changes nothing', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const before = await list(user);
    const answer = await change(user, [before[0]!.id], { note: 'x', current_amount: 'many' });
    expect(answer.status).toBe(400);
    expect(await list(user)).toEqual(before);
  });
});

it('lets the parts of a split stand for the whole until it is discarded', async () => {
  const user = await startBackend().signIn(KNOWN_USER);
  const before = await look(user);
  const parent = (await list(user)).find(({ id }) => id === before.queued[0])!;
  const split = () =>
    user.send<{ child_expenses_details: Transaction[] }>(
      'POST',
      '/transaction/create_split_expenses/',
      {
        parent_expense_id: parent.id,
        split_details: [
          { amount: 10, irs_category: 'Phone', classification_status: 'DE' },
          { amount: parent.current_amount - 10, classification_status: 'ND' },
        ],
      },
    );
  await split();
  const { data } = await split();
  const ids = data.child_expenses_details.map(({ id }) => id);
  const records = await list(user);
  expect(records.filter(({ parent_expense_id }) => parent_expense_id === parent.id)).toHaveLength(
    2,
  );
  expect(records.find(({ id }) => id === parent.id)?.child_expense_ids).toEqual(ids);
  const during = await look(user);
  // Six tenths of the phone are for the business.
  expect(during.business).toBeCloseTo(before.business + 6, 2);
  expect(during.undecided).toBe(before.undecided - 1);

  await change(user, [parent.id], { child_expense_ids: [] });
  expect(await look(user)).toEqual({ ...before, updated: expect.any(Number) });
});

it('adds an expense by hand with its question to the CPA team', async () => {
  const user = await startBackend().signIn('ann@velmor.test');
  const { data } = await user.send<Transaction>('POST', '/transaction/manual_expense/', {
    merchant_name: 'Desk',
    amount: 80,
    start_date: '2026-03-04',
    irs_category: 'Furnishing',
    classification_status: 'PS',
    bucket: 'CPA',
    create_query: true,
    query: 'Is this one?',
    app_year: YEAR,
    type: 'TXN_RELATED',
  });
  expect(await list(user)).toEqual([data]);
  expect(await user.get('/cpa_question/list_questions/?app_year=2026')).toMatchObject([
    { query: 'Is this one?', txn_ids: [data.id] },
  ]);
});

it('has 5,000 transactions when asked for many', async () => {
  const user = await startBackend({ scenario: 'many' }).signIn(KNOWN_USER);
  const years = [YEAR - 1, YEAR].map((year) =>
    user.get<unknown[]>(`/transaction/list_v2/?year=${year}`),
  );
  expect((await Promise.all(years)).flat()).toHaveLength(5000);
});

it('lists the newest first, whatever came last, and some deductions that the A.I. made', async () => {
  const user = await startBackend().signIn(KNOWN_USER);
  const merchant_name = 'Paper shop';
  await user.send('POST', '/transaction/manual_expense/', {
    merchant_name,
    amount: 12,
    start_date: `${YEAR}-01-15`,
  });
  const rows = await list(user);
  const days = rows.map(({ txn_date }) => txn_date);
  expect(days).toEqual([...days].sort().reverse());
  expect(rows.map((row) => row.merchant_name)).toContain(merchant_name);
  const byAi = rows.filter((row) => row.classification_status === 'DE' && row.state === 'READY');
  expect(byAi.length).toBeGreaterThan(2);
  expect(byAi.every((row) => row.irs_category && row.last_modified_by === 'AL')).toBe(true);
});

describe('the deduction summary', () => {
  interface Category {
    category_display_name: string;
    amount: number;
    formula: string | null;
    avg_phone_pct?: number;
  }
  interface Summary {
    sch_a_category_wise_data: Category[];
    sch_c_category_wise_data: Category[];
    sch_a_deductions: number;
    tax_deductions: number;
    total_deductions: number;
  }

  it('explains shares, and limits state and local taxes as a whole', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const read = () =>
      user.get<Summary>(`/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=`);
    const before = await read();
    const find = (name: string) =>
      before.sch_c_category_wise_data.find((row) => row.category_display_name === name);
    expect(find('Phone')).toMatchObject({ avg_phone_pct: 60, formula: expect.any(String) });
    expect(find('Advertising')).toMatchObject({ formula: null });

    const [expense] = (await list(user)).filter((one) => one.classification_status === 'PS');
    await change(user, [expense!.id], {
      classification_status: 'DE',
      irs_category: 'State and local real estate tax',
      current_amount: 50_000,
    });
    const after = await read();
    expect(after.tax_deductions).toBe(40_400);
    expect(after.sch_a_deductions - before.sch_a_deductions).toBeCloseTo(
      40_400 - before.tax_deductions,
      2,
    );
  });

  it('adds the interest of student loans to either personal deduction', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const read = () =>
      user.get<Summary>(`/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=`);
    const before = await read();
    const [expense] = (await list(user)).filter((one) => one.classification_status === 'PS');
    await change(user, [expense!.id], {
      classification_status: 'DE',
      irs_category: 'Student loan payment',
      // Of which 30 % are taken for interest.
      current_amount: 9000,
    });
    const after = await read();
    expect(after.sch_a_category_wise_data).toContainEqual(
      expect.objectContaining({ category_display_name: 'Student loan payment', amount: 2500 }),
    );
    expect(after.sch_a_deductions).toBe(before.sch_a_deductions);
    expect(after.total_deductions - before.total_deductions).toBeCloseTo(2500, 2);
  });

  it('counts medical expenses only above 7.5 % of the income', async () => {
    const user = await startBackend().signIn(KNOWN_USER);
    const [expense] = (await list(user)).filter((one) => one.classification_status === 'PS');
    const accept = { classification_status: 'DE', irs_category: 'Medical & dental' };
    const amountOf = async (current_amount: number) => {
      await change(user, [expense!.id], { ...accept, current_amount });
      const { sch_a_category_wise_data, sch_a_deductions } = await user.get<Summary>(
        `/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=Medical%20%26%20dental`,
      );
      const row = sch_a_category_wise_data.find(
        ({ category_display_name }) => category_display_name === 'Medical & dental',
      );
      return [row?.amount, sch_a_deductions];
    };
    const [none, without] = await amountOf(100);
    expect(none).toBe(0);
    const [high, withHigh] = await amountOf(8000);
    const [higher] = await amountOf(8100);
    // Of an income of $68,000.
    expect(high).toBeGreaterThanOrEqual(8000 - 5100);
    expect(high).toBeLessThan(8000);
    expect(higher! - high!).toBeCloseTo(100, 2);
    expect(withHigh! - without!).toBeCloseTo(high!, 2);
  });
});
