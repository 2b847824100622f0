/*
 * Runs the three screens of the analysis inside the real store and levels machine, against a test
 * backend whose answers can be held back or made to fail. Two clocks matter: advance moves the
 * app's timers, while pass moves the backend's, so a bank stays unread however long the app waits
 * until pass is called. A test opens the app with openApp, may prepare the backend, calls show,
 * and then checks routes, texts, requests and recorded events. The bounds in the tests pin the
 * timing of polling, bar and sheet, so a change of those durations shows up here.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { renderLevels } from '@/flows/levels/testing';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { addMultiplePlaidAccounts, postPlaidDetails } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { setPlaidActiveAppFlow } from '@/store/slices/app';
import { AnalyzingExpensesFC } from './AnalyzingExpenses';
import { ClassificationCompleteFC } from './ClassificationComplete';
import { RtoNotificationRedirect } from './RtoNotificationRedirect';

const { dispatch, getState } = store;

const SCREENS = {
  AnalyzingExpenses: AnalyzingExpensesFC,
  ClassificationComplete: ClassificationCompleteFC,
  RtoNotificationRedirect,
};
/**
 * Destinations that the tests only need to arrive at; they are passed to renderLevels by name,
 * without a component.
 */
const OTHER_ROUTES = [
  'FetchingExpenses',
  'FileTaxReturn',
  'JourneySetup',
  'LessExpenses',
  'MyCards',
  'PlaidLink',
  'PossibleCards',
  'tabBarScreens',
];
/**
 * The toasts and the sheet need their providers above the screens.
 */
const App = ({ children }: { children: ReactNode }) => (
  <ToastBarProvider>
    <PortalProvider>{children}</PortalProvider>
  </ToastBarProvider>
);

const ONBOARDED = ['tabBarScreens'];
const STATUS = '/users/historical_txns_status/';

/** The answers of the backend need real turns of the event loop, which take no time here. */
const settle = async () => {
  // One answer may set off another request or a render, so a single turn would not be enough. Each
  // turn lets a real setImmediate pass and then runs the timers that are due, without moving the
  // fake time.
  for (let turn = 0; turn < 8; turn += 1) {
    await act(async () => {
      await new Promise((resolve) => setImmediate(resolve));
      await jest.advanceTimersByTimeAsync(0);
    });
  }
};

// In small steps, since React draws only between them.
const STEP_MS = 250;
/**
 * For 1400 ms this makes five steps of 250 and a last one of 150, so the total is exact. Settling
 * after each step lets answers arrive before the next timers fire.
 */
const advance = async (ms: number) => {
  for (let left = ms; left > 0; left -= STEP_MS) {
    await act(async () => void (await jest.advanceTimersByTimeAsync(Math.min(left, STEP_MS))));
    await settle();
  }
};

type Options = { start?: string; levels?: string[]; banks?: number };

/** The backend reads one bank after the other, each within four seconds of its own clock. */
const openApp = async (options: Options = {}) => {
  const { start = 'AnalyzingExpenses', levels = [], banks = 1 } = options;
  const { sent, pass, failing, hold, release } = await startSession({ speed: 1 });
  // The index keeps banks apart: 2 gives the mask 1113, the id ins_2 and the name "Bank 3". Index
  // 0 is taken by the default bank, so tests that link another one pass 1. The accounts are
  // fetched again at the end so that the store knows the new bank.
  const linkBank = async (index = 0) => {
    const { data } = await postPlaidDetails({
      accounts: [{ name: 'Checking', mask: `${1111 + index}`, subtype: 'checking' }],
      institution: { institution_id: `ins_${index}`, name: `Bank ${index + 1}` },
    });
    await addMultiplePlaidAccounts(data.new_accounts);
    await dispatch(fetchPlaidAccountInfo());
  };
  // One after the other, so that Bank 1 is linked first and is also the first to be read.
  for (let index = 0; index < banks; index += 1) await linkBank(index);
  dispatch(setLevelReached(levels));

  // Set by show, so navigation and the readers of route and level work only after it. Linking
  // banks and moving the backend's clock are possible before.
  let app: ReturnType<typeof renderLevels>;
  return {
    pass,
    failing,
    linkBank,
    // Holds back only the status request; answers to other requests still come through.
    hold: () => hold(STATUS),
    release: async () => {
      release();
      await settle();
    },
    // Looks for the path anywhere in the address, whereas sentTo wants it at the end.
    statusRequests: () => sent.filter(({ url }) => url.includes(STATUS)).length,
    sentTo: (end: string) => sent.filter(({ url }) => url.endsWith(end)),
    show: async () => {
      app = renderLevels({ start, screens: SCREENS, others: OTHER_ROUTES, wrapper: App });
      await settle();
    },
    go: async (name: string) => {
      act(() => app.container.navigate(name));
      await settle();
    },
    back: async () => {
      act(() => app.container.goBack());
      await settle();
    },
    level: () => app.service.getState().value,
    routes: () => app.routes(),
    where: () => app.route()?.name,
    params: () => app.route()?.params,
  };
};

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

/**
 * The whole record as one string, so a name is found wherever it stands in a call.
 */
const eventNames = () => JSON.stringify(recordedCalls());

beforeEach(() => {
  // setImmediate stays real because settle waits for it before it advances any timer; a faked one
  // would never fire and every test would hang. The fixed date keeps results independent of the
  // day they run.
  jest.useFakeTimers({ now: Date.parse('2026-06-15T12:00:00Z'), doNotFake: ['setImmediate'] });
  forgetRecordedCalls();
});
afterEach(() => jest.useRealTimers());

const NOTE = /Sometimes it may take/;

describe('the analysis', () => {
  // With the answer complete from the start, filling the bar takes between 1.4 and 1.7 seconds.
  // Other tests use 1700 for the same reason.
  test('that is complete already only fills the bar', async () => {
    const { show, pass, where, routes } = await openApp();
    pass(10_000);
    await show();
    await advance(1400);
    expect(where()).toBe('AnalyzingExpenses');
    await advance(300);
    expect(routes()).toEqual(['ClassificationComplete']);
    const count = getState().historicalTransactions.total_expenses[getState().appYear];
    expect(count).toBeGreaterThan(0);
    expect(screen.getByText(`${count} expenses analyzed`)).toBeTruthy();
  });

  // The note is absent at 19 seconds and present at 25, while the bar rests between 75 and 80
  // percent. After the backend finishes, 5 seconds bring the next answer and 2.1 more fill the
  // bar, which is where the 7100 of other tests comes from.
  test('is waited for, and the bar ends only with it', async () => {
    const { show, pass, where, statusRequests } = await openApp();
    await show();
    await advance(19_000);
    expect(screen.queryByText(NOTE)).toBeNull();
    await advance(6000);
    expect(screen.getByText(NOTE)).toBeTruthy();
    expect(screen.getByText(/^7[5-9]%|80%$/)).toBeTruthy();
    expect(statusRequests()).toBe(6);
    pass(10_000);
    await advance(5000);
    expect(screen.queryByText(NOTE)).toBeNull();
    expect(where()).toBe('AnalyzingExpenses');
    await advance(2100);
    expect(where()).toBe('ClassificationComplete');
  });

  // Onboarding is over here, so the note must not appear, and the levels machine must stay at
  // tabBarScreens although the screen changes.
  test('of a bank that was linked later leads on without the levels', async () => {
    const { show, pass, go, level, routes } = await openApp({
      start: 'tabBarScreens',
      levels: ONBOARDED,
    });
    await show();
    await go('AnalyzingExpenses');
    await advance(25_000);
    expect(screen.getByText(/^7[5-9]%|80%$/)).toBeTruthy();
    expect(screen.queryByText(NOTE)).toBeNull();
    pass(10_000);
    await advance(7100);
    expect(routes()).toEqual(['ClassificationComplete']);
    expect(level()).toBe('tabBarScreens');
  });

  // The first visit had a complete answer, and then a second bank was linked. While the new answer
  // is held back, the old one must not lead on; after its release the second bank is still unread
  // until pass is called.
  test('begins anew on a second visit, however slow its first answer is', async () => {
    const { show, pass, go, back, where, linkBank, hold, release } = await openApp();
    pass(10_000);
    await show();
    await go('PlaidLink');
    await linkBank(1);
    hold();
    await back();
    await advance(10_000);
    expect(where()).toBe('AnalyzingExpenses');
    await release();
    await advance(20_000);
    expect(where()).toBe('AnalyzingExpenses');
    pass(10_000);
    await advance(7100);
    expect(where()).toBe('ClassificationComplete');
  });

  test('keeps its bar when the user leaves, and leads nowhere until they are back', async () => {
    const { show, pass, go, back, where } = await openApp();
    pass(10_000);
    await show();
    await advance(1000);
    await go('PlaidLink');
    // The analysis lies beneath PlaidLink by now, so its percentage is found only among the hidden
    // elements.
    const percentage = screen.getByText(/^\d+%$/, { includeHiddenElements: true });
    expect(Number.parseInt(String(percentage.props.children), 10)).toBeGreaterThanOrEqual(40);
    await advance(5000);
    expect(where()).toBe('PlaidLink');
    await back();
    await advance(1700);
    expect(where()).toBe('ClassificationComplete');
  });

  // The count is taken before the release, so an equal count half a minute later proves that the
  // late answer started no new polling.
  test('is left alone when the first answer, unfinished, comes after the user has gone', async () => {
    const { show, hold, release, go, where, statusRequests } = await openApp();
    hold();
    await show();
    await go('PlaidLink');
    const before = statusRequests();
    await release();
    await advance(30_000);
    expect(statusRequests()).toBe(before);
    expect(where()).toBe('PlaidLink');
  });

  // The held request is one that polling sent after the first answer. Its result may not navigate
  // over PlaidLink, yet on return 1.7 seconds, the time of a full bar, are enough to lead on.
  test('is left alone when a later answer, complete, comes after the user has gone', async () => {
    const { show, pass, hold, release, go, back, where } = await openApp();
    await show();
    pass(10_000);
    hold();
    await advance(5000);
    await go('PlaidLink');
    await release();
    await advance(30_000);
    expect(where()).toBe('PlaidLink');
    await back();
    await advance(1700);
    expect(where()).toBe('ClassificationComplete');
  });

  // Only the accounts fail; the status is complete. Closing the overlay must therefore be enough
  // for the analysis to carry on to its end.
  test('says when the accounts cannot be loaded, and goes on', async () => {
    expectReports('FailedToFetchConnectedAccountInfo');
    const { show, pass, failing, where } = await openApp();
    pass(10_000);
    failing.add('/plaid_account/');
    await show();
    expect(screen.getByText('An Error Occurred')).toBeTruthy();
    failing.clear();
    await press('Go Back');
    expect(screen.queryByText('An Error Occurred')).toBeNull();
    await advance(25_000);
    expect(where()).toBe('ClassificationComplete');
  });
});

describe('after a minute', () => {
  test('a user without expenses may try another bank or wait', async () => {
    const { show, where, params } = await openApp({ banks: 3 });
    await show();
    await advance(55_000);
    expect(screen.queryByText(/taking longer/)).toBeNull();
    await advance(5000);
    expect(screen.getByText('Bank 1, Bank 2 + 1 are taking longer')).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    await press('I’ll wait');
    expect(screen.queryByText(/taking longer/)).toBeNull();
    await advance(55_000);
    expect(screen.queryByText(/taking longer/)).toBeNull();
    await advance(5000);
    await press('Try another institution');
    await advance(1000);
    expect(where()).toBe('PlaidLink');
    expect(params()).toMatchObject({
      prevState: 'AnalyzingExpenses',
      invokeKey: expect.stringMatching(/^AnalyzingExpenses\d+$/),
    });
    expect(screen.queryByText(/taking longer/)).toBeNull();
  });

  // Each bank takes up to four seconds, so after 5000 the first is done and the second is not. The
  // record is cleared just before the press, so the events checked belong to "Continue" alone.
  test('a user with some expenses may go on', async () => {
    const { show, pass, where } = await openApp({ banks: 2 });
    pass(5000);
    await show();
    await advance(60_000);
    expect(screen.getByText('Bank 2 is taking longer')).toBeTruthy();
    expect(screen.getByLabelText('Bank 1: Done')).toBeTruthy();
    expect(screen.getByLabelText('Bank 2: In progress')).toBeTruthy();
    forgetRecordedCalls();
    await press('Continue');
    expect(where()).toBe('ClassificationComplete');
    expect(eventNames()).toContain('HandleOnContinue');
    expect(eventNames()).not.toContain('HandleOnWait');
  });

  // The request is held from second 59, so that the complete answer arrives only after the minute
  // is up. The sheet must then vanish and the usual 7.1 seconds lead on.
  test('an analysis that ends while the sheet is open leads on', async () => {
    const { show, pass, hold, release, where } = await openApp();
    await show();
    await advance(59_000);
    await advance(0);
    hold();
    await advance(1000);
    pass(10_000);
    await release();
    await advance(7100);
    expect(where()).toBe('ClassificationComplete');
    expect(screen.queryByText(/taking longer/)).toBeNull();
  });
});

describe('the end of the analysis', () => {
  const START = { start: 'ClassificationComplete' };

  // The failure stays until it is cleared, so the first "Try again" must bring the error back
  // instead of leaving a screen without numbers.
  test('offers to load the numbers again', async () => {
    const { show, pass, failing } = await openApp(START);
    pass(10_000);
    failing.add(STATUS);
    await show();
    expect(screen.getByText('An Error Occurred')).toBeTruthy();
    await press('Try again');
    expect(screen.getByText('An Error Occurred')).toBeTruthy();
    failing.clear();
    await press('Try again');
    expect(screen.queryByText('An Error Occurred')).toBeNull();
    expect(screen.getByText(/^[1-9]\d* expenses analyzed$/)).toBeTruthy();
  });

  // The second bank is linked after pass, so it is still being read. The first "Next" fails, the
  // second succeeds, and one completion request in total is expected. Only the bank that was ready
  // ends up marked as complete.
  test('completes onboarding for what is ready, and can be repeated after an error', async () => {
    expectReports('GetShouldTransactionsUpdateError');
    const { show, pass, failing, linkBank, where, sentTo } = await openApp({ ...START });
    pass(5000);
    await linkBank(1);
    await show();
    expect(screen.getByLabelText('Bank 2: In progress')).toBeTruthy();
    failing.add('/last_updated_at/');
    await press('Next');
    await advance(0);
    await press('Go Back');
    expect(where()).toBe('ClassificationComplete');
    failing.clear();
    await advance(1000);
    await press('Next');
    await advance(100);
    expect(where()).toBe('JourneySetup');
    // The bank that is still being read will have its own turn.
    expect(sentTo('/user_onboarding_complete/')).toHaveLength(1);
    const { plaidAccounts } = getState().plaidAccountInfo;
    expect(plaidAccounts.map((account) => account.is_user_onboarding_complete)).toEqual([
      true,
      false,
    ]);
  });

  // Each row gives the flow that opened the bank link, the routes expected after "Next" and the
  // flow left in the store. Known flows are set back to OnboardingQuestions, while an unknown one
  // leads to the tabs and keeps its value.
  test.each([
    ['FileTaxReturn', ['tabBarScreens', 'FileTaxReturn'], 'OnboardingQuestions'],
    ['MyCardsFlow', ['ClassificationComplete', 'MyCards'], 'OnboardingQuestions'],
    ['Elsewhere', ['tabBarScreens'], 'Elsewhere'],
  ])('leads back to the opener %s', async (flow, expected, flowAfter) => {
    const { show, pass, routes } = await openApp({ ...START, levels: ONBOARDED });
    pass(10_000);
    dispatch(setPlaidActiveAppFlow(flow));
    await show();
    await press('Next');
    await advance(100);
    expect(routes()).toEqual(expected);
    expect(getState().app.plaidActiveAppFlow).toBe(flowAfter);
  });
});

describe('the notification that all is analysed', () => {
  // The redirect loads the finished status itself, goes back and only then sends the success
  // event, so the levels machine and the visible route agree at the end.
  test('ends the waiting', async () => {
    const { show, pass, go, routes, level } = await openApp();
    await show();
    pass(10_000);
    await go('RtoNotificationRedirect');
    await advance(500);
    expect(routes()).toEqual(['ClassificationComplete']);
    expect(level()).toBe('ClassificationComplete');
  });

  // An unfinished status makes the redirect go back without an event. The waiting screen beneath
  // must still be polling, as the later completion shows.
  test('goes on with the waiting when it comes too early', async () => {
    const { show, go, pass, where, level } = await openApp();
    await show();
    await go('RtoNotificationRedirect');
    await advance(500);
    expect(where()).toBe('AnalyzingExpenses');
    expect(level()).toBe('AnalyzingExpenses');
    pass(10_000);
    await advance(25_000);
    expect(where()).toBe('ClassificationComplete');
  });

  // The redirect gives the status ten seconds: at nine it is still on screen, at ten it goes back,
  // even though the analysis is finished and only its answer is stuck.
  test('holds nobody up when the backend does not answer', async () => {
    expectReports('LoadingOverlayTimeExceeded-RtoNotificationRedirect');
    const { show, go, hold, pass, where } = await openApp();
    await show();
    pass(10_000);
    hold();
    await go('RtoNotificationRedirect');
    await advance(9000);
    expect(where()).toBe('RtoNotificationRedirect');
    await advance(1000);
    expect(where()).toBe('AnalyzingExpenses');
  });

  // At any level other than AnalyzingExpenses the redirect asks for no status and simply goes
  // back, so the level stays as it was.
  test('returns to where onboarding stood otherwise', async () => {
    const { show, go, routes, level } = await openApp({ start: 'FetchingExpenses' });
    await show();
    await go('RtoNotificationRedirect');
    await advance(500);
    expect(routes()).toEqual(['FetchingExpenses']);
    expect(level()).toBe('FetchingExpenses');
  });

  test('opens the home afterwards', async () => {
    const { show, go, routes } = await openApp({ start: 'tabBarScreens', levels: ONBOARDED });
    await show();
    // Leaves a screen between the tabs and the redirect. Merely going back would end at MyCards,
    // so the expected single route proves that the stack was reset.
    await go('MyCards');
    await go('RtoNotificationRedirect');
    await advance(500);
    expect(routes()).toEqual(['tabBarScreens']);
  });
});
