/*
 * Starts the browser's crash reporting with `fetch` replaced, and reads the envelopes that would
 * have left the page. The service starts once for all tests, so the user, the breadcrumbs and the
 * `sent` list carry over from one test to the next; each test therefore finds its envelope by a
 * text of its own.
 */
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { Scope } from './scope';
import { startService } from './service.web';
import type { Reporter } from './types';

/** What leaves the browser, as the service's own package writes it. */
const sent: string[] = [];
const realFetch = globalThis.fetch;

/**
 * Sending happens in the background, so this looks up to 50 times, 10 ms apart, and then fails
 * with everything that was sent.
 */
const waitFor = async (part: string) => {
  for (let turn = 0; turn < 50; turn += 1) {
    const found = sent.find((envelope) => envelope.includes(part));
    if (found) return found;
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  throw new Error(`Nothing sent with ${part}:\n${sent.join('\n')}`);
};

/** Envelopes hold a line for the sender, one for the kind and one for the content. */
const contentOf = (envelope: string) => JSON.parse(envelope.split('\n')[2]);

let reporter: Reporter;

beforeAll(async () => {
  // Replaced before the service starts, in case its sender keeps hold of the `fetch` it finds
  // then.
  globalThis.fetch = async (_address, init) => {
    sent.push(String(init?.body));
    return new Response('{}');
  };
  reporter = await new Promise<Reporter>((resolve) =>
    startService(
      {
        dsn: 'https://key@sentry.velmor.test/1',
        environment: 'Staging',
        // A rate of 1 keeps every `Imp-Login`, and 0 drops all other names, which leaves no chance
        // in the test of transactions.
        tracesSampler: ({ name }) => (name === 'Imp-Login' ? 1 : 0),
        beforeBreadcrumb: (crumb) => (crumb.category === 'noise' ? null : crumb),
        // Copies the address of the failed call, with the email in its query, into the fingerprint
        // and a tag. The report must come out without that query, so what this hook adds needs
        // cleaning as well.
        beforeSend: (event, { originalException }) => ({
          ...event,
          fingerprint: [String((originalException as AxiosError).config?.url)],
          tags: {
            ...event.tags,
            kind: event.exception?.values[0].type ?? '',
            transaction: String((originalException as AxiosError).config?.url),
          },
        }),
      },
      resolve,
    ),
  );
});

afterAll(() => {
  globalThis.fetch = realFetch;
});

test('a failed call is reported without anything that belongs to the person', async () => {
  const headers = { authorization: 'session-token' };
  const config = {
    url: 'https://api.velmor.test/users/?email=maria@mail.test',
    headers,
    data: '{"first_name":"Maria"}',
  } as unknown as InternalAxiosRequestConfig;
  const error = new AxiosError('Status 500 for maria@mail.test', 'ERR', config);
  // A cause is an error with a text of its own, which could carry private words into the report
  // beside the main message.
  error.cause = new TypeError('maria@mail.test owes $300');
  reporter.setUser({ id: '7' });
  reporter.addBreadcrumb({ category: 'noise', message: 'noise' });
  reporter.addBreadcrumb({
    category: 'firebase logEvent',
    message: 'click',
    data: { short_desc: 'SaveExpense', text: 'Pay Maria', expense_amount: 30 },
  });
  reporter.addBreadcrumb({ category: 'firebase logPossibleCompleteEvent', message: 30 });
  const scope = new Scope();
  scope.setTag('errorName', 'SaveFailed');
  scope.setLevel('error');
  // `errorObj` is JSON inside a text. Its `last_name` has to be hidden while `detail` stays
  // readable, and the plain `expense_id` passes unchanged.
  scope.setExtras({
    errorObj: JSON.stringify({ detail: 'No', last_name: 'Maria' }),
    expense_id: 5,
  });
  reporter.captureException(error, scope);

  const envelope = await waitFor('SaveFailed');
  // This line proves the absence of private text: `toMatchObject` below compares just the fields
  // it names and would overlook extra ones.
  expect(envelope).not.toMatch(/maria|session-token|noise|\$300/i);
  expect(contentOf(envelope)).toMatchObject({
    environment: 'Staging',
    level: 'error',
    user: { id: '7' },
    breadcrumbs: [
      {
        message: 'click',
        data: { short_desc: 'SaveExpense', text: '[hidden]', expense_amount: '[hidden]' },
      },
      { category: 'firebase logPossibleCompleteEvent' },
    ],
    tags: {
      errorName: 'SaveFailed',
      kind: 'AxiosError',
      transaction: 'https://api.velmor.test/users/',
    },
    fingerprint: ['https://api.velmor.test/users/'],
    extra: { errorObj: '{"detail":"No","last_name":"[hidden]"}', expense_id: 5 },
  });
});

test('an answer thrown in place of an error leaves its content behind', async () => {
  // A plain object, not an `Error`: its message has to arrive, but not the answer it carries.
  reporter.captureException({ message: 'Refused', response: { data: { token: 'session-token' } } });
  expect(await waitFor('Refused')).not.toContain('session-token');
});

test('a transaction is sent by its last name, with what happened in it', async () => {
  // Given in milliseconds, sent in seconds: 1,800,000,000,000 becomes 1,800,000,000, and the span
  // that ends 500 ms later ends at 1,800,000,000.5.
  const [startedAt, endedAt] = [1_800_000_000_000, 1_800_000_002_000];
  const own = { startedAt, endedAt, spans: [] };
  reporter.finishTransaction({ ...own, name: 'HomeScreenLoad' });
  reporter.finishTransaction({
    ...own,
    name: 'Imp-Login',
    spans: [{ op: 'SdkSignIn', startedAt, endedAt: startedAt + 500, data: { email: 'a@b.test' } }],
  });
  expect(contentOf(await waitFor('Imp-Login'))).toMatchObject({
    transaction: 'Imp-Login',
    start_timestamp: 1_800_000_000,
    timestamp: 1_800_000_002,
    spans: [{ op: 'SdkSignIn', data: { email: '[hidden]' }, timestamp: 1_800_000_000.5 }],
  });
  // Checked after `Imp-Login` has arrived. `HomeScreenLoad` was finished before it, so it would
  // most likely be in the list by now if it had been sent.
  expect(sent.join()).not.toContain('HomeScreenLoad');
});
