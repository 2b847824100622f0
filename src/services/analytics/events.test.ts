/*
 * Checks which analytics service receives what, under which name and in which order, for different
 * builds and users. Each test calls `load` to get fresh modules for an environment and a user,
 * triggers events or sinks, and then reads the calls that the platform recorder has kept. Nothing
 * carries over between tests, because every `load` starts with its own recorder and store.
 */
import type { Environment } from '@/constants/environment';
import type { RecordedCall } from '@/platform/recorder';

type UserState = { email?: string; isOnboardingComplete?: boolean };

const YEAR = 2025;

/** The clients of a build are chosen when its modules load, so every build loads its own. */
const load = (
  environment: Environment,
  { email, isOnboardingComplete = false }: UserState = {},
) => {
  // Everything required below is a new instance, and all of it shares the same recorder, which is
  // why the modules are required here and not imported at the top.
  jest.resetModules();
  const { environmentConfig } = require('@/constants/buildConfig');
  // Must be set before the events and sinks are required, since they choose their clients while
  // loading.
  environmentConfig.environment = environment;
  // Holds just the state these tests need. Expenses of a year are a list while deposits are keyed
  // by id, matching the two ways the events look them up.
  const state = {
    profile: { email: email ?? 'ada@example.com' },
    appVersion: 'v7',
    appYear: YEAR,
    levelsReached: { isOnboardingComplete },
    transactionsData: {
      allYearsExpenses: { [YEAR]: [{ id: 4, merchant_name: 'Deli', current_amount: 12 }] },
      allYearsDeposits: { [YEAR]: { 8: { id: 8, merchant_name: 'Client', current_amount: 90 } } },
    },
  };
  require('@/store/storeRef').bindStore({ getState: () => state, dispatch: jest.fn() });
  const { recordedCalls } = require('@/platform/recorder');
  const events: typeof import('./events') = require('./events');
  const sinks: typeof import('./sinks') = require('./sinks');
  const calls = (): RecordedCall[] => recordedCalls();
  return {
    events,
    sinks,
    calls,
    /** "service operation name" of each call, in order. */
    order: () =>
      calls().map(({ service, operation, args: [first] }) =>
        [service, operation, typeof first === 'string' ? first : ''].join(' ').trim(),
      ),
    sentTo: (service: string) => calls().filter((call) => call.service === service),
  };
};

/**
 * Switches on every service, including those that stay out unless the caller asks for them.
 */
const ALL_ON = { firebase: true, webengage: true, mixpanel: true, uxcam: true, amplitude: true };
const standard = { appVersion: expect.any(String), codePushVersion: 'v7', selectedYear: YEAR };

test('an event reaches the services in a fixed order, each under its own name', () => {
  const { events, order, sentTo } = load('Staging');
  // The extras try two things: `appVersion` must lose against the standard value, and two
  // differently named error texts must be merged for amplitude.
  events.logClickEvent({
    short_desc: 'LandingScreenLogin',
    text: 'Login',
    type: 'SECONDARY',
    extraParams: { appVersion: 'mine', private_note: 'x', errorMessage: 'a', error_text: 'b' },
    platformsInfo: ALL_ON,
  });
  // The recording and webengage get the short description as the name, the others the category
  // "click". Mixpanel is set up only when its first event arrives.
  expect(order()).toEqual([
    'uxcam logEvent LandingScreenLogin',
    'webengage track LandingScreenLogin',
    'amplitude track click',
    'firebaseAnalytics logEvent click',
    'mixpanel init',
    'mixpanel track click',
    'crashReporting addBreadcrumb',
  ]);
  const own = { short_desc: 'LandingScreenLogin', text: 'Login', type: 'SECONDARY' };
  expect(sentTo('firebaseAnalytics')[0]?.args[1]).toEqual({
    ...own,
    ...standard,
    private_note: 'x',
    errorMessage: 'a',
    error_text: 'b',
  });
  // Amplitude gets no `private_note`, and of the two error texts 'b' is the one that stays, as
  // `error_message`.
  expect(sentTo('amplitude')[0]?.args[1]).toEqual({ ...own, ...standard, error_message: 'b' });
});

// The limit is 39 characters after the suffix: 36 plus the 4 of "_exs" make 40, so that name is
// replaced.
test.each([
  ['a'.repeat(39), false, 'a'.repeat(39)],
  ['a'.repeat(40), false, 'ImproperEventName'],
  ['a'.repeat(36), true, 'ImproperEventName'],
  ['tapped', true, 'tapped_exs'],
  ['two words', false, 'ImproperEventName'],
  ['', false, 'ImproperEventName'],
])('the name "%s" with a suffix %s is sent as %s', (name, withSuffix, sentAs) => {
  // Onboarding is complete in every row, so the suffix flag alone decides.
  const { events, sentTo } = load('Dev', { isOnboardingComplete: true });
  events.logGenericEvent(name, {}, {}, withSuffix);
  const [sent, params] = sentTo('firebaseAnalytics')[0]?.args ?? [];
  expect(sent).toBe(sentAs);
  const actual = withSuffix ? `${name}_exs` : name;
  expect((params as Record<string, unknown>).actualEventName).toBe(
    sentAs === 'ImproperEventName' ? actual : undefined,
  );
  // The trail keeps the name as it was meant, even when the services get the replacement.
  expect(sentTo('crashReporting')[0]?.args[0]).toMatchObject({ message: actual });
});

test('staff leave no events in production, only the trail of a one-time code', () => {
  const { events, sinks, order } = load('Prod', { email: 'eve@velmor.app' });
  events.trackScreenOpen('Home');
  events.logInfoEvent({ short_desc: 'AppMount' });
  events.logLoginEvent({ method: 'OTP', email: 'eve@velmor.app' });
  events.logHighPriorityEvent({ firebaseEventName: 'a', appsflyerEventName: 'b' });
  events.logOtpStatusEvent({ module: 'login', method: 'OTP', status: 'success', status_code: 200 });
  // Five events are triggered, but just the one-time code leaves a breadcrumb, because it is added
  // outside the staff check.
  expect(order()).toEqual(['crashReporting addBreadcrumb']);
  // Called directly on the sink, this passes no staff check and makes two calls for one event.
  sinks.logEventToFb({ eventName: 'c', eventValues: {} });
  expect(order().slice(1)).toEqual(['facebook logEvent c', 'facebook logAggregatedEvent c']);
});

test.each<[Environment, number]>([
  ['Prod', 1],
  ['Staging', 0],
])(
  'in %s the attribution service gets %d events, as the caller gave them',
  (environment, count) => {
    const { events, sentTo } = load(environment);
    // Nested on purpose: the attribution service must get the params unflattened and without the
    // standard ones.
    const extraParams = { nested: { kept: true } };
    events.logHighPriorityEvent({ firebaseEventName: 'a', appsflyerEventName: 'b', extraParams });
    expect(sentTo('appsflyer').map(({ args }) => args)).toEqual(
      Array(count).fill(['b', extraParams]),
    );
    // Without `firebaseExplicit` the name travels as the short description of an "info" event.
    expect(sentTo('firebaseAnalytics')[0]?.args).toEqual([
      'info',
      expect.objectContaining({ short_desc: 'a' }),
    ]);
  },
);

test('a screen view names the screen in the way of each service', () => {
  const { events, calls } = load('Staging');
  events.trackScreenOpen('velmor.TaxReport.Request');
  const names = { screen_class: 'velmor.TaxReport.Request' };
  // With default switches, neither the recording nor mixpanel gets the view. Amplitude gets the
  // short name as `screen` instead of `screen_name`.
  expect(calls().map(({ args }) => args)).toEqual([
    [{ ...names, screen_name: 'Request' }],
    ['velmor.TaxReport.RequestSW', undefined],
    ['screen_view', { ...names, screen: 'Request' }],
    [expect.objectContaining({ message: 'velmor.TaxReport.Request' })],
  ]);
});

test('an action on a transaction carries what the store knows of it', () => {
  const { events, sentTo } = load('Dev');
  // Only the first id describes the event, while the count covers both. The boolean arrives as
  // text.
  events.logExpenseActionEvent({ action: 'Accept', expenseIds: [4, 5], fromPossibleCards: false });
  // An id the store does not know still sends the event, with a placeholder text for each missing
  // value.
  events.logExpenseActionEvent({ action: 'Accept', expenseIds: [99] });
  events.logDepositActionEvent({ action: 'Accept', depositIds: [8] });
  const absent = 'value is null or undefined. Please correct this';
  expect(sentTo('firebaseAnalytics').map(({ args }) => args[1])).toEqual([
    expect.objectContaining({
      merchant_name: 'Deli',
      expense_amount: 12,
      number_of_expenses: 2,
      fromPossibleCards: 'false',
    }),
    expect.objectContaining({ merchant_name: absent, txn_id: absent, number_of_expenses: 1 }),
    expect.objectContaining({ merchant_name: 'Client', income_amount: 90, number_of_deposits: 1 }),
  ]);
  // That one call is the deposit event; expense events leave webengage out unless asked.
  expect(sentTo('webengage')).toHaveLength(1);
});

test('a user is made known to every service, in order', () => {
  const { sinks, order, sentTo } = load('Staging');
  // The id is given as a number and must arrive at webengage as text; the missing last name
  // arrives as an empty text.
  sinks.setUserPropsForAnalytics({ userIdStr: 5, userEmail: 'eve@velmor.app', firstName: 'Eve' });
  // A Set keeps the order of first appearance, so this compares when each service was first
  // called, however many calls it got.
  expect([...new Set(order().map((call) => call.split(' ')[0]))]).toEqual([
    'crashlytics',
    'firebaseAnalytics',
    'webengage',
    'amplitude',
    'crashReporting',
    'mixpanel',
    'uxcam',
  ]);
  expect(sentTo('webengage').map(({ operation, args }) => [operation, ...args])).toEqual([
    ['login', '5'],
    ['setEmail', 'eve@velmor.app'],
    ['setFirstName', 'Eve'],
    ['setLastName', ''],
    ['setAttribute', 'isInternalUser', 'true'],
  ]);
});

test('a development build has no product analytics and no user in crash reports', () => {
  const { sinks, sentTo } = load('Dev');
  sinks.setUserPropsForAnalytics({ userIdStr: 5 });
  sinks.amplitudeLogEvent('click');
  expect(sinks.amplitudeClient).toBeUndefined();
  expect([...sentTo('amplitude'), ...sentTo('crashReporting')]).toEqual([]);
});

test('an exception is reported without the request that failed', () => {
  const { sinks, calls } = load('Dev');
  // Shaped like a failed HTTP request: the header must stay out of the report, while the response
  // body may go in.
  const error = Object.assign(new Error('refused'), {
    config: { headers: { authorization: 'secret' } },
    response: { data: { detail: 'no' } },
  });
  sinks.captureSentryException(error, 'ProfileFailed', { step: 2, errorObj: 'mine' });
  // The caller's `errorObj` gives way to the response body as text.
  expect(calls()[0]?.args[1]).toEqual({
    tags: { errorName: 'ProfileFailed' },
    level: 'error',
    extras: { step: 2, errorObj: '{"detail":"no"}' },
  });
  // Covers the error object too, since its added properties would show up in the JSON.
  expect(JSON.stringify(calls())).not.toContain('secret');
});

test('the recording pauses only while it runs, and names its session to crash reports', async () => {
  const { sinks, order, sentTo } = load('Dev');
  // Before the recording has started, a pause must not reach the service.
  sinks.UXCamPauseRecording();
  expect(order()).toEqual([]);
  const listener = sinks.uxCamInit();
  sinks.UXCamPauseRecording();
  expect(order()).toEqual([
    'uxcam optIntoSchematicRecordings',
    'uxcam startWithConfiguration',
    'uxcam logEvent App recording is started',
    'uxcam pauseScreenRecording',
  ]);
  // The session address arrives through a promise, so pending callbacks get a turn before the
  // check.
  await Promise.resolve();
  expect(sentTo('crashReporting')[0]?.args[0]).toBe('session_url');
  listener.remove();
});
