/*
 * Drives the module's public functions and reads their effect back from the recorder, where a
 * report that would leave appears as the operation "send". Each test begins with a new scope, a
 * new reporter and an empty record, since these are shared by the whole module.
 */
import { expectReports } from '@/platform/crashReporting/testing';
import { forgetRecordedCalls, recordedCalls } from '../recorder';
import {
  addBreadcrumb,
  captureException,
  currentScope,
  resetCrashReporting,
  Scope,
  startCrashReporting,
  startTransaction,
} from '.';

const operations = (name: string) =>
  recordedCalls('crashReporting')
    .filter((call) => call.operation === name)
    .map((call) => call.args);

beforeEach(() => {
  resetCrashReporting();
  forgetRecordedCalls();
});

test('a finished transaction frees the scope for the next one', () => {
  const first = startTransaction('get /a');
  expect(currentScope().getTransaction()).toBe(first);
  first.finish();
  expect(currentScope().getTransaction()).toBeUndefined();

  const second = startTransaction('get /b');
  // A repeated finish must not touch the second transaction: the scope is cleared only while it
  // still holds the one that finishes.
  first.finish();
  expect(currentScope().getTransaction()).toBe(second);
});

test('reports leave only after the start, filtered, with the scope and the trail', () => {
  expectReports('Error', 'Late');
  // Before the start the reporter has no options, so the exception is recorded as a call but
  // nothing is recorded as sent.
  captureException(new Error('early'));
  expect(operations('send')).toEqual([]);

  startCrashReporting({
    dsn: '',
    environment: 'Staging',
    maxBreadcrumbs: 2,
    beforeBreadcrumb: (crumb) => (crumb.category === 'xhr' ? { ...crumb, data: {} } : crumb),
    beforeSend: (event) => ({ ...event, fingerprint: ['mine'] }),
  });
  // Three crumbs meet a limit of 2, so "a" falls out. Each loses its body in beforeBreadcrumb
  // before it enters the trail.
  for (const message of ['a', 'b', 'c'])
    addBreadcrumb({ message, category: 'xhr', data: { body: 'private' } });
  const scope = new Scope();
  scope.setTag('errorName', 'Late');
  captureException(new TypeError('late'), scope);

  expect(operations('send')).toEqual([
    [
      expect.objectContaining({
        environment: 'Staging',
        level: 'error',
        tags: { errorName: 'Late' },
        fingerprint: ['mine'],
        exception: { values: [expect.objectContaining({ type: 'TypeError', value: 'late' })] },
        breadcrumbs: [
          { message: 'b', category: 'xhr', data: {} },
          { message: 'c', category: 'xhr', data: {} },
        ],
      }),
    ],
  ]);
});
