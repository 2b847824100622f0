/*
 * Checks what reaches the phone's native services and when, with the Sentry and Firebase packages
 * replaced by mocks. Both write into one list, so the order of calls can be compared across them.
 * Each test loads the module afresh, starts it, and then plays the person's answer to the tracking
 * question, which decides when the services begin to hear anything.
 */
import type * as reporting from '.';

/**
 * Jest lifts the mock calls above these declarations and lets their factories use outer variables
 * when the names begin with "mock".
 */
const mockTold: [operation: string, ...args: unknown[]][] = [];
const mockPhone = { answer: 'undetermined' };

jest.mock('../nativePart', () => ({ hasNativePart: () => true }));
jest.mock('expo-tracking-transparency', () =>
  require('../trackingPermission/kitForTests').askOwnerOf(mockPhone),
);
jest.mock('@sentry/react-native', () =>
  Object.fromEntries(
    [
      'init',
      'addBreadcrumb',
      'breadcrumbsIntegration',
      'captureException',
      'captureMessage',
      'setTag',
    ].map((operation) => [
      operation,
      (...args: unknown[]) => {
        // Nothing is returned, so the code under test cannot rely on a result from these
        // operations.
        mockTold.push([operation, ...args]);
      },
    ]),
  ),
);
jest.mock('@react-native-firebase/perf', () => {
  // The service object is ignored; the kind becomes a prefix, which tells a trace's stop from that
  // of a request.
  const measure = (kind: string) => (_service: object, name: string) => ({
    start: () => mockTold.push([`${kind}.start`, name]),
    putMetric: (...args: unknown[]) => mockTold.push([`${kind}.putMetric`, ...args]),
    putAttribute: (...args: unknown[]) => mockTold.push([`${kind}.putAttribute`, ...args]),
    setHttpResponseCode: (code: number) => mockTold.push([`${kind}.code`, code]),
    stop: () => mockTold.push([`${kind}.stop`]),
  });
  return { getPerformance: () => ({}), httpMetric: measure('http'), trace: measure('trace') };
});

const start = (dsn: string) => {
  // The reporter and the answer live in module state. Dropping the loaded modules keeps one test's
  // state out of the next, and so the module is required after this line.
  jest.resetModules();
  const crashReporting = require('.') as typeof reporting;
  crashReporting.startCrashReporting({ dsn, environment: 'Prod', maxBreadcrumbs: 600 });
  return crashReporting;
};
const operations = () => mockTold.map(([operation]) => operation);
/**
 * Call it after start: only then does the require yield the same permission module on which the
 * reporting code waits.
 */
const answer = (status: string) => {
  mockPhone.answer = status;
  return (
    require('../trackingPermission') as typeof import('../trackingPermission')
  ).requestTrackingPermission();
};

beforeEach(() => {
  mockTold.length = 0;
  mockPhone.answer = 'undetermined';
});

test('what is reported before the answer follows the start of the service', async () => {
  const { addBreadcrumb, captureMessage, setCrashTag } = start('https://key@sentry.test/1');
  addBreadcrumb({ message: 'AppMount' });
  captureMessage('Early');
  // A question left open is no answer, so the reports stay in the waiting list.
  await answer('undetermined');
  expect(mockTold).toEqual([]);

  await answer('denied');
  setCrashTag('user_pseudo_id', 'a1');
  // The integration stands before init because it is made while init's argument is built. The two
  // early reports are replayed next, and the tag goes straight to the service.
  expect(operations()).toEqual([
    'breadcrumbsIntegration',
    'init',
    'addBreadcrumb',
    'captureMessage',
    'setTag',
  ]);
  // Entry 1 is the init call, and its element 1 holds the settings.
  expect(mockTold[1][1]).toMatchObject({
    dsn: 'https://key@sentry.test/1',
    environment: 'Prod',
    maxBreadcrumbs: 600,
    sendDefaultPii: false,
    enableNetworkBreadcrumbs: false,
  });
});

test('without an account the service is never started', async () => {
  const { captureMessage } = start('');
  await answer('granted');
  captureMessage('Nobody hears');
  expect(mockTold).toEqual([]);
});

test('stretches of time and calls are measured once the person has answered', async () => {
  const { startTrace } = start('');
  const { startHttpMetric } = require('../httpMetrics') as typeof import('../httpMetrics');
  // Until the answer a local trace is handed out, so the mock hears nothing of it.
  (await startTrace('SplashScreen')).stop();
  expect(mockTold).toEqual([]);

  await answer('granted');
  const trace = await startTrace('SplashScreen');
  trace.putMetric('actualStartupTime', 900);
  trace.stop();
  const metric = startHttpMetric('/users/?email=maria@mail.test', 'GET');
  metric.setHttpResponseCode(400);
  // After hiding, "Unknown: [hidden] " takes 18 characters. The 82 dots expected below bring the
  // value to 100, so 18 of the 100 dots are cut off.
  metric.putAttribute('error', `Unknown: maria@mail.test ${'.'.repeat(100)}`);
  metric.stop();
  expect(mockTold).toEqual([
    ['trace.start', 'SplashScreen'],
    ['trace.putMetric', 'actualStartupTime', 900],
    ['trace.stop'],
    ['http.start', 'http://localhost:4180/api/users/'],
    ['http.code', 400],
    ['http.putAttribute', 'error', expect.stringMatching(/^Unknown: \[hidden\] \.{82}$/)],
    ['http.stop'],
  ]);
});
