/*
 * Walks through the filing in the running app and checks which steps stay open once the checks
 * have passed what is in order. `begin` patches expenses in the store before it leaves the link
 * step, because the checks read the store at that moment. The tests then act on the screen or
 * change the store directly, and compare the open steps with the flag that offers to resume the
 * filing.
 */
import { act, screen } from '@testing-library/react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { AppRoutes } from '@/kit/navigation/types';
import { updateExpense } from '@/services/transactions/changes';
import { dispatch, getState } from '@/store/storeRef';
import { openFiling, unhurried } from '../testing';
import { TAX_FILING_YEAR } from './vocabulary';

// These three stay real so that queued work runs without the clock being advanced; the filing
// history, for one, may defer a change with `queueMicrotask`.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Patch = Parameters<typeof updateExpense>[1];

/**
 * A function, so that every use reads the store as it is then and not as it was before a change.
 */
const expenses = () => getState().transactionsData.allYearsExpenses[TAX_FILING_YEAR];
const change = ({ id }: TransactionRecord, patch: Patch) =>
  act(async () => {
    // Awaited inside `act`, so that the renders it causes are done before the test goes on.
    await dispatch(updateExpense([id], patch));
  });

/** The checks begin when all accounts are linked. */
const begin = async (patches: Patch[]) => {
  const app = await openFiling({ screen: 'FileTaxReturnLinkAccount' });
  // Patches and expenses are paired by index, so the data needs at least as many expenses with
  // status DE as there are patches. The records kept here are those from before the patches.
  const changed = expenses()
    .filter(({ classification_status }) => classification_status === 'DE')
    .slice(0, patches.length);
  for (const [index, patch] of patches.entries()) await change(changed[index], patch);
  const press = unhurried(app.press);
  await press('All accounts are linked', 'radio');
  await press('Next');
  return { ...app, press, changed };
};

/**
 * A year without an entry counts as not wanted back.
 */
const isWantedBack = () =>
  getState().resumeActionPopUp.showResumeFileTaxPopUp[TAX_FILING_YEAR] === true;

/**
 * Three pending expenses that differ in their pile alone.
 */
const PILES = ['NORMAL', 'CPA', 'LATER'].map((bucket) => ({ classification_status: 'PS', bucket }));

test('whatever is pending, in any pile, is rejected only when people say so twice', async () => {
  const { press, steps, changed, sent } = await begin(PILES as Patch[]);
  // The link step is gone from the history, as it is among those removed when a check opens the
  // next one.
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxFinishReview']);
  screen.getByText('Classify 1 expense marked for CPA');
  await press('I’ve already claimed all my deductions');
  // The patches touch no amount, so the earlier records still give the right sum.
  const total = changed.reduce((sum, { current_amount }) => sum + current_amount, 0);
  // The backslash lands before the first character of the formatted amount, so that a currency
  // sign is matched literally.
  screen.getByText(new RegExp(`worth \\${CurrencyNumberFormatNoDec(total)}$`));
  await press('I want to claim more deductions');
  expect(steps().at(-1)).toBe('FileTaxFinishReview');
  expect(isWantedBack()).toBe(true);

  await press('I’ve already claimed all my deductions');
  await press('Reject all pending expenses');
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxMissingInformation']);
  expect(isWantedBack()).toBe(false);
  // Takes the latest bulk request. The third expense lies in the LATER pile, so its id shows that
  // this pile is sent too.
  const { data } = sent.findLast(({ url }) => url.includes('/bulk_partial_update/')) ?? {};
  expect(JSON.stringify(data)).toContain(String(changed[2].id));
  expect(expenses().some(({ classification_status }) => classification_status === 'PS')).toBe(
    false,
  );
});

test('the last expense that is decided elsewhere leads on by itself', async () => {
  // The slice leaves the CPA expense alone, so deciding that one empties the review.
  const { press, steps, changed, container } = await begin(PILES.slice(1, 2) as Patch[]);
  await press(/^CPA/);
  const { name, params } = container.getRootState()?.routes.at(-1) ?? {};
  expect([name, params]).toMatchObject(['CPAQueries', { params: { type: 'TXN_RELATED' } }]);
  // Done while the review step lies beneath the queries; going back then leads on without another
  // press.
  await change(changed[0], { classification_status: 'ND' });
  await press('Back');
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxMissingInformation']);
  expect(isWantedBack()).toBe(false);
});

// A category of null and an empty one both count as missing, hence the 2 in the text below.
test('deductions get their category and its details before the tax profile is asked for', async () => {
  const { press, steps, routes, changed, container, settled } = await begin([
    { irs_category: null },
    { irs_category: '' },
  ]);
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxConfirmCategoryTaxonomy']);
  screen.getByText('Expenses to categorize: 2');
  screen.getByText('Resume File taxes after categorizing');
  const categories = Object.entries(getState().categoryTaxonomy.deduction_categories);
  // It takes a category that has `l2` entries: with any other, no details would be lacking and the
  // intro to them would be skipped.
  const [detailed] = categories.find(([, { l2 }]) => l2?.length) ?? [];
  for (const one of changed) await change(one, { irs_category: detailed, l2: null });
  await press('Categorize expenses');
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxMissingL2Intro']);

  await press('Next');
  expect(routes()).toEqual(['tabBarScreens', 'FileTaxReturn', 'L2FlowPreviousUsers']);
  const flow = container.getRootState()?.routes.at(-1)?.params as AppRoutes['L2FlowPreviousUsers'];
  // Stands for finishing the flow: `onDone` returns to the filing first and then opens the next
  // step.
  act(() => flow && 'onDone' in flow && flow.onDone?.());
  await settled();
  expect(routes()).toEqual(['tabBarScreens', 'FileTaxReturn']);
  expect(steps()).toEqual(['FileTaxProgressStatus', 'FileTaxMissingInformation']);
});
