/*
 * Drives complete machines through sequences of events and compares the states they pass. The
 * helpers build a machine for a pair of buckets, start a service at a given state, send the events
 * one by one and write each state as a dotted path. The answers live in the one real store that
 * the tests share, so they are reset before each test, and a test that changes anything else there
 * has to undo it.
 */
import { CONNECT_STATEMENT_BUCKET_ID, PRE_SIGNUP_BUCKETS } from '@/constants/buckets';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { setHistoricalTxns } from '@/services/actions/historicalTxns';
import { answerRequests } from '@/services/api/testing';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID, SET_DYNAMIC_WEB_FLOW } from '@/store/actionTypes';
import { goToOnboardingQuestionByQID } from '@/store/slices/initialOnboardingQuestions';

import * as flowEvents from './events';
import { experimentConfigGenerator } from './machine';
import { createLevelsService } from './service';
import type { FlowEvent, FlowEventName, LevelsStateValue } from './types';

/**
 * A mutable object, so that a test can switch the platform after the modules have loaded. Jest
 * lets a mock factory refer to an outer variable only if its name begins with mock.
 */
const mockDevice = { isIOS: true };
jest.mock('@/platform/device', () =>
  Object.defineProperty({ ...jest.requireActual('@/platform/device') }, 'isIOS', {
    // Read anew at each access, unlike a copied value. Jest lifts the mock above the declaration
    // of mockDevice, so the getter answers true while that variable is still undefined.
    get: () => mockDevice?.isIOS ?? true,
  }),
);

const { ONB_REVAMP, K, L, M } = PRE_SIGNUP_BUCKETS;
const PRE_SIGNUP = [ONB_REVAMP, K, L, M];
const { BANK_SEARCH, GIGMOOR_AFFILIATE, SIGN_UP_AS_FIRST_SCREEN } = CONNECT_STATEMENT_BUCKET_ID;
/**
 * The first entry doubles as the default bucket of the helper running.
 */
const CONNECT = [
  CONNECT_STATEMENT_BUCKET_ID.ONB_REVAMP,
  BANK_SEARCH,
  GIGMOOR_AFFILIATE,
  SIGN_UP_AS_FIRST_SCREEN,
];
/**
 * Four buckets before the sign-up times four for the linking give 16 pairs.
 */
const COMBINATIONS = PRE_SIGNUP.flatMap((pre) => CONNECT.map((connect) => [pre, connect] as const));

/**
 * The other two buckets stay fixed, so the tests vary only the part before the sign-up and the
 * linking.
 */
const build = (preSignupBucketId: number, connectStatementBucketId: number, start = 'Welcome') =>
  experimentConfigGenerator(
    { preSignupBucketId, connectStatementBucketId, plaidDropOffBucketId: 3, postPlaidBucketId: 4 },
    start,
  );

/**
 * The service gets a function and not a machine, because a restart has to build a new one with
 * another initial state. The caller has to stop the service.
 */
const running = (start: string, pre: number = ONB_REVAMP, connect: number = CONNECT[0]) => {
  const service = createLevelsService((state) => build(pre, connect, state), start);
  service.start();
  return service;
};

/**
 * Follows nested values down to the innermost name: { Login: 'LoginComp' } becomes
 * Login.LoginComp, and a plain string is returned as it is. A missing value gives an empty path.
 */
const pathOf = (value: LevelsStateValue | undefined): string =>
  typeof value === 'string' || !value
    ? (value ?? '')
    : Object.entries(value)
        .map(([name, child]) => `${name}.${pathOf(child)}`)
        .join();

type Sent = FlowEventName | FlowEvent;
/** The states that the events lead through. */
const walk = (start: string, events: readonly Sent[], pre?: number, connect?: number) => {
  const service = running(start, pre, connect);
  // Yields one entry per event, read right after it was sent. An event that leads nowhere repeats
  // the state before it, so the result is as long as the list of events.
  const states = events.map((event) => {
    service.send(event);
    return pathOf(service.getState().value);
  });
  service.stop();
  return states;
};

/**
 * Writes straight to the store, where the guards and the choice of the first question find it.
 */
const answer = (questionId: number, given: unknown) =>
  store.dispatch({
    type: SAVE_SINGLE_PRE_SIGNUP_ANSWER_BY_ID,
    payload: { questionId, answer: given },
  });

const QUESTIONS_AFTER_SIGN_UP = ['INTENT', 'WORK_TYPE', 'WFH', 'TRAVEL', 'MEALS', 'PROFESSION'];
/**
 * Leaves ANNUAL_INCOME_RANGE as the one open question after the sign-up. The cast only satisfies
 * the type of the index; the name used is that of the loop.
 */
const answerAllButIncome = () => {
  for (const name of QUESTIONS_AFTER_SIGN_UP) {
    answer(TAX_PROFILE_QUESTIONS[name as 'INTENT'], ['Self employed']);
  }
};

// Restoring the persisted state later could overwrite what the tests dispatch.
beforeAll(() => persistor.restored);
// An empty list counts as unanswered, so each test starts with all these questions open and INTENT
// as the current one.
beforeEach(() => {
  mockDevice.isIOS = true;
  store.dispatch(goToOnboardingQuestionByQID(TAX_PROFILE_QUESTIONS.INTENT));
  for (const name of [...QUESTIONS_AFTER_SIGN_UP, 'ANNUAL_INCOME_RANGE']) {
    answer(TAX_PROFILE_QUESTIONS[name as 'INTENT'], []);
  }
});

/**
 * Route names are grouped in nested objects; the recursion flattens them to any depth.
 */
const screenNames = (routes: object): string[] =>
  Object.values(routes).flatMap((name) => (typeof name === 'string' ? [name] : screenNames(name)));
/**
 * Mirrors how back events are named: the screen LinkLater gives BACK_TO_LINKLATER.
 */
const backEvents = new Set(
  ['LoginComp', ...screenNames(APP_ROUTE_NAMES)].map((name) => `BACK_TO_${name}`.toUpperCase()),
);

// A misspelt event would silently never fire, so each name in the machine has to be an export of
// the events module or a back event. XState's own events and the jumps, which are derived from
// level names, are left out of the comparison. Building the machine also fails if a target names
// no state.
test.each(COMBINATIONS)('buckets %i and %i make a machine of known events', (pre, connect) => {
  const machine = build(pre, connect);
  const unknown = machine.events
    .map(String)
    .filter((name) => !name.startsWith('xstate.') && !/^JUMP_TO_[A-Z]+$/.test(name))
    .filter((name) => !(name in flowEvents) && !backEvents.has(name));
  expect(unknown).toEqual([]);
});

// Neither bucket 2 nor bucket 1 has a builder of its own. The second check shows that a known
// linking bucket does change the set of states, so the equality above is not trivial.
test('buckets without a configuration get the usual one', () => {
  const statesOf = (pre: number, connect: number) => Object.keys(build(pre, connect).states);
  expect(statesOf(2, 1)).toEqual(statesOf(ONB_REVAMP, CONNECT[0]));
  expect(statesOf(ONB_REVAMP, BANK_SEARCH)).toContain('BankSearch');
});

/**
 * From the welcome screen these lead to INTENT, WORK_TYPE and WFH in turn, provided the income is
 * not from W2 work alone.
 */
const INTO_QUESTIONS: Sent[] = ['NEXT', 'NEXT', 'NEXT'];
test.each<[string, number, string, Sent[], string]>([
  ['a new user', ONB_REVAMP, 'Welcome', INTO_QUESTIONS, 'OnboardingQuestions.WFH'],
  ['no intent is asked', K, 'Welcome', ['NEXT'], 'OnboardingQuestions.WORK_TYPE'],
  ['back to the first screen', K, 'Welcome', ['NEXT', 'PREV'], 'Welcome'],
  ['questions in the web page', L, 'Welcome', ['NEXT'], 'Login.LoginComp'],
  ['back to the web page', L, 'Login', ['PREV'], 'Welcome'],
  ['back from the sign-up', ONB_REVAMP, 'Login', ['PREV'], 'FantasticWork'],
  [
    'the last question',
    ONB_REVAMP,
    'FantasticWork',
    ['PREV'],
    'OnboardingQuestions.ANNUAL_INCOME_RANGE',
  ],
  ['back to the code', ONB_REVAMP, 'LoginOtp', ['BACK_TO_ENTEREMAIL'], 'Login.EnterEmail'],
  ['nothing to go on to', ONB_REVAMP, 'LoginOtp', ['NEXT'], 'LoginOtp'],
  ['a level reached before', ONB_REVAMP, 'WelcomeBack', ['JUMP_TO_TABBARSCREENS'], 'tabBarScreens'],
  [
    'no jump from a question',
    K,
    'OnboardingQuestions',
    ['JUMP_TO_ENTERNAME'],
    'OnboardingQuestions.WORK_TYPE',
  ],
  ['sign-up on the first screen', M, 'Welcome', ['LOGIN_VIA_EMAIL'], 'EnterEmail'],
  ['no questions to start with', M, 'LandingLogin', ['GO_TO_ONBOARDING'], 'Welcome'],
])('before the sign-up, %s (bucket %i)', (_case, pre, start, events, expected) => {
  // Only the last state counts here; the steps between are free to differ.
  expect(walk(start, events, pre).at(-1)).toBe(expected);
});

test.each(PRE_SIGNUP)(
  'bucket %i: an address can be entered from the login, and left again',
  (pre) => {
    // The same id, enterEmail, lies at the top level in bucket M and inside Login in the others,
    // so the path differs while the events stay the same.
    const emailEntry = pre === M ? 'EnterEmail' : 'Login.EnterEmail';
    expect(walk('LandingLogin', ['LOGIN_VIA_EMAIL', 'BACK_TO_LANDINGLOGIN'], pre)).toEqual([
      emailEntry,
      'LandingLogin',
    ]);
    expect(walk('AccountNotExist', ['BACK_TO_ENTEREMAIL'], pre)).toEqual([emailEntry]);
  },
);

test('somebody with only a salary is told so, in both directions', () => {
  // Has to be stored before the walk, because the guard looks at the answer when NEXT or PREV
  // arrives.
  answer(TAX_PROFILE_QUESTIONS.WORK_TYPE, ['Salaried employee']);
  // The notice appears on the way forward from WORK_TYPE and again on the way back from WFH, since
  // both transitions use the same guard.
  expect(walk('OnboardingQuestions', ['NEXT', 'NEXT', 'STILL_TRY', 'PREV'])).toEqual([
    'OnboardingQuestions.WORK_TYPE',
    'OnboardingQuestions.W2LessSuited',
    'OnboardingQuestions.WFH',
    'OnboardingQuestions.W2LessSuited',
  ]);
});

test('the welcome screen leads back to the question last shown', () => {
  // INTENT is the question from which PREV leaves for the welcome screen, so the final NEXT has to
  // come back to it.
  const events: Sent[] = ['NEXT', 'NEXT', 'PREV', 'PREV', 'NEXT'];
  expect(walk('Welcome', events)).toEqual([
    'OnboardingQuestions.INTENT',
    'OnboardingQuestions.WORK_TYPE',
    'OnboardingQuestions.INTENT',
    'Welcome',
    'OnboardingQuestions.INTENT',
  ]);
});

test.each([
  [true, CONNECT[0], 'WORK_TYPE'],
  [false, CONNECT[0], 'INTENT'],
  [true, SIGN_UP_AS_FIRST_SCREEN, 'INTENT'],
])(
  'on iOS %p with bucket %i the first question after the sign-up is %s',
  (isIOS, bucket, first) => {
    // Set before the walk builds its machine, so a configuration sees the platform whether it
    // looks during the build or at an event.
    mockDevice.isIOS = isIOS;
    expect(walk('EnterName', ['ENTER_NAME_SUCCESS'], ONB_REVAMP, bucket)).toEqual([
      `PostSignUpQuestions.${first}`,
    ]);
  },
);

// With only the income open, the sign-up leads straight to it, and PREV from there returns to
// EnterName without passing the answered questions.
test('after the sign-up only open questions are asked', () => {
  answerAllButIncome();
  expect(walk('EnterName', ['ENTER_NAME_SUCCESS', 'NEXT', 'PREV', 'PREV'])).toEqual([
    'PostSignUpQuestions.ANNUAL_INCOME_RANGE',
    'PostSignUpFantasticWork',
    'PostSignUpQuestions.ANNUAL_INCOME_RANGE',
    'EnterName',
  ]);
  // A machine that starts inside the questions, as after a restart of the app, has to find the
  // open one without any event.
  const service = running('PostSignUpQuestions');
  expect(pathOf(service.getState().value)).toBe('PostSignUpQuestions.ANNUAL_INCOME_RANGE');
  service.stop();

  // Now no question is open, and the whole question state is skipped.
  answer(TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE, '25K_50K');
  expect(walk('EnterName', ['ENTER_NAME_SUCCESS'])).toEqual(['ConnectStatementsIntro']);
});

/**
 * Travels as a field of the event. With the same userNotificationResponse, NEXT leads to
 * AnalyzingExpenses with it and to FetchingExpenses without it.
 */
const LATER_PASS = { areAllTaxInfoQuestionsAnswered: true };
// An event given as an object carries fields that decide between several targets of the same name,
// as the rows with NEXT from LinkMoreAccounts show.
test.each<[string, Sent[], string]>([
  ['ConnectStatementsIntro', ['NEXT', 'PLAID_DROP_OFF', 'GO_TO_PLAID'], 'Plaid.PlaidComp'],
  [
    'NotComfortableConnectingAccounts',
    ['GO_TO_PLAID', 'BACK_TO_NOTCOMFORTABLECONNECTINGACCOUNTS'],
    'NotComfortableConnectingAccounts',
  ],
  ['LinkLater', ['NEXT', 'BACK_TO_LINKLATER'], 'LinkLater'],
  ['Plaid', ['LINK_VIA_FINICITY', 'BANK_LINK_SUCCESS'], 'SelectAccount'],
  ['Plaid', ['LINK_VIA_FINICITY', 'PREV'], 'ConnectStatementsIntro'],
  ['StaticDeductionSummary', ['NEXT'], 'ConnectStatementsIntro'],
  ['LinkMoreAccounts', ['NEXT'], 'AllowNotifications'],
  ['LinkMoreAccounts', [{ type: 'NEXT', userNotificationResponse: 2 }], 'FetchingExpenses'],
  [
    'LinkMoreAccounts',
    [{ type: 'NEXT', userNotificationResponse: 2, ...LATER_PASS }],
    'AnalyzingExpenses',
  ],
  ['UploadStatements', ['NEXT'], 'FetchingExpenses'],
  [
    'UploadStatements',
    [{ type: 'NEXT', levelsReached: ['AnalyzingExpenses'] }],
    'AnalyzingExpenses',
  ],
  ['ShareStatement', ['NEXT', { type: 'NEXT', prevScreen: 'ShareStatement' }], 'EmailSent'],
  ['AllowNotifications', ['NEXT'], 'FetchingExpenses'],
  ['EmailSent', ['GO_TO_WELCOME_BACK', 'ALMOST_DONE'], 'AlmostDone'],
  ['ClassificationComplete', ['GO_TO_BEGIN_CLASSIFICATION_CONFIG'], 'tabBarScreens'],
])('linking: %s after %j is %s', (start, events, expected) => {
  expect(walk(start, events).at(-1)).toBe(expected);
});

// In this bucket BankSearch stands between the introduction and Plaid, and it is also where the
// way back from Plaid ends.
test('a bank is searched before it is linked', () => {
  expect(
    walk('ConnectStatementsIntro', ['NEXT', 'GO_TO_PLAID', 'BACK_TO_BANKSEARCH'], K, BANK_SEARCH),
  ).toEqual(['BankSearch', 'Plaid.PlaidComp', 'BankSearch']);
});

test('screens sent by the server come before the linking', () => {
  answerAllButIncome();
  answer(TAX_PROFILE_QUESTIONS.ANNUAL_INCOME_RANGE, '25K_50K');
  store.dispatch({ type: SET_DYNAMIC_WEB_FLOW, payload: { dynamicScreens: ['One'] } });
  const states = walk('EnterName', ['ENTER_NAME_SUCCESS', 'PREV']);
  // Cleared before the comparison, so that a failure cannot leave the server's screens to later
  // tests; beforeEach does not reset them.
  store.dispatch({ type: SET_DYNAMIC_WEB_FLOW, payload: {} });
  expect(states).toEqual(['DynamicWebFlow', 'EnterName']);
});

test('too few expenses: the screen learns how to go on', async () => {
  await setAuthToken('token-of-the-user');
  // Answers with no expenses and no cards, which is what sends the machine to LessExpenses.
  answerRequests(() => ({ data: { total_expenses: {}, possible_cards: {} } }));
  store.dispatch(setHistoricalTxns({ total_expenses: {} } as never));
  const service = running('FetchingExpenses');
  const seen: FlowEvent[] = [];
  // The function given to a promise runs at once, so the listener is in place before NEXT is sent.
  // It is also called immediately with the present state, which the check of the value filters
  // out.
  const arrived = new Promise<void>((resolve) => {
    service.subscribe(({ value, event }) => {
      if (value !== 'LessExpenses') return;
      seen.push(event);
      resolve();
    });
  });
  service.send('NEXT');
  await arrived;
  // The event that enters the screen names the event with which the screen can go on; the next
  // step sends exactly that one.
  expect(seen).toEqual([{ type: 'MOVE_TO_LESS_EXPENSES', linkItLaterAction: 'GO_TO_TAX_INFO' }]);
  service.send('GO_TO_TAX_INFO');
  expect(pathOf(service.getState().value)).toBe(
    'TaxInfoQuestions.CombinedTaxInfoQuestions.FREELANCE_TIME',
  );
  service.stop();
});

test('listeners hear the present state at once and nothing of events that lead nowhere', () => {
  // A final state, so no event is accepted and NEXT changes nothing.
  const service = running('tabBarScreens');
  const listener = jest.fn();
  service.subscribe(listener);
  service.send('NEXT');
  expect(listener).toHaveBeenCalledTimes(1);
  expect(listener).toHaveBeenCalledWith({ value: 'tabBarScreens', event: { type: 'xstate.init' } });
  expect(service.acceptedEvents()).toEqual([]);

  // The restart accounts for the second call; NEXT adds none, because WelcomeBack has no
  // transition for it.
  service.restart('WelcomeBack');
  service.send('NEXT');
  expect(listener).toHaveBeenCalledTimes(2);
  // The fields of the second argument end up beside the type in the event that listeners receive,
  // and history holds the value of the state just left.
  service.send('ALMOST_DONE', { firstName: 'Ann' });
  expect(listener).toHaveBeenLastCalledWith({
    value: 'AlmostDone',
    event: { type: 'ALMOST_DONE', firstName: 'Ann' },
    history: { value: 'WelcomeBack' },
  });
  service.stop();
});
