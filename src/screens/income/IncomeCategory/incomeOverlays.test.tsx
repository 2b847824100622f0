/*
 * Tests the overlay that asks for an IRS category after deposits were accepted as income, together
 * with the real picker, navigation and store. `accept` first classifies the deposits and then
 * mounts the overlay; the tests press through both screens by their accessible names and check the
 * store, the callbacks and the requests sent.
 */
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { classifyDeposit } from '@/services/transactions/changes';
import { refuse, startAsReturningUser } from '@/services/transactions/testing';
import { Taxonomy, type TaxonomyProps } from '@/shared/Taxonomy';
import { store } from '@/store';
import { EditIncomeIrsCategory } from './EditIncomeIrsCategory';

const Stack = createStackNavigator();
/**
 * Shared by the tests, hence cleared before each one; otherwise the counts of calls would add up.
 */
const caller = { onBackPress: jest.fn(), onDone: jest.fn(), setForAll: jest.fn() };

/**
 * Reads the store anew at each call, so a test sees the state after its last step. Records kept
 * from an earlier call still show the old values.
 */
const deposits = (): TransactionRecord[] =>
  Object.values(store.getState().transactionsData.allYearsDeposits[APP_CURR_YEAR]);
const deposit = (id: number) => deposits().find((one) => one.id === id);
const ofMerchant = (name: string) =>
  deposits().filter(({ merchant_name }) => merchant_name === name);
const [CUSTOMER, OTHER_CUSTOMER] = ['Marlow & Finch', 'Interest'];

let network: Awaited<ReturnType<typeof startAsReturningUser>>['network'];
let sent: Awaited<ReturnType<typeof startAsReturningUser>>['sent'];
beforeEach(async () => {
  ({ network, sent } = await startAsReturningUser());
  for (const mock of Object.values(caller)) mock.mockClear();
  // The picker's caller hands it a callback, of which the navigation warns in development.
  const { warn } = console;
  // `warn` is taken before the spy replaces it; calling `console.warn` inside the mock would call
  // the mock again. Other warnings still get through.
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});

/**
 * Plays the part of the screen that owns the overlay: `close` unmounts it, so a test can tell that
 * it has closed by its missing title. The props of a test come last and win over the defaults.
 */
const Caller = (props: TaxonomyProps) => {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen ? (
    <Taxonomy
      onBackPress={caller.onBackPress}
      onDone={caller.onDone}
      close={() => setIsOpen(false)}
      setSingleCardListTaxnomoyApplicableForAll={caller.setForAll}
      {...props}
    />
  ) : null;
};

/**
 * Lets promise callbacks that are already waiting run, with their renders inside `act`.
 */
const settle = () => act(() => new Promise<void>((resolve) => setImmediate(resolve)));
/**
 * Also serves as a check, since `getByRole` throws when no such control is on the screen.
 */
const press = async (name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') => {
  await act(async () => {
    fireEvent.press(screen.getByRole(role, { name }));
  });
  await settle();
};
/**
 * Waits in real time, for steps that depend on a timer.
 */
const pass = (milliseconds: number) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));
const accept = async (accepted: TransactionRecord[], props: TaxonomyProps) => {
  const ids = accepted.map(({ id }) => id);
  // The acceptance is complete before anything is mounted, so the overlay starts with deposits
  // that already count as income.
  await act(async () => {
    await store.dispatch(classifyDeposit({ depositIds: ids, action: SWIPE_ACTIONS.acceptIncome }));
  });
  render(
    <Provider store={store}>
      <ToastBarProvider>
        <PortalProvider>
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
              <Stack.Screen name="Caller">
                {() => <Caller depositIds={ids} {...props} />}
              </Stack.Screen>
              <Stack.Screen
                name="EditIncomeIrsCategory"
                component={EditIncomeIrsCategory as never}
              />
            </Stack.Navigator>
          </NavigationContainer>
        </PortalProvider>
      </ToastBarProvider>
    </Provider>,
  );
  await settle();
};

test('one deposit brings its category to all of the merchant, unless unticked', async () => {
  const all = ofMerchant(CUSTOMER);
  // With a single deposit the test could not tell "all of the merchant" from "this one".
  expect(all.length).toBeGreaterThan(1);
  await accept([all[0]], { screen: 'SingleCardList' });
  screen.getByText(CurrencyNumberFormat(all[0].current_amount));
  await press('Assign income category');
  await press('Back');
  // Leaving the picker without a choice must not finish the overlay.
  expect(caller.onDone).not.toHaveBeenCalled();
  await pass(500);
  await press('Assign income category');
  await press('Dividends', 'radio');
  await press('Confirm category');
  expect(ofMerchant(CUSTOMER).every((one) => one.irs_category === 'Dividends')).toBe(true);
  expect(caller.setForAll.mock.calls).toEqual([[true]]);
  expect(caller.onDone).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Income category')).toBeNull();
  // The next `accept` renders a whole new tree; the old one would leave controls of the same name
  // on the screen.
  screen.unmount();

  // The merchant's deposits all hold "Dividends" by now, so any that turn to "Interest" were
  // changed by this second round.
  await accept([all[0]], { screen: 'SingleCardList' });
  await press(`Apply to all income deposits of ${CUSTOMER}`, 'checkbox');
  await press('Assign income category');
  await press('Interest', 'radio');
  await press('Confirm category');
  const changed = ofMerchant(CUSTOMER).filter((one) => one.irs_category === 'Interest');
  expect(changed.map(({ id }) => id)).toEqual([all[0].id]);
  // Still the one call from the first round: with the box unticked, the caller is not told to
  // apply the choice to all.
  expect(caller.setForAll).toHaveBeenCalledTimes(1);
});

test('a group shows its sum; going back takes the acceptance back', async () => {
  const group = ofMerchant(CUSTOMER).slice(0, 2);
  await accept(group, { screen: 'GroupedCardList' });
  screen.getByText('2 deposits');
  // The sum is formatted by the same helper, so the test depends on the amounts and not on how
  // they are written.
  screen.getByText(CurrencyNumberFormat(group[0].current_amount + group[1].current_amount));
  expect(screen.queryByRole('checkbox')).toBeNull();
  await press('Back');
  expect(caller.onBackPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Income category')).toBeNull();
});

/**
 * A row is named by its merchant and its formatted amount, which tells apart deposits of one
 * merchant with different amounts.
 */
const selectRow = ({ merchant_name, current_amount }: TransactionRecord) =>
  press(`${merchant_name}, ${CurrencyNumberFormat(current_amount)}`, 'checkbox');
const assign = async (category: string) => {
  await press('Select an IRS category');
  await press(category, 'radio');
  // A string name has to match in full, so this does not hit "Select an IRS category".
  await press('Select');
  await press('Confirm IRS category');
};
// Once the list is complete, "Back" counts as finished just like "Done"; both have to end in
// `onDone`.
test.each(['Done', 'Back'])(
  'a list ends only when each deposit has its category, also the one it had before: %s',
  async (end) => {
    const listed = [ofMerchant(CUSTOMER)[0], ofMerchant(OTHER_CUSTOMER)[0]];
    await accept(listed, { screen: 'SingleMerchantListView' });
    await selectRow(listed[0]);
    await assign('Dividends');
    // Gives the closing message time to appear wrongly while the second deposit is still open.
    await pass(1500);
    expect(screen.queryByText('Well Done!')).toBeNull();
    await selectRow(listed[1]);
    // Chooses the category the deposit already has, so its value does not change. The list must
    // count the choice itself and not a difference in the record.
    await assign(listed[1].irs_category ?? 'Interest');
    await screen.findByText('Well Done!', undefined, { timeout: 3000 });
    await press(end);
    expect(caller.onDone).toHaveBeenCalledTimes(1);
  },
);

test('a category that the backend refuses brings the deposit back into the list', async () => {
  // The refused update is expected to be reported under this name.
  expectReports('bulkPartialUpdateFailed');
  const [one] = ofMerchant(CUSTOMER);
  await accept([one], { screen: 'IncomeList' });
  await pass(100);
  // Set only now, so that the acceptance gets the normal answer and the refusal meets the
  // category.
  network.answer = refuse;
  await press(/Select All/, 'checkbox');
  await assign('Dividends');
  await pass(1500);
  expect(screen.queryByText('Well Done!')).toBeNull();
  // `one` was read before the acceptance, so this compares with the category from before the
  // refused change.
  expect(deposit(one.id)?.irs_category).toBe(one.irs_category);
  screen.getByRole('checkbox', { name: new RegExp(CUSTOMER) });
});

test('going back from a list returns to their pile those that have no category yet', async () => {
  const [first, second] = ofMerchant(CUSTOMER);
  // `bucket` names the pile to which undecided deposits have to return.
  await accept([first, second], { screen: 'SingleMerchantListView', bucket: 'LATER' });
  await selectRow(first);
  await assign('Dividends');
  await press('Back');
  expect(deposit(first.id)).toMatchObject({
    classification_status: 'IN',
    irs_category: 'Dividends',
  });
  // Status, state and bucket have to go back together; the status alone would not put the deposit
  // into its pile again.
  expect(deposit(second.id)).toMatchObject({
    classification_status: 'PI',
    state: 'READY',
    bucket: 'LATER',
  });
  // One request sets "PI", so the deposit that got its category is not sent back as well. The `??
  // ''` is for requests without data, for which `JSON.stringify` would return undefined.
  expect(sent.filter(({ data }) => JSON.stringify(data ?? '').includes('"PI"'))).toHaveLength(1);
  expect(caller.onDone).not.toHaveBeenCalled();
});
