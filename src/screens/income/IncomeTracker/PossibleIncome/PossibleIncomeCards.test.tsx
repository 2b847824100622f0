/*
 * Runs the income review inside the app: cards, list, category question, undo and refused saves.
 * The tests act through buttons and gestures, then check both the screen and the store. `queue`
 * and `deposits` read the store anew at each call, so a group has to be taken before the swipe
 * that decides it. The clock is faked, and time passes only when a test or one of its helpers
 * moves it.
 */
import { act, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openScreen } from '@/app/testing';
import type { Bucket } from '@/constants/classification';
import { countOf } from '@/constants/helpers/texts';
import { APP_CURR_YEAR } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { setCurrentYear } from '@/services/actions/session';
import { USER_LOGOUT } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';
import { buildIncomeQueue } from './data/incomeQueue';

// These three stay real, so that work queued through them goes on without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const deposits = () => {
  const { transactionsData, appYear } = getState();
  return transactionsData.allYearsDeposits[appYear];
};
const queue = (bucket: Bucket) => {
  const { possibleTxnsData, appYear } = getState();
  // The entry of a year can be an array instead of an object with `income_txns`; it then counts as
  // an empty order.
  const order = possibleTxnsData.possibleToShow[appYear];
  return buildIncomeQueue(deposits(), bucket, Array.isArray(order) ? [] : order.income_txns);
};
/**
 * Looks up the present state by id, since the records in `group` date from before the action.
 * Repeats are dropped: three deposits that were all accepted give just one entry, so a single
 * entry proves that the group moved as one.
 */
const standOf = (group: TransactionRecord[]) => [
  ...new Set(
    group.map(({ id }) => `${deposits()[id].classification_status} ${deposits()[id].bucket}`),
  ),
];

/**
 * Sideways travel of a swipe. To the right accepts, to the left refuses.
 */
const RIGHT = 200;
const LEFT = -200;

const openReview = async (
  params?: { bucket?: Bucket; onDoneReview?: () => void },
  options?: Parameters<typeof openScreen>[2],
) => {
  const app = await openScreen('PossibleIncomeCards', params, options);
  const bucket = params?.bucket ?? 'NORMAL';
  /** Lets time pass, and whatever was waiting for it. */
  const wait = async (milliseconds: number) => {
    // Timers fire inside `act`, so the state changes they cause are rendered before the test goes
    // on.
    await act(async () => jest.advanceTimersByTime(milliseconds));
    await app.settled();
  };
  const press = async (...button: Parameters<typeof app.press>) => {
    // Timers due within 600 ms of the last step have run before the button is looked for.
    await wait(600);
    await app.press(...button);
  };
  return {
    ...app,
    wait,
    press,
    /** Decides the whole group on top, and gives it as it was. */
    swipe: async (translationX: number) => {
      const [group] = queue(bucket).groups;
      // A card with several deposits is closed to swipes until this choice is made; a single
      // deposit needs none.
      if (group.length > 1) await press('All together', 'radio');
      const at = { translationX, translationY: 0 };
      // The card is found by the id of the first deposit in its group, which is also its key in
      // the stack.
      await act(async () => {
        fireGestureHandler(getByGestureTestId(`card-${group[0].id}`), [
          { state: State.BEGAN, translationX: 0, translationY: 0 },
          { state: State.ACTIVE, translationX: 0, translationY: 0 },
          at,
          { state: State.END, ...at },
        ]);
      });
      return group;
    },
  };
};

const classified = (group: TransactionRecord[]) =>
  `${group.length} deposit${group.length > 1 ? 's' : ''} classified`;

test('an accepted card asks for its category, and comes back when none is given', async () => {
  const { swipe, press, pressBack, settled } = await openReview();
  const group = await swipe(RIGHT);
  // The deposits are accepted in the store before their category is known.
  expect(standOf(group)).toEqual(['IN NORMAL']);
  screen.getByText('Income category');
  // Going back from the question is an undo of the acceptance, not just a way to close it.
  await pressBack();
  expect(standOf(group)).toEqual(['PI NORMAL']);
  expect(screen.queryByText(classified(group))).toBeNull();

  await swipe(RIGHT);
  await press('Assign income category');
  await press('Freelance income', 'radio');
  await press('Confirm category');
  await settled();
  expect(standOf(group)).toEqual(['IN NORMAL']);
  expect(deposits()[group[0].id].irs_category).toBe('Freelance income');
  screen.getByText(classified(group));
  // The group is gone from the queue, so another merchant is on top.
  expect(queue('NORMAL').groups[0][0].merchant_name).not.toBe(group[0].merchant_name);
});

test('an undo below the header returns the deposits to their own pile, and only once', async () => {
  const { swipe, press } = await openReview({ bucket: 'LATER' });
  const first = await swipe(LEFT);
  const second = await swipe(LEFT);
  // Refused deposits also leave the LATER pile for NORMAL, so an undo has to restore the bucket
  // along with the status.
  expect(standOf([...first, ...second])).toEqual(['NI NORMAL']);
  await press('UNDO');
  expect(standOf(second)).toEqual(['PI LATER']);
  await press('Undo');
  // Undo works backwards: the last group came back first, now the one before it. Nothing is left
  // to take back after that, and the button goes.
  expect(standOf(first)).toEqual(['PI LATER']);
  expect(screen.queryByRole('button', { name: 'Undo' })).toBeNull();
});

test('the list keeps its rows while their category is asked for, and takes them back', async () => {
  const { press, pressBack } = await openReview({ bucket: 'LATER' });
  // Taken up front, since the decision below changes the store that `queue` reads.
  const { sorted } = queue('LATER');
  await press('Change to list view');
  expect(screen.queryByRole('button', { name: 'SKIP FOR LATER' })).toBeNull();
  await press(/^Select All/, 'checkbox');
  await press('ACCEPT');
  expect(standOf(sorted)).toEqual(['IN NORMAL']);
  screen.getByText('Select the income category for the marked deposits.');
  await pressBack();
  expect(standOf(sorted)).toEqual(['PI LATER']);
  screen.getByText('Switch to card view');
});

test('a review that is opened first of all waits for its deposits', async () => {
  expectReports('fetchTransactions-transactionData_ER');
  // `before` logs out, sets the year and makes the list request fail, so the review opens without
  // deposits and has to offer a retry.
  const { failing, press, sent } = await openReview(undefined, {
    before: ({ failing }) => {
      dispatch({ type: USER_LOGOUT });
      dispatch(setCurrentYear(APP_CURR_YEAR));
      failing.add('/transaction/list_v2');
    },
  });
  // The retry can succeed only once the request is no longer made to fail.
  failing.clear();
  await press('Retry');
  screen.getByText(`${countOf(queue('NORMAL').sorted.length, 'deposit')} pending`);
  expect(sent.map(({ url }) => url).join()).not.toContain('screen_visited');
});

test('a refused last decision brings its card back; a saved one ends the review', async () => {
  expectReports('bulkPartialUpdateFailed');
  const onDoneReview = jest.fn();
  const { swipe, wait, failing } = await openReview({ bucket: 'LATER', onDoneReview });
  // The queue is read again on each turn and shrinks with each swipe, until exactly one group is
  // left.
  while (queue('LATER').groups.length > 1) await swipe(LEFT);
  // Gives the earlier decisions time to be saved, so that only the last one meets the failure set
  // up below.
  await wait(1000);

  failing.add('bulk_partial_update');
  const last = await swipe(LEFT);
  await wait(5000);
  // The refusal returns the deposits to their own pile, and the review must not count as done.
  expect(standOf(last)).toEqual(['PI LATER']);
  screen.getByText(`${countOf(last.length, 'deposit')} pending`);
  expect(onDoneReview).not.toHaveBeenCalled();

  failing.clear();
  await swipe(LEFT);
  await wait(1000);
  screen.getByText(/in income deposits classified$/);
  // The callback comes some time after the summary is on screen. The longer wait that follows
  // shows that it is not called again.
  await wait(3000);
  expect(onDoneReview).toHaveBeenCalledTimes(1);
  await wait(5000);
  expect(onDoneReview).toHaveBeenCalledTimes(1);
});
