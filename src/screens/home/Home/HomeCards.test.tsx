/*
 * Runs the home inside the whole app and checks the cards, sheets and questions that appear on it
 * by themselves. Tests set the scene through store actions or a scenario, then press, scroll or
 * move a fake clock, and read the result from the screen, the routes and the store. Where time
 * matters, the clock is replaced before the step that depends on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { CPA_REPORT } from '@/constants/buckets';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { postUserVisitedScreenAction } from '@/services/actions/appData';
import { setExpenseActionTime } from '@/services/actions/bookkeeping';
import { saveFinishLinkFlag } from '@/services/actions/pendingAccounts';
import { setCurrentYear } from '@/services/actions/session';
import { SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO } from '@/store/actionTypes';
import { setCPAReportBucketId } from '@/store/buckets/setters';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch, getState } from '@/store/storeRef';
import { saveTaxProfileQuestion } from '@/taxProfile/answerSaves';

/**
 * The name has to begin with `mock`, because Jest lifts `jest.mock` above the other code and
 * accepts only such outside variables in its factory. The call is wrapped in an arrow function so
 * that the variable is read when a review is requested, not while it is still unset.
 */
const mockReview = jest.fn(async () => {});
jest.mock('@/platform/storeReview', () => ({
  isStoreReviewAvailable: async () => true,
  requestStoreReview: () => mockReview(),
}));

const questionId = TAX_PROFILE_QUESTIONS.FILED_TAXES;
const APRIL = new Date(APP_CURR_YEAR, 3, 2, 12);

/**
 * The three exceptions stay real so that promises and queued work can still finish while the
 * timers stand still. Without an argument the clock starts at the present time.
 */
const startClock = (now?: Date) =>
  jest.useFakeTimers({ now, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof openScreen<'tabBarScreens'>>[2];
/**
 * The given options are spread last, so a test can replace the default for `below`.
 */
const openHome = async (options: Options = {}) => {
  const app = await openScreen('tabBarScreens', undefined, { below: null, ...options });
  // Waits until the session has settled after the action, so that the requests and renders it set
  // off are done before the next expectation.
  const change = (action: () => unknown) =>
    act(async () => {
      await action();
      await app.session.settled();
    });
  // The asynchronous variant lets promises run between timers, which is needed when one timer's
  // work leads to the next.
  const wait = (milliseconds: number) =>
    act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
  return { ...app, change, wait };
};
const button = (name: string | RegExp) => screen.queryByRole('button', { name });

test('the report of the selected year is offered, prepared, and then followed', async () => {
  const { change, press, pass, hold, release, failing, sent } = await openHome({
    before: () => dispatch(setCPAReportBucketId(CPA_REPORT.VISIBLE)),
  });
  expect(button('Explore')).toBeOnTheScreen();

  // The answer is held back so that the year can change while the report's details are still
  // unknown. The button has to vanish in the meantime, not keep showing the state of the other
  // year.
  hold('get_report_details');
  await change(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  expect(button('Explore')).toBeNull();
  await change(() => dispatch(postUserVisitedScreenAction('CPA_REPORT_TIMER')));
  await change(release);
  await change(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  expect(button('View')).toBeOnTheScreen();

  pass(1000);
  // Leaving the tab and returning gives the home its focus anew, and the report is then shown as
  // progress instead of a button.
  await press('More', 'tab');
  await press('Home', 'tab');
  expect(button('View')).toBeNull();
  screen.getByText(`Review your transactions of ${APP_CURR_YEAR}`);
  screen.getByText(/^\d+\/16$/);
  await change(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  screen.getByText(`Review your transactions of ${APP_PREV_YEAR}`);

  // The expected report is announced before the request is made to fail. Afterwards no progress
  // may remain on screen, not even that of the year shown before.
  expectReports('fetchCpaReportData_failed');
  failing.add('get_report_details');
  await change(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  expect(screen.queryByText(/^Review your transactions of/)).toBeNull();
  // The count covers the whole test, so an additional or a missing request for the details at any
  // step shows up here.
  expect(sent.filter(({ url }) => url.includes('get_report_details'))).toHaveLength(6);
});

test('the financial tracker is introduced once, halfway down, and then has a card', async () => {
  startClock();
  const { change, press, pressBack, wait } = await openHome();
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByText('EXPENSES TO REVIEW'), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        layoutMeasurement: { width: 390, height: 700 },
        contentSize: { width: 390, height: 3000 },
      },
    });
  // The wait is longer than the 300 ms that the list must be still before it counts as resting.
  const rest = () => wait(400);
  const introduction = () => screen.queryByText('Set aside accurately for taxes');
  expect(button("See what's new")).toBeOnTheScreen();
  // The visible middle is at 1100 + 350 = 1450, short of the content's middle at 1500, so this
  // rest must not open anything.
  scrollTo(1100);
  await rest();
  expect(introduction()).toBeNull();
  // It follows nobody who presses something at the same moment.
  await change(() => {
    // Here the middle is passed, but the tab press takes the focus before the list rests. That
    // rest uses up the reach, so coming back to the home does not open the introduction either.
    scrollTo(1200);
    fireEvent.press(screen.getByRole('tab', { name: 'More' }));
  });
  await rest();
  expect(introduction()).toBeNull();
  await press('Home', 'tab');
  expect(introduction()).toBeNull();
  const list = screen.getByText('EXPENSES TO REVIEW');
  // A drag without its end keeps the list held, so waiting is not enough. Only letting go starts
  // the timer that opens the introduction.
  fireEvent(list, 'scrollBeginDrag');
  scrollTo(1200);
  await rest();
  expect(introduction()).toBeNull();
  fireEvent(list, 'scrollEndDrag');
  await rest();
  expect(introduction()).toBeOnTheScreen();
  // The card below has a button of the same name.
  await change(() => fireEvent.press(screen.getAllByRole('button', { name: "See what's new" })[1]));
  expect(introduction()).toBeNull();
  // The flag is set by closing the sheet, so this also shows that continuing closes it.
  expect(getState().persistedUserData.isFTInterventionShown).toBe(true);

  await pressBack();
  screen.getByText(/^Updated .+ ago$/);
  expect(screen.queryByText("See what's new")).toBeNull();
});

test('in spring, people are invited to file taxes, at most once in a run', async () => {
  startClock(APRIL);
  const { change, wait, press, pressBack, routes } = await openHome();
  const intro = () => screen.queryByText('File your taxes');
  const setFiled = (answer: boolean) =>
    change(() => dispatch(saveTaxProfileQuestion({ questionId, answer, appYear: APP_PREV_YEAR })));
  // Each of the first two steps fails one condition: taxes already filed in the right year, then
  // taxes not filed but with the wrong year selected.
  await setFiled(true);
  await change(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await wait(11_000);
  expect(intro()).toBeNull();

  await setFiled(false);
  await change(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await wait(11_000);
  expect(intro()).toBeNull();

  await change(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  // The invitation is due ten seconds after the year is selected. The wait stops at nine so that
  // the year picker can be opened before the last second passes.
  await wait(9_000);
  expect(intro()).toBeNull();
  await press(/^Tax year/);
  await wait(1_000);
  expect(intro()).toBeNull();
  // The time ran out while something else covered the home, so the invitation was only postponed
  // and appears on return.
  await pressBack();
  expect(intro()).toBeOnTheScreen();
  expect(getState().persistedUserData.taxFileReturn_fileTaxHomeScreenIntroShownCount).toBe(1);
  await press('Close');
  expect(intro()).toBeNull();
  // Switching the year away and back restores all conditions, yet the invitation stays away
  // because it was already shown in this run.
  await change(() => dispatch(setCurrentYear(APP_CURR_YEAR)));
  await change(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await wait(11_000);
  expect(intro()).toBeNull();
  expect(routes().at(-1)).toBe('tabBarScreens');
});

test('a failed check invites nobody to file taxes, but still reminds of a bank', async () => {
  startClock(APRIL);
  expectReports('getTaxFilingInitiatedFailed');
  const { wait, press, routes } = await openHome({
    // Everything is arranged before the app opens, so the failing check and the pending bank are
    // both in place at the first render.
    before: ({ failing }) => {
      failing.add('get_tax_filing_initiated');
      dispatch(setCurrentYear(APP_PREV_YEAR));
      const payload = {
        institution: { institution_id: 'ins_5', name: 'Citibank' },
        new_accounts: [{ id: 1, name: 'Checking', mask: '0001', subtype: 'checking' }],
      };
      dispatch({ type: SET_CURRENT_SESSION_PENDING_ACCOUNT_INFO, payload });
      dispatch(saveFinishLinkFlag('READY'));
    },
  });
  // The wait goes past the moment at which the tax invitation would be due. The reminder of the
  // bank is drawn only while that invitation is not open.
  await wait(11_000);
  expect(screen.queryByText('File your taxes')).toBeNull();
  screen.getByText('Finish setting up your Citibank account');
  await press('Continue');
  expect(routes().at(-1)).toBe('SelectAccount');
  expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('IDLE');
});

test('a bank in trouble is named, with the day on which that should end', async () => {
  const { press, routes } = await openHome({ scenario: 'expired-bank' });
  await press(/^Plaid is currently facing connection issues with Wells Fargo/);
  screen.getByText('We expect the issue with Plaid and your bank to be resolved by Jun 20, 2026.');
  await press('contact us');
  expect(routes().at(-1)).toBe('ContactUs');
  expect(screen.queryByText('Got it')).toBeNull();
});

test('a day that is over promises nothing to those whose bank is still in trouble', async () => {
  const { press } = await openHome({ scenario: 'expired-bank' });
  // The clock moves only after the home has opened, to a day after the promised Jun 20, so the
  // date is judged when the notice is pressed.
  startClock(new Date('2026-06-21T12:00:00Z'));
  await press(/^Plaid is currently facing connection issues with Wells Fargo/);
  screen.getByText(/resolve the issue at the earliest/);
});

test('after work on expenses the app asks for notifications, twice at most', async () => {
  startClock();
  const { change, wait, press } = await openHome();
  const question = () => screen.queryByText('Stay on top of deductions');
  expect(question()).toBeNull();
  await change(() => dispatch(setExpenseActionTime()));
  expect(question()).toBeOnTheScreen();
  await press('Not now');
  expect(question()).toBeNull();

  // A full day passes before the second question. That one offers no way to put it off, and the
  // stored count of 2 below includes both.
  await wait(24 * 3_600_000);
  await change(() => dispatch(setExpenseActionTime()));
  expect(question()).toBeOnTheScreen();
  expect(button('Not now')).toBeNull();
  await press('Allow notification');
  expect(question()).toBeNull();
  expect(getState().popUpDetails).toMatchObject({
    customIosNotifPopupCount: 2,
    nativeIosNotifPopupShown: true,
  });
});

test('a review in the store is asked for once, some seconds after the start', async () => {
  startClock();
  const path = PERSIST_REDUX_PATHS.showNativeRatingsOnAppLaunch;
  const { wait } = await openHome({ before: () => dispatch(savePersistedData(path, true)) });
  // The two waits enclose the limit of two seconds: nothing at 1900 ms, one request at 2000 ms.
  // The flag is cleared with it, so a later start does not ask again.
  await wait(1900);
  expect(mockReview).not.toHaveBeenCalled();
  await wait(100);
  expect(mockReview).toHaveBeenCalledTimes(1);
  expect(getState().persistedUserData[path]).toBe(false);
});
