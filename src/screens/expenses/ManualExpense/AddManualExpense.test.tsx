/*
 * Fills in the manual expense form as a user would, and checks what is sent and where the user
 * ends up. The `source` and the presets change the rules: the expense tab asks for a category, the
 * medical flow fixes one, and the category summary presets category, detail and status. Helpers
 * type, classify and read the requests, and fake time is moved on where one press closely follows
 * another.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import type { ManualExpenseParams } from './data/sources';

const ROUTE = 'velmor.ManualExpense.AddManualExpense';

const open = async (params: ManualExpenseParams) => {
  const app = await openScreen(ROUTE, params, {
    below: 'TOS',
    before: () => {
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.isIRSCategoryUpdatedShown, true));
    },
  });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  // Filters anew at each call, so requests sent since the last one are included.
  const requests = () =>
    app.sent.filter(({ url }) => url.includes('manual_expense')).map(({ data }) => data);
  return { ...app, requests };
};
type App = Awaited<ReturnType<typeof open>>;

afterEach(() => jest.useRealTimers());

/** A button takes the next press only after a while. */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const fill = (name: string, amount: string) => {
  fireEvent.changeText(screen.getByLabelText('Name'), name);
  // Typed character by character as on a keyboard: '12.55' passes through '1', '12', '12.' and
  // '12.5', so the field has to bear half-finished amounts.
  for (let length = 1; length <= amount.length; length += 1)
    fireEvent.changeText(screen.getByPlaceholderText('Eg: $ 2,599'), amount.slice(0, length));
};

const choose = async ({ press }: App, title: string) => {
  await press(/^Is this a deduction/);
  await press(title, 'radio');
  await press('Next');
  // Lets the button delay run out, so that the caller's next press counts.
  await pass(500);
};

/**
 * A function, so that the button is looked up again after each change.
 */
const save = () => screen.getByRole('button', { name: 'Save' });

test('a deduction gets its category before it can be saved, and a refusal leaves the form', async () => {
  const app = await open({ source: 'EXPENSE_TAB' });
  const { press, failing, requests, routes } = app;
  fill('Booth', '12.55');
  await choose(app, 'Yes, this is a deduction');
  // Calling it a deduction leads straight to the category choice.
  expect(routes().at(-1)).toBe('EditExpenseIrsCategory');
  await press('Back');
  // Backing out leaves a deduction without a category, which cannot be saved.
  expect(save()).toBeDisabled();
  await press('IRS Category: Select category');
  await press('Services & fees');
  await press('Advertising', 'radio');
  await press('Print & events', 'radio');
  await press('Confirm');
  expect(save()).toBeEnabled();

  // The refused save must show the error and stay on the form with its entries, so that the second
  // Save succeeds without typing anything again.
  failing.add('manual_expense');
  await press('Save');
  await pass(500);
  screen.getByText('The expense could not be added. Please try again.');
  expect(routes().at(-1)).toBe(ROUTE);
  failing.clear();
  await press('Save');
  // The amount goes out as a number, not as the typed text.
  expect(requests().at(-1)).toMatchObject({
    merchant_name: 'Booth',
    amount: 12.55,
    classification_status: 'DE',
    irs_category: 'Advertising',
    l2: 'Print & events',
  });
  expect(routes()).toEqual(['TOS']);
  const { transactionsData, appYear } = getState();
  // The new expense stands first in the list of the current app year.
  expect(transactionsData.allYearsExpenses[appYear][0]).toMatchObject({ merchant_name: 'Booth' });
});

test('a question goes to the CPA team with the expense', async () => {
  const app = await open({ source: 'EXPENSE_TAB' });
  const { press, requests } = app;
  fill('Booth', '80');
  await choose(app, 'Ask CPA');
  // The spaces around the question are dropped, both on reopening it and in the request.
  fireEvent.changeText(screen.getByLabelText('Your question'), '  Is it rent?  ');
  await press('Submit');
  await press('Edit your question: Is it rent?');
  expect(screen.getByLabelText('Your question')).toHaveProp('value', 'Is it rent?');
  await press('Submit');
  await pass(500);
  await press('Save');
  // `toEqual` on the whole list also proves that expense and question travel in a single request.
  expect(requests()).toEqual([
    expect.objectContaining({
      classification_status: 'PS',
      irs_category: null,
      bucket: 'CPA',
      create_query: true,
      query: 'Is it rent?',
      app_year: getState().appYear,
      type: 'TXN_RELATED',
    }),
  ]);
});

test('medical expenses keep their category, and are decided later', async () => {
  const app = await open({ source: 'MEDICAL_FLOW' });
  const { press, requests, route } = app;
  fill('Dentist', '80');
  await choose(app, 'Yes, this is a deduction');
  // No category screen opens here, as the medical flow brings its own category.
  expect(route()?.name).toBe(ROUTE);
  expect(screen.getByRole('button', { name: 'IRS Category: Medical & dental' })).toBeDisabled();
  await press('Save');
  // The answer was yes, yet the status sent is 'PS' and not 'DE'.
  expect(requests()).toMatchObject([
    { classification_status: 'PS', irs_category: 'Medical & dental' },
  ]);
  // `toMatchObject` ignores extra keys, so the absence of `l2` needs its own check.
  expect(requests()[0]).not.toHaveProperty('l2');
  expect(route()).toMatchObject({
    name: 'MedicalDeductionList',
    params: { addMedicalExpense: expect.any(Number) },
  });
});

test('a category of the summary is preset, and needs no more than name and amount', async () => {
  const { press, requests, routes } = await open({
    source: 'CATEGORY_DEDUCTIONS',
    defaultCategory: 'Advertising',
    defaultL2: 'Online ads',
    defaultClassificationStatus: 'DE',
    disableClassificationStatusChange: true,
    disableIRSCategoryModification: true,
  });
  // A name of spaces does not count as one, even with an amount beside it.
  fill('  ', '5');
  expect(save()).toBeDisabled();
  fill('Flyers', '5');
  await press('Save');
  expect(requests()).toMatchObject([{ irs_category: 'Advertising', l2: 'Online ads' }]);
  expect(routes()).toEqual(['TOS']);
});
