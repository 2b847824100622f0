import type { ItemizedDeductionSummary } from '../../../src/contract/records/summaries';
import type { Transaction } from '../../domain/types';
import { KNOWN_USER } from '../../scenarios';
import { type Session, startBackend } from '../../testing';

const YEAR = 2026;
const [WORKS_AT_HOME, AREAS, PHONE, MILES] = [23, 24, 25, 28];
const ACCEPTED = { classification_status: 'DE', state: 'USER_ACCEPTED' };
const REJECTED = { classification_status: 'ND', state: 'USER_ACCEPTED', irs_category: null };

let user: Session;
beforeEach(async () => {
  user = await startBackend().signIn(KNOWN_USER);
});

const list = () => user.get<Transaction[]>(`/transaction/list_v2/?year=${YEAR}`);
const change = (id: number, patch_data: object) =>
  user.send('PATCH', '/transaction/bulk_partial_update/', { ids: [id], patch_data });
const answer = (question_id: number, answer: unknown) =>
  user.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
    question_id,
    answer,
    years: [YEAR],
  });
const answerAreas = (office_area: unknown, home_area: unknown = 1000) =>
  answer(AREAS, { home_area, office_area });
const add = async (irs_category: string, l2?: string) => {
  const expense = { merchant_name: 'X', amount: 1000, start_date: `${YEAR}-02-01`, ...ACCEPTED };
  const { data } = await user.send<Transaction>('POST', '/transaction/manual_expense/', {
    ...expense,
    irs_category,
    l2,
  });
  return data.id;
};
const split = async (
  parent_expense_id: number,
  parts: [irs_category: string, amount: number][],
) => {
  const { data } = await user.send<{ child_expenses_details: Transaction[] }>(
    'POST',
    '/transaction/create_split_expenses/',
    {
      parent_expense_id,
      split_details: parts.map(([irs_category, amount]) => ({ irs_category, amount })),
    },
  );
  return data.child_expenses_details;
};
const deducted = async (id: number) =>
  (await list()).find((expense) => expense.id === id)?.tax_deductible_amount;
const rowOf = async (category: string) => {
  const summary = await user.get<ItemizedDeductionSummary>(
    `/transaction/schedule_wise_deduction_summary/?year=${YEAR}&deductions=`,
  );
  return summary.sch_c_category_wise_data.find((row) => row.category_display_name === category);
};

it('deducts of each expense what the answers say, and estimates until they are given', async () => {
  const ids = {
    rent: await add('Rent', 'Home'),
    office: await add('Rent', 'Office'),
    mortgage: await add('Mortgage payment', 'Home'),
    gas: await add('Gas & vehicle services', 'Gas'),
    phone: await add('Phone'),
    parking: await add('Parking & Tolls'),
    meal: await add('Food & beverage', 'Meal with a customer'),
  };
  const all = async () => {
    const records = await list();
    const of = (id: number) => records.find((one) => one.id === id)?.tax_deductible_amount;
    return Object.fromEntries(Object.entries(ids).map(([name, id]) => [name, of(id)]));
  };
  const whole = { office: 1000, parking: 1000, meal: 500 };
  expect(await all()).toEqual({ ...whole, rent: 200, mortgage: 20, gas: 400, phone: 600 });

  await answerAreas(100);
  await answer(MILES, { total_miles: '5000', business_miles: '3000' });
  await answer(PHONE, 50);
  const answered = { ...whole, rent: 100, mortgage: 10, gas: 600, phone: 500 };
  expect(await all()).toEqual(answered);
  expect(await deducted(await add('Utilities', 'Home'))).toBe(100);

  // Blank is no answer, and a share of nothing neither.
  await answerAreas('', '');
  await answer(PHONE, 0);
  expect(await all()).toEqual(answered);

  const parts = await split(ids.parking, [
    ['Phone', 500],
    ['Gas & vehicle services', 500],
  ]);
  await answer(PHONE, 40);
  expect(await Promise.all(parts.map(({ id }) => deducted(id)))).toEqual([200, 300]);
});

it('keeps a share that was set on one expense for as long as it has that category', async () => {
  const id = await add('Phone');
  await change(id, { biz_usage_pct: 35 });
  for (const share of [50, 35, 70]) await answer(PHONE, share);
  await change(id, { l2: 'Mobile', note: 'mine' });
  await change(id, REJECTED);
  await change(id, { ...ACCEPTED, irs_category: 'Phone' });
  expect(await deducted(id)).toBe(350);

  await change(id, REJECTED);
  await change(id, { ...ACCEPTED, irs_category: 'Contract labor' });
  expect(await deducted(id)).toBe(1000);
  // As the app takes the change back.
  await change(id, { irs_category: 'Phone', biz_usage_pct: 35 });
  await answer(PHONE, 45);
  expect(await deducted(id)).toBe(350);

  await change(id, { irs_category: 'Rent', l2: 'Home' });
  expect(await deducted(id)).toBe(200);
  await change(id, { irs_category: 'Phone' });
  expect(await deducted(id)).toBe(350);

  // Of meals the law leaves half, but some count in full.
  await change(id, { irs_category: 'Food & beverage' });
  expect(await deducted(id)).toBe(500);
  await change(id, { biz_usage_pct: 100 });
  await answer(PHONE, 20);
  expect(await deducted(id)).toBe(1000);
});

it.each([undefined, 35])(
  'deducts the same after a slip, and of parts, with %s %% set by hand',
  async (own) => {
    const id = await add('Rent', 'Home');
    if (own) await change(id, { biz_usage_pct: own });
    const share = own ?? 20;
    await change(id, { l2: 'Office' });
    expect(await deducted(id)).toBe(1000);
    await change(id, { l2: 'Home' });
    expect(await deducted(id)).toBe(10 * share);
    await change(id, { irs_category: 'Advertising', l2: 'Online ads' });
    expect(await deducted(id)).toBe(1000);
    await change(id, { irs_category: 'Rent', l2: 'Home' });
    expect(await deducted(id)).toBe(10 * share);

    const [rent, utilities] = await split(id, [
      ['Rent', 900],
      ['Utilities', 100],
    ]);
    expect(rent).toMatchObject({ l2: 'Home', tax_deductible_amount: 9 * share });
    await change(utilities!.id, { l2: 'Home' });
    expect(await deducted(utilities!.id)).toBe(20);
    await answerAreas(100);
    expect(await deducted(rent!.id)).toBe(9 * (own ?? 10));
  },
);

it('follows the detail, and deducts nothing where the answers leave nothing', async () => {
  const id = await add('Rent', 'Home');
  await answerAreas(0);
  expect(await deducted(id)).toBe(0);
  await change(id, { current_amount: 1200 });
  expect(await deducted(id)).toBe(0);
  await change(id, { l2: 'Office' });
  expect(await deducted(id)).toBe(1200);
  await answerAreas(100);
  expect(await deducted(id)).toBe(1200);
  await change(id, { l2: 'Home' });
  expect(await deducted(id)).toBe(120);
  await answer(WORKS_AT_HOME, 'No');
  expect(await deducted(id)).toBe(0);
});

it('remembers the interest of a loan payment for whoever corrects a slip', async () => {
  const loan = (await list()).find(({ irs_category }) => irs_category === 'Other loan payment')!;
  await change(loan.id, { irs_category: 'Contract labor', interest_pct: null });
  await change(loan.id, { irs_category: 'Advertising' });
  expect(await deducted(loan.id)).toBe(90);
  await change(loan.id, { irs_category: 'Vehicle loan payment' });
  expect(await deducted(loan.id)).toBe(9);
});

it('explains a deduction so that the total times the shares gives it', async () => {
  await answerAreas(100);
  const [rent, other] = [await add('Rent', 'Home'), await add('Rent', 'Home')];
  await change(rent, { biz_usage_pct: 45, current_amount: 333 });
  const row = (await rowOf('Rent'))!;
  const ids = new Set(row.txn_ids);
  const total = (await list())
    .filter(({ id }) => ids.has(id))
    .reduce((sum, { current_amount }) => sum + current_amount, 0);
  expect(ids.has(other)).toBe(true);
  expect(Math.round((total * row.avg_home_pct!) / 100)).toBe(Math.round(row.amount));

  await answerAreas(0);
  await change(rent, REJECTED);
  expect(await rowOf('Rent')).toMatchObject({
    amount: 0,
    avg_home_pct: 0,
    formula: 'Total deductions = expenses × business use of your home (0%)',
  });
});
