/*
 * Checks how crash reports are thinned out and stripped before they are sent, by giving plain
 * events to three functions.
 */
import type { CrashEvent } from '@/platform/crashReporting';
import { groupFailedCalls, sampleRateOf, withoutRequestData } from './crashReports';

// HomeScreenLoad2 gets the ordinary 0.05, so a name that merely begins with HomeScreenLoad does
// not earn its 0.25.
test.each([
  ['Imp-Login', 1],
  ['HomeScreenLoad', 0.25],
  ['HomeScreenLoad2', 0.05],
  [undefined, 0.05],
])('of the transactions named %s this share is sent: %d', (name, rate) => {
  expect(sampleRateOf(name)).toBe(rate);
});

// The fingerprint joins type, address and message, so equal failures of one call fall together. An
// event that is not grouped has to come back as the same object.
test('failures of one call are grouped; warnings and other errors are not', () => {
  const originalException = { config: { url: '/users/' }, message: 'Status 500' };
  const failure = (level: 'error' | 'warning', type = 'AxiosError'): CrashEvent => ({
    level,
    exception: { values: [{ type, value: 'Status 500' }] },
    tags: { errorName: 'x' },
  });
  expect(groupFailedCalls(failure('error'), { originalException })).toMatchObject({
    fingerprint: ['AxiosError /users/ Status 500'],
    tags: { errorName: 'x', transaction: '/users/', status_code: 'Status 500' },
  });
  for (const event of [failure('warning'), failure('error', 'TypeError')])
    expect(groupFailedCalls(event, { originalException })).toBe(event);
});

// The body is dropped, while status and address are taken from the request object passed beside
// the breadcrumb.
test('nothing of a request stays in the trail but where it went and how it ended', () => {
  const breadcrumb = { category: 'xhr', message: 'm', data: { method: 'POST', body: 'secret' } };
  const kept = withoutRequestData(breadcrumb, { xhr: { status: 200, responseURL: '/a' } });
  expect(kept).toEqual({
    category: 'xhr',
    message: 'm',
    data: { method: 'POST', status: 200, responseUrl: '/a' },
  });
});
