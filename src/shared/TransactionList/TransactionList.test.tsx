import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { createPlainStack } from '@/kit/navigation/testing';
import { ToastBarProvider } from '@/kit/ToastBar';
import { addManualExpense } from '@/services/transactions/additions';
import { updateExpense } from '@/services/transactions/changes';
import { expense, expenses, startAsReturningUser } from '@/services/transactions/testing';
import { store } from '@/store';
import { useSelector } from '@/store/useSelector';
import type { IrsCategoryPickerParams } from '../Taxonomy/pickerRoute';
import {
  getRightTitle,
  TRANSACTION_SELECT_MODES,
  type TransactionListProps,
  TransactionListWithContext,
} from '.';

/**
 * Titles in the order in which they were drawn. The prefix "mock" is required: Jest lifts
 * jest.mock above the other code and lets its factory use outer variables only with such names.
 */
const mockDrawn: string[] = [];
jest.mock('./RowTexts', () => {
  // The real component still does the drawing, so the texts can be found on the screen while the
  // calls are recorded.
  const { RowTexts } = jest.requireActual('./RowTexts');
  return {
    RowTexts: (props: { title?: string; isAtEnd?: boolean }) => {
      if (!props.isAtEnd) mockDrawn.push(props.title ?? '');
      return RowTexts(props);
    },
  };
});

const Stack = createPlainStack();

let sent: Awaited<ReturnType<typeof startAsReturningUser>>['sent'];
/**
 * The ids of each bulk update, one list per request and in the order sent, so that a test can
 * check how changes were bundled.
 */
const changedIds = () =>
  sent
    .filter(({ url }) => url.includes('bulk_partial_update'))
    .map(({ data }) => (data as { ids: number[] }).ids);

type PickerProps = {
  route: { params: IrsCategoryPickerParams };
  navigation: { goBack: () => void };
};
/**
 * The tests' handle on the picker: what it was last opened for, and a way to answer it. Both are
 * filled in when Picker is drawn, so choose does nothing before that.
 */
const picker = {
  expenseIds: [] as number[] | undefined,
  choose: async (_category: string | null) => {},
};

/** The category picker, as far as the list knows it. */
const Picker = ({ route, navigation }: PickerProps) => {
  const { expenseIds, onGoBack } = route.params;
  picker.expenseIds = expenseIds;
  picker.choose = (newCategory) =>
    act(async () => {
      // The picker leaves first and reports its choice afterwards, so the list is back on top when
      // the callback runs.
      navigation.goBack();
      onGoBack?.({ newCategory, updateAllLinkedtxns: false });
    });
  return <Text>Picker</Text>;
};

/**
 * The id keeps two rows of the same merchant apart, as the tests find rows by this text.
 */
const nameOf = ({ merchant_name, id }: TransactionRecord) => `${merchant_name} ${id}`;
const onDone = jest.fn();

type ExpenseListProps = Extract<TransactionListProps, { isIncome?: false }>;
type Shown = Partial<ExpenseListProps> & {
  rows: TransactionRecord[];
  isUndecidedOnly?: boolean;
};
/**
 * Read by Caller while it draws, so it has to be set before render.
 */
let shown: Shown;

/** As screens do it: the items come anew from the store at each drawing. */
const Caller = () => {
  // Reading from the store makes a changed record reach the list the way it does in a screen,
  // while rows merely says which ids to show.
  const all = useSelector((state) => state.transactionsData.allYearsExpenses[APP_CURR_YEAR]);
  const { rows, isUndecidedOnly, ...props } = shown;
  const ids = rows.map(({ id }) => id);
  return (
    <TransactionListWithContext
      selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
      selectAllLabel="Select all"
      actionIcons={{ actionButtons: ['Accept', 'editCategory', 'Reject'] }}
      getLeftTitle={(row) => nameOf(row)}
      getRightTitle={getRightTitle}
      postActionFromListView={onDone}
      {...props}
      items={all.filter(
        ({ id, classification_status }) =>
          ids.includes(id) && !(isUndecidedOnly && classification_status !== 'PS'),
      )}
    />
  );
};

/**
 * Moves the fake clock inside act, so that state changes caused by timers and promises are drawn
 * before the test goes on.
 */
const pass = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
/**
 * Moves no time, but lets pending promises and timers that are already due finish.
 */
const settle = () => pass(0);

const show = async (wanted: Shown) => {
  shown = wanted;
  onDone.mockClear();
  render(
    <Provider store={store}>
      <ToastBarProvider>
        <PortalProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="List" component={Caller} />
              <Stack.Screen name="EditExpenseIrsCategory" component={Picker as never} />
            </Stack.Navigator>
          </NavigationContainer>
        </PortalProvider>
      </ToastBarProvider>
    </Provider>,
  );
  await settle();
  // Forgets the first drawing, so that the record holds only what the test itself causes.
  mockDrawn.length = 0;
};

const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role as 'button', { name }));
  await settle();
};
/**
 * The label begins with the name and a comma; with the comma, a row with id 1 is not mistaken for
 * one with id 12.
 */
const selectRow = (row: TransactionRecord) => press(new RegExp(`^${nameOf(row)},`), 'checkbox');
/** What a swipe uncovers, as screen readers offer it. */
const actOn = async (row: TransactionRecord, actionName: string) => {
  // The event is fired on the title and climbs to the nearest parent that handles it, the
  // pressable part of the row.
  fireEvent(screen.getByText(nameOf(row)), 'accessibilityAction', { nativeEvent: { actionName } });
  await settle();
};

const undecided = () => expenses().filter((one) => one.classification_status === 'PS');
/**
 * Missing values become '' or 0, so that null before and undefined after an undo count as equal.
 */
const valuesOf = ({ id }: TransactionRecord) => {
  const { classification_status, state, irs_category, l2, biz_usage_pct } = expense(id);
  return [classification_status, state, irs_category ?? '', l2 ?? '', biz_usage_pct ?? 0];
};

beforeEach(async () => {
  ({ sent } = await startAsReturningUser());
  // Promises and setImmediate keep running for real, while setTimeout waits for pass.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  // The picker's caller hands it a callback, of which the navigation warns in development.
  const { warn } = console;
  // Drops just that one warning and passes all others on to the real console.
  jest.spyOn(console, 'warn').mockImplementation((...args) => {
    if (!String(args[0]).startsWith('Non-serializable values')) warn(...args);
  });
});
afterEach(() => jest.useRealTimers());

test('many rows are rejected at once, and one undo gives each its own values back', async () => {
  const [first, second, third, other] = undecided();
  // Two of the three rows get values of their own, so that an undo which gave all rows the same
  // values would fail.
  await act(() =>
    store.dispatch(
      updateExpense([first.id, second.id], {
        irs_category: 'Travel',
        l2: 'Hotel',
        txn_category: 'Travel',
        biz_usage_pct: 40,
      }),
    ),
  );
  // Read again after the update, because the records taken above still hold the old values.
  const rows = [first, second, third].map(({ id }) => expense(id));
  const before = rows.map(valuesOf);
  await show({ rows: [...rows, other] });
  expect(screen.getByText('Select all (4)')).toBeTruthy();
  for (const row of rows) await selectRow(row);
  expect(screen.getByText('3/4 selected')).toBeTruthy();
  // The update made while preparing sent a request too, which must not be counted.
  sent.length = 0;

  await press('NON DEDUCTION');
  expect(screen.getByText('Select all (4)')).toBeTruthy();
  // The first three values are the status, the state and the IRS category, which a rejection
  // empties.
  for (const row of rows) expect(valuesOf(row).slice(0, 3)).toEqual(['ND', 'USER_ACCEPTED', '']);
  // The callback receives the records as they were before the decision.
  expect(onDone).toHaveBeenLastCalledWith({ txns: rows, actionType: 'Reject' });

  await press('UNDO');
  await pass(1000);
  expect(rows.map(valuesOf)).toEqual(before);
  expect(screen.getByText('Last action reverted')).toBeTruthy();
  expect(onDone).toHaveBeenLastCalledWith({ txns: rows, actionType: 'undo' });
  // Three requests: one rejects all three rows, then the undo sends one for each set of old
  // values. The first two rows share theirs, and the third has its own.
  expect(changedIds()).toEqual([rows.map(({ id }) => id), [first.id, second.id], [third.id]]);
});

test('a decision redraws the decided row and no other', async () => {
  const rows = undecided().slice(0, 6);
  await show({ rows, isIconNeeded: true, selectMode: TRANSACTION_SELECT_MODES.NONE });
  await actOn(rows[2], 'Reject');
  expect(expense(rows[2].id).classification_status).toBe('ND');
  // Compared as sets, since the decided row may be drawn more than once.
  expect(new Set(mockDrawn)).toEqual(new Set([nameOf(rows[2])]));
});

test('a decided row slides out first, and what changes meanwhile is shown afterwards', async () => {
  const rows = undecided().slice(0, 3);
  // With isUndecidedOnly the rejected row drops out of the items at once, so the list itself must
  // hold on to it until it has slid out.
  await show({
    rows,
    isUndecidedOnly: true,
    getLeftTitle: (row) => `${nameOf(row)}${row.note ?? ''}`,
  });
  await actOn(rows[0], 'Reject');
  // Stops in the middle of the exit. Selecting the leaving row must then have no effect.
  await pass(200);
  await selectRow(rows[0]);
  expect(screen.queryByText(/selected$/)).toBeNull();
  await act(() => store.dispatch(updateExpense([rows[1].id], { note: ' for the client' })));
  // Together with the 200 before, 500 milliseconds have passed. The row is gone, and the note
  // added meanwhile shows.
  await pass(300);
  expect(screen.queryByText(nameOf(rows[0]))).toBeNull();
  expect(screen.getByText(`${nameOf(rows[1])} for the client`)).toBeTruthy();
  await press('UNDO');
  expect(screen.getByText(nameOf(rows[0]))).toBeTruthy();
});

test('an accept without a suggestion asks for a category; without one nothing happens', async () => {
  const [one] = undecided();
  const row = { ...one, id: 1, suggested_categories: ['Any'] };
  await act(() => store.dispatch(addManualExpense(row)));
  const before = valuesOf(row);
  await show({ rows: [row] });
  await actOn(row, 'Accept');
  expect(picker.expenseIds).toEqual([row.id]);
  // Null stands for leaving without a choice; the row must stay as it was and the callback unused.
  await picker.choose(null);
  await settle();
  expect(valuesOf(row)).toEqual(before);
  expect(onDone).not.toHaveBeenCalled();

  await actOn(row, 'Accept');
  await picker.choose('Contract labor');
  await settle();
  await press('Confirm');
  expect(valuesOf(row).slice(0, 3)).toEqual(['DE', 'USER_ACCEPTED', 'Contract labor']);
  await press('UNDO');
  expect(valuesOf(row)).toEqual(before);
});

test('only the deductions of a selection get another category', async () => {
  const deduction = expenses().find((one) => one.classification_status === 'DE');
  const [other] = undecided();
  if (!deduction) throw new Error('There is no deduction');
  await show({ rows: [deduction, other] });
  await press(/^Select all/, 'checkbox');
  await press('EDIT CATEGORY');
  // Cancelling keeps the selection, so the same edit can be started again below.
  await press('Cancel');
  expect(screen.getByText('2/2 selected')).toBeTruthy();
  await pass(500);

  await press('EDIT CATEGORY');
  await press('Confirm');
  // Both rows are selected, yet the picker is opened for the deduction alone, and the toast and
  // callback speak of one row too.
  expect(picker.expenseIds).toEqual([deduction.id]);
  await picker.choose('Contract labor');
  await settle();
  await press('Confirm');
  expect(expense(deduction.id).irs_category).toBe('Contract labor');
  expect(screen.getByText('1 IRS categories updated')).toBeTruthy();
  expect(onDone).toHaveBeenCalledWith({ txns: [deduction], actionType: 'editCategory' });
  expect(screen.getByText('Select all (2)')).toBeTruthy();
});

test('a merchant opens into its expenses and is selected as a whole', async () => {
  const rows = expenses().filter(({ merchant_name }) => merchant_name === 'Quillmate');
  await show({ rows, isGrouped: true });
  const count = `${rows.length} expenses`;
  // The merchant's label is its title and its count, as in "Quillmate, 3 expenses".
  await press(`Quillmate, ${count}`, 'checkbox');
  expect(screen.getByText(`${rows.length}/${rows.length} selected`)).toBeTruthy();
  // The count lies in the right-hand part of the row, where a press opens the group and does not
  // select it.
  fireEvent.press(screen.getByText(count));
  await settle();
  // Closed, the list has two checkboxes, the header's and the merchant's; more than two means that
  // the expenses are showing.
  expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(2);
});
