/*
 * Drives the category sheet and the full picker against the real store, with a navigation of two
 * screens around them. `accept` opens the sheet as a card screen would, and `open` with picker
 * params starts on the picker itself. Tests press what a user sees, then check three places: the
 * expenses in the store, the caller's mocks and the requests gathered in `sent`. Two `beforeEach`
 * hooks prepare the persisted flags first and the signed-in user second.
 */
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR } from '@/constants/years';
import type { CategoryTaxonomy } from '@/contract/records/categoryTaxonomy';
import type { TransactionRecord } from '@/contract/records/transactions';
import { ToastBarProvider } from '@/kit/ToastBar';
import { classifyExpense } from '@/services/transactions/changes';
import { expense, expenses, startAsReturningUser, until } from '@/services/transactions/testing';
import { Taxonomy, type TaxonomyProps } from '@/shared/Taxonomy';
import type { IrsCategoryPickerParams } from '@/shared/Taxonomy/pickerRoute';
import { store } from '@/store';
import {
  RESET_PERSISTED_DATA,
  SAVE_FILE_TAX_QUESTION,
  SET_CATEGORY_TAXONOMY_FULFILLED,
} from '@/store/actionTypes';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import EditExpenseIrsCategory from './EditExpenseIrsCategory';

const { isIRSCategoryUpdatedShown, taxonomyMedicalBottomSheet } = PERSIST_REDUX_PATHS;
const Stack = createStackNavigator();

// The news of updated categories counts as seen and the medical confirmation as not yet given, so
// that the first does not stand in the way and the second does appear.
beforeEach(() => {
  store.dispatch(savePersistedData(isIRSCategoryUpdatedShown, true));
  store.dispatch({ type: RESET_PERSISTED_DATA, path: taxonomyMedicalBottomSheet });
  // The picker's caller hands it a callback, of which the navigation warns in development.
  const { warn } = console;
  // `warn` is taken before the spy is set; a call to `console.warn` in here would reach the mock
  // again and never end.
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

/**
 * Set anew before each test, so `changes` has to read it when called and must not keep a copy.
 */
let sent: Awaited<ReturnType<typeof startAsReturningUser>>['sent'];
/**
 * The bodies of the bulk updates in the order they were sent. An empty list proves that nothing
 * has been written to the server so far.
 */
const changes = () =>
  sent.filter(({ url }) => url.includes('bulk_partial_update')).map(({ data }) => data);

/**
 * Without `picker` the navigation starts on `Caller`. With it, the picker opens on top of
 * `Caller`, so that going back has somewhere to go; even an empty object is enough for that.
 */
const open = (caller: () => React.ReactNode, picker?: IrsCategoryPickerParams) => {
  render(
    <Provider store={store}>
      <ToastBarProvider>
        <PortalProvider>
          <NavigationContainer
            initialState={
              picker && {
                index: 1,
                routes: [{ name: 'Caller' }, { name: 'EditExpenseIrsCategory', params: picker }],
              }
            }
          >
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Caller">{caller}</Stack.Screen>
              <Stack.Screen
                name="EditExpenseIrsCategory"
                component={EditExpenseIrsCategory as never}
              />
            </Stack.Navigator>
          </NavigationContainer>
        </PortalProvider>
      </ToastBarProvider>
    </Provider>,
  );
};

/**
 * Shared by the tests and cleared in `accept`, so call counts start from zero with each sheet.
 */
const caller = { onBackPress: jest.fn(), onDone: jest.fn(), setForAll: jest.fn() };

/** As the card screen does it: the overlay stands until it closes itself. */
const Caller = (props: TaxonomyProps) => {
  // Once `close` is called nothing is rendered, which is how a test can tell that the sheet has
  // closed itself. `props` are spread last, so a test can replace the `screen` set here.
  const [isOpen, setIsOpen] = useState(true);
  return isOpen ? (
    <Taxonomy
      screen="SingleCardList"
      onBackPress={caller.onBackPress}
      onDone={caller.onDone}
      close={() => setIsOpen(false)}
      setSingleCardListTaxnomoyApplicableForAll={caller.setForAll}
      {...props}
    />
  ) : null;
};

/**
 * Lets the promises already under way finish inside `act`. It needs real timers: with fake ones
 * `setImmediate` would not fire by itself.
 */
const settle = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));

/**
 * The ids are taken from `accepted`; the merchant's other expenses are known to the sheet only if
 * a test passes `allRemainingExpenses`.
 */
const accept = async (accepted: TransactionRecord[], props: TaxonomyProps = {}) => {
  for (const mock of Object.values(caller)) mock.mockClear();
  open(() => <Caller expenseIds={accepted.map(({ id }) => id)} {...props} />);
  await settle();
};

/**
 * The async `act` also waits for the promise work a press sets off. A name that matches nothing,
 * or more than one element, makes the press fail.
 */
const press = (name: string, role = 'button') =>
  act(async () => {
    fireEvent.press(screen.getByRole(role as 'button', { name }));
  });

/**
 * Reads the store at each call, so a list taken earlier keeps the records as they were then.
 */
const ofMerchant = (name: string) =>
  expenses().filter(({ merchant_name }) => merchant_name === name);

// Hooks run in the order they are written, so the flags above are set before the user starts.
beforeEach(async () => {
  ({ sent } = await startAsReturningUser());
});

// One expense is accepted, but the whole group is passed along and nobody unticks the box, so the
// category reaches all of them.
test('the only suggestion is confirmed for all of the merchant', async () => {
  const group = ofMerchant('Quillmate');
  await accept([group[0]], { allRemainingExpenses: [group] });
  screen.getByText('A.I. recommended category');
  await press('Hosting & domains', 'radio');
  await press('Confirm');
  const choice = { irs_category: 'Online services and software', l2: 'Hosting & domains' };
  for (const { id } of group) expect(expense(id)).toMatchObject(choice);
  expect(caller.setForAll).toHaveBeenCalledWith(true);
  expect(caller.onDone).toHaveBeenCalledTimes(1);
  expect(caller.onBackPress).not.toHaveBeenCalled();
  expect(screen.queryByText('Select IRS category')).toBeNull();
  // The store changes at once and the request follows later, hence the wait. All ids go in a
  // single request.
  await until(() => changes().length > 0);
  expect(changes()).toEqual([{ ids: group.map(({ id }) => id), patch_data: choice }]);
});

// "Confirm" depends on a detail being chosen: picking "Packaging" enables it, and changing the
// category disables it again because that detail belongs to the first one.
test('among several suggestions another choice forgets the details of the first', async () => {
  const [first, second] = ofMerchant('Everything Depot');
  await accept([first], { allRemainingExpenses: [[first, second]] });
  expect(screen.getByRole('radio', { name: 'Business supplies' })).toBeChecked();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Packaging', 'radio');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  await press('Devices & equipment', 'radio');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Tools & machines', 'radio');
  // The name is cut after nine letters. The box starts ticked, so this press unticks it and the
  // second expense stays as it was.
  await press('Apply to all deductions of Everythin...', 'checkbox');
  await press('Confirm');
  const choice = { irs_category: 'Devices & equipment', l2: 'Tools & machines' };
  expect(expense(first.id)).toMatchObject(choice);
  expect(expense(second.id)).toEqual(second);
  expect(caller.setForAll).not.toHaveBeenCalled();
});

// Undoes the flag from `beforeEach`, so the news comes first and the picker has to wait for "Got
// it". With suggestions ignored, the sheet has nothing to offer until a category is picked.
test('without a suggestion the picker asks, after the news of the first time', async () => {
  store.dispatch({ type: RESET_PERSISTED_DATA, path: isIRSCategoryUpdatedShown });
  const [one] = expenses();
  await accept([one], { ignoreSuggestedCategories: true });
  await screen.findByText('Your experience just got better');
  expect(screen.queryByText('Select IRS category')).toBeNull();
  await press('Got it');
  expect(store.getState().persistedUserData.isIRSCategoryUpdatedShown).toBe(true);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Services & fees');
  await press('Contract labor', 'radio');
  await press('Continue');
  screen.getByText('Selected category');
  // Nothing is known here of the merchant's other expenses.
  expect(screen.queryByText(/^Apply to all/)).toBeNull();
  await press('Confirm');
  expect(expense(one.id).irs_category).toBe('Contract labor');
  expect(caller.onDone).toHaveBeenCalledTimes(1);
});

// Leaving is passed to `onBackPress` and not to `onDone`, and no request is sent.
test('whoever leaves that picker without a choice gets the card back', async () => {
  const [one] = expenses();
  await accept([one], { ignoreSuggestedCategories: true });
  await press('Back');
  expect(caller.onBackPress).toHaveBeenCalledTimes(1);
  expect(caller.onDone).not.toHaveBeenCalled();
  expect(changes()).toEqual([]);
});

test('closing the sheet takes the card back', async () => {
  await accept([ofMerchant('Quillmate')[0]]);
  await press('Close');
  expect(caller.onBackPress).toHaveBeenCalledTimes(1);
  expect(changes()).toEqual([]);
});

// The first "Confirm" leads to a second step and writes nothing yet. Only the ticked statement
// enables "Continue", which writes the category and remembers the consent.
test('medical expenses must be unreimbursed', async () => {
  const [one] = ofMerchant('Oak Street Pharmacy');
  await accept([one]);
  await press('Confirm');
  expect(expense(one.id).irs_category).toBe(one.irs_category);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('I understand and confirm that this is an unreimbursed expense', 'checkbox');
  await press('Continue');
  expect(expense(one.id).irs_category).toBe('Medical & dental');
  expect(caller.onDone).toHaveBeenCalledTimes(1);
  expect(store.getState().persistedUserData.taxonomyMedicalBottomSheet).toBe(true);
});

test('a category that is written at once can be taken back, each expense to its own', async () => {
  const chosen = [ofMerchant('Quillmate')[0], ofMerchant('Clearwave Mobile')[0]];
  // Reads category and business share together, since choosing "Phone" changes both. `?? null`
  // makes a share that is missing equal to one that is null, so the comparison after the undo does
  // not hang on that difference.
  const written = () =>
    chosen.map(({ id }) => [expense(id).irs_category, expense(id).biz_usage_pct ?? null]);
  const before = written();
  const answer = {
    appYear: APP_CURR_YEAR,
    questionId: TAX_PROFILE_QUESTIONS.PHONE_PCT,
    answer: 60,
  };
  // The profile says 60 percent of the phone is for business, and that is the share both expenses
  // are expected to get.
  store.dispatch({ type: SAVE_FILE_TAX_QUESTION, payload: answer });
  const onGoBack = jest.fn();
  open(() => null, { expenseIds: chosen.map(({ id }) => id), onGoBack });
  await settle();
  await press('Phone & internet');
  await press('Phone', 'radio');
  await press('Confirm category');
  // Comparing the whole list of calls also proves that there was exactly one.
  expect(onGoBack.mock.calls).toEqual([[{ newCategory: 'Phone', updateAllLinkedtxns: true }]]);
  expect(written()).toEqual([
    ['Phone', 60],
    ['Phone', 60],
  ]);
  fireEvent.press(await screen.findByText('UNDO'));
  await settle();
  // The two expenses come from different merchants, so a shared value put back on both would not
  // do; each needs its own.
  expect(written()).toEqual(before);
});

// No expenses are handed in, so the choice goes back by `onGoBack` alone, with
// `updateAllLinkedtxns` false.
test('a search narrows the picker, and a tap hands the category to the form', async () => {
  const onGoBack = jest.fn();
  open(() => null, { fromAddExpense: true, showSaveButton: false, onGoBack });
  await settle();
  // Comes after `settle`, which relies on real timers. The search acts with a delay, so the clock
  // is moved on by 500 ms before "Business supplies" must be gone; real timers return before the
  // next press.
  jest.useFakeTimers();
  fireEvent.changeText(screen.getByLabelText('Search IRS category'), 'laptop');
  expect(screen.queryByRole('radio', { name: 'Devices & equipment' })).toBeTruthy();
  act(() => void jest.advanceTimersByTime(500));
  expect(screen.queryByRole('radio', { name: 'Business supplies' })).toBeNull();
  jest.useRealTimers();
  await press('Devices & equipment', 'radio');
  expect(onGoBack.mock.calls).toEqual([
    [{ newCategory: 'Devices & equipment', updateAllLinkedtxns: false }],
  ]);
});

/**
 * A row is found by merchant and formatted amount, so the expenses picked for a test must differ
 * in amount within a merchant.
 */
const selectRow = ({ merchant_name, current_amount }: TransactionRecord) =>
  press(`${merchant_name}, ${CurrencyNumberFormat(current_amount)}`, 'checkbox');

// Both ways out of the closing message must report the same: the first expense got its category
// here, while the second went to the CPA and keeps the one it had.
test.each(['Done', 'Back'])(
  'a list ends when all have a category or are with the CPA, and tells only of the former: %s',
  async (end) => {
    const [first, second] = ofMerchant('Everything Depot');
    await accept([first, second], { screen: 'SingleMerchantListView', hideSkip: true });
    await selectRow(first);
    await press('Select an IRS category');
    await press('Services & fees');
    await press('Contract labor', 'radio');
    await press('Continue');
    await press('Confirm');
    expect(expense(first.id).irs_category).toBe('Contract labor');

    // The list is still open at this point, because one expense is left without a decision.
    await selectRow(second);
    await press('Select an IRS category');
    // The way to the CPA is offered while searching, and it appears after a delay.
    fireEvent.changeText(screen.getByPlaceholderText(/Search/), 'goods');
    await screen.findByText('Unsure of the right category?');
    await press('Unsure of the right category?');
    await press('Submit');
    await waitFor(() => expect(expense(second.id).bucket).toBe('CPA'));
    // The message may take longer than the one second that `findByText` waits by default.
    await screen.findByText('Well Done!', undefined, { timeout: 3000 });
    await press(end);
    expect(caller.onDone.mock.calls).toEqual([[{ expenseIds: [first.id] }]]);
    expect(expense(second.id)).toMatchObject({ bucket: 'CPA', irs_category: second.irs_category });
  },
);

// The expenses are accepted in the store first, so that there is something to take back. "Back"
// returns each to the `bucket` the list was opened with, here "LATER", and closes the list without
// calling `onDone`.
test('going back from a list takes back what has no category yet', async () => {
  const listed = ofMerchant('Everything Depot').slice(0, 3);
  const ids = listed.map(({ id }) => id);
  await act(async () => {
    await store.dispatch(classifyExpense({ expenseIds: ids, action: 'Accept' }));
  });
  await accept(listed, { screen: 'MultipleMerchantListView', bucket: 'LATER' });
  await press('Back');
  for (const id of ids)
    expect(expense(id)).toMatchObject({
      classification_status: 'PS',
      state: 'READY',
      bucket: 'LATER',
    });
  expect(caller.onDone).not.toHaveBeenCalled();
  expect(screen.queryByText('Assign IRS categories')).toBeNull();
});

// Empties the taxonomy, opens the picker on it and then delivers the known one. The group must
// appear, already expanded, without the picker being opened again. The last step also puts the
// full taxonomy back into the shared store.
test('categories that come after the picker has opened are still offered', async () => {
  const known = store.getState().categoryTaxonomy;
  const receive = (payload: CategoryTaxonomy) =>
    store.dispatch({ type: SET_CATEGORY_TAXONOMY_FULFILLED, payload });
  receive({ ...known, deduction_categories: {}, l0_info: {}, version: -1 });
  open(() => null, {});
  const group = () => screen.queryByRole('button', { name: 'Office & equipment' });
  expect(group()).toBeNull();
  await act(async () => receive(known));
  expect(group()).toBeExpanded();
});
