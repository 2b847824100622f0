/*
 * Tests the home against the app's real store and a replaceable network, with a small navigator
 * around the tabs. The cases cover what the home shows while data is missing, failing or
 * reloading, how a saved decision changes the deduction, and how the tabs respond. A test steers
 * the outcome by swapping `network.answer`, then waits for the store or the screen to follow.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { TabBarScreenStack } from '@/app/tabs/TabBarScreenStack';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { APP_CURR_YEAR, createAppYearMap } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { updateExpense } from '@/services/transactions/changes';
import { fetchTransactions, setTransactionsIdle } from '@/services/transactions/loads';
import { expenses, refuse, startAsReturningUser, until } from '@/services/transactions/testing';
import { store } from '@/store';
import { TRANSACTIONS_RECEIVED, USER_LOGOUT } from '@/store/actionTypes';
import { getItemizedStatus } from '@/store/slices/transactionsData';

/** Code that comes later is compiled when a test first asks for it. */
const COMPILING = { timeout: 30_000 };

// Both kinds of back handler are registered in the same real list. The module is required inside
// the factory because Jest runs the factory ahead of the imports.
jest.mock('@/platform/hardwareBack', () => {
  const { addHandler } = jest.requireActual('@/platform/hardwareBack/handlers');
  return { onHardwareBack: addHandler, onHardwareBackInModal: addHandler };
});

const Stack = createStackNavigator();
const { getState, dispatch } = store;

/**
 * The second screen is an empty view. It exists so that a test can leave the home and come back,
 * which takes the focus away and returns it.
 */
const openHome = () => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="tabBarScreens" component={TabBarScreenStack} />
          <Stack.Screen name="PossibleCards" component={View} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return navigation;
};

/**
 * Undefined while no summary has been loaded for the year. `figureOf` would turn that into a zero,
 * so the tests compare only once a figure is expected.
 */
const total = () => getState().transactionsData.itemizedData[APP_CURR_YEAR]?.total_deductions;
const shownTotal = () => screen.getByLabelText(/^Tax deduction /).props.accessibilityLabel;
const figureOf = (amount = 0) => `Tax deduction ${CurrencyNumberFormatNoDec(amount)}`;
const loader = () => screen.queryByLabelText('Loading');
/**
 * Largest amount first, so that the first one moves the deduction the most. Sorting works on the
 * copy made by `filter` and leaves the store's list in its order.
 */
const undecided = () =>
  expenses()
    .filter(({ classification_status }) => classification_status === 'PS')
    .sort((one, other) => other.current_amount - one.current_amount);

// All tests share one store, so without the logout the data of one would leak into the next.
afterEach(() => {
  dispatch({ type: USER_LOGOUT });
});

/**
 * Empties the lists of every year and sets the status back to idle, so that the home has to load
 * the expenses again as if for the first time.
 */
const forgetTransactions = () => {
  const none = createAppYearMap(() => []);
  dispatch({
    type: TRANSACTIONS_RECEIVED,
    allYearsExpenses: none,
    allYearsParentExpenses: none,
    allYearsDeposits: createAppYearMap(() => ({})),
  });
  dispatch(setTransactionsIdle());
};
/**
 * A request that never ends stands for data that is still on its way, which differs from a
 * refusal.
 */
const never = () => new Promise<undefined>(() => {});

test('only the expenses hold the home back; what else is missing shimmers in its place', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  const { network } = await startAsReturningUser();
  forgetTransactions();
  const isNeeded = /\/transaction\/list_v2|category_taxonomy/;
  // Expenses and categories are refused while everything else hangs. The retry button can
  // therefore come only from these two.
  network.answer = async (path) => (isNeeded.test(path) ? refuse() : never());
  openHome();
  expect(loader()).toBeOnTheScreen();
  const retry = await screen.findByRole('button', { name: 'Retry' });

  // Now the needed requests succeed and the others still hang. The home has to appear without
  // them, and the deduction must read as unknown, not as a dash or a zero.
  network.answer = (path) => (isNeeded.test(path) ? Promise.resolve(undefined) : never());
  fireEvent.press(retry);
  await screen.findByText(/^Potential deductions worth/);
  expect(loader()).toBeNull();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  expect(shownTotal()).toBe('Tax deduction not known yet');
  expect(screen.queryByText('-')).toBeNull();
  expect(screen.queryByText('0%')).toBeNull();
});

test('what failed together with the expenses comes together with them', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  const { network } = await startAsReturningUser();
  forgetTransactions();
  // The tax profile's completion is refused along with the expenses. One press of the retry button
  // has to bring back both, although the button is there because of the expenses.
  const isRefused = /\/transaction\/list_v2|profile_completion/;
  network.answer = async (path) => (isRefused.test(path) ? refuse() : never());
  openHome();
  const retry = await screen.findByRole('button', { name: 'Retry' });
  network.answer = () => Promise.resolve(undefined);
  fireEvent.press(retry);
  // The pattern wants a percentage that does not begin with zero, so a profile that merely fell
  // back to 0% would fail.
  await screen.findByLabelText(/^Tax profile.*, [1-9]\d*% complete/);
  await screen.findByRole('link', { name: /^Find more deductions/ });
});

test('a reload that fails leaves the home as it was, and the next visit repeats it', async () => {
  const { network } = await startAsReturningUser();
  const navigation = openHome();
  await waitFor(() => expect(shownTotal()).toBe(figureOf(total())));
  await screen.findByLabelText(/^Tax profile of DM, [1-9]\d*% complete/);
  await screen.findByText(/^Potential deductions worth/, undefined, COMPILING);
  // Used during the reload, after its failure and after the repeat, since the home must look the
  // same at all three moments.
  const showsAll = () => {
    screen.getByText(/^Potential deductions worth/);
    expect(shownTotal()).toBe(figureOf(total()));
    expect(loader()).toBeNull();
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
  };

  expectReports(
    'fetchTransactions-transactionData_ER',
    'fetchRecommendations_ER',
    'fetchTxnsTotalSummaryError',
  );
  network.answer = refuse;
  // Only the dispatch is awaited inside `act`, so the first look comes early, and the next line
  // then waits for the failure itself.
  await act(async () => void dispatch(fetchTransactions()));
  showsAll();
  await act(() => until(() => getState().transactionsData.status === REDUX_STATUS.FAILED));
  showsAll();

  network.answer = undefined;
  // Leaving and returning is the only thing done here. The status can reach success only if the
  // new visit starts the load again.
  await act(async () => navigation.navigate('PossibleCards'));
  await act(async () => navigation.goBack());
  await act(() => until(() => getState().transactionsData.status === REDUX_STATUS.SUCCEEDED));
  showsAll();
});

test('the deduction moves with a decision, even one that is saved after the way home', async () => {
  const { network, sent } = await startAsReturningUser();
  const navigation = openHome();
  await waitFor(() => expect(shownTotal()).toBe(figureOf(total())));
  const before = total() ?? 0;
  const summaries = () => sent.filter(({ url }) => url.includes('schedule_wise')).length;
  // Remembered as a starting point, because the home has already asked for the summary while
  // opening.
  const asked = summaries();

  await act(async () => navigation.navigate('PossibleCards'));
  let save = () => {};
  network.answer = async (path) => {
    // Only the saving request is held, until the test calls `save`. This lets the way home finish
    // before the decision has reached the server.
    if (path.includes('bulk_partial_update'))
      await new Promise<void>((resolve) => {
        save = resolve;
      });
    return undefined;
  };
  // Both values are taken before the update, which removes this expense from the undecided ones.
  const [largest] = undecided();
  const left = undecided().length;
  await act(async () => {
    await dispatch(
      updateExpense([largest.id], {
        classification_status: 'DE',
        state: 'USER_ACCEPTED',
        bucket: 'NORMAL',
        irs_category: 'Office Expenses',
      }),
    );
  });
  await act(async () => navigation.goBack());
  // The decision shows in the list at once, while the deduction keeps its old figure and no
  // summary has been asked for. An earlier request would return a total without the unsaved
  // decision.
  expect(undecided()).toHaveLength(left - 1);
  expect(shownTotal()).toBe(figureOf(before));
  expect(summaries()).toBe(asked);

  await act(async () => save());
  // The summary arrives some time after the save, so the test waits for the total to change and
  // then checks that exactly one more request was made.
  await act(() => until(() => total() !== before));
  expect(total()).toBeGreaterThan(before);
  expect(shownTotal()).toBe(figureOf(total()));
  expect(summaries()).toBe(asked + 1);
  expect(getItemizedStatus(getState())).toBe(REDUX_STATUS.SUCCEEDED);
});

test('a press opens a tab, one on the open tab leads to its top, and back leads home', async () => {
  await startAsReturningUser();
  const navigation = openHome();
  const tab = (name: string) => screen.getByRole('tab', { name });
  const open = () => ['Home', 'Expenses', 'More'].filter((name) => isSelected(tab(name)));
  const isSelected = ({ props }: { props: { accessibilityState?: { selected?: boolean } } }) =>
    props.accessibilityState?.selected;
  // Watches the first scroll view on the screen, which is the home's, as only that tab has been
  // opened so far.
  const toTop = jest.spyOn(screen.UNSAFE_getAllByType(ScrollView)[0].instance, 'scrollTo');

  fireEvent.press(tab('Home'));
  expect(toTop).toHaveBeenCalledWith({ y: 0, animated: true });

  fireEvent.press(tab('More'));
  await screen.findByRole('button', { name: 'Account details' }, COMPILING);
  expect(open()).toEqual(['More']);
  // Still one call, from the press on the open tab. Pressing another tab must switch without
  // scrolling the home.
  expect(toTop).toHaveBeenCalledTimes(1);

  // The tabs count as steps of the navigation, so going back from another tab returns to the home
  // tab.
  await act(async () => navigation.goBack());
  expect(open()).toEqual(['Home']);
});
