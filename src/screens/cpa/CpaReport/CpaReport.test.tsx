/*
 * Tests the way from requesting a CPA report to the countdown and on to the finished report, with
 * failing requests and a direct link among the cases. Screens are opened through the app's own
 * navigation, and the failing set names the requests that shall fail. Time is simulated, so hours
 * can pass within a test.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { CPA_REPORT } from '@/constants/buckets';
import { APP_CURR_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { CPA_REPORT_DATA_RECEIVED } from '@/store/actionTypes';
import { setCPAReportBucketId } from '@/store/buckets/setters';
import { dispatch } from '@/store/storeRef';

// These three stay real so that pending promise work can finish without the clock being advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Moves the fake clock and lets the promises that its timers start settle, within act so that
 * React applies the updates.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const remaining = () => screen.getByRole('timer').props.accessibilityLabel;

test('no countdown begins for a report that was not requested', async () => {
  expectReports('postScreenVisitedFailed');
  const { press, failing, routes } = await openScreen('CpaReport.CpaReportIntroduction');
  failing.add('screen_visited');
  await press('Request CPA report');
  expect(routes().at(-1)).toBe('CpaReport.CpaReportIntroduction');
  await wait(500);
  screen.getByText(/^Your report could not be requested/);

  failing.clear();
  await press('Request CPA report');
  expect(routes().at(-1)).toBe('CpaReport.CpaReportCounter');
  screen.getByText(/^Your CPA report is/);
  await wait(500);
  await press('Back');
  // The introduction is gone from the history because the countdown took its place.
  expect(routes()).toEqual(['tabBarScreens']);
});

const openCounter = (report: { status: string; counter_ends_at?: string }) =>
  openScreen('CpaReport.CpaReportCounter', undefined, {
    before: () => {
      dispatch(setCPAReportBucketId(CPA_REPORT.HIDDEN));
      // The given report is spread last, so its status and end override the defaults.
      const data = { completed_steps: 0, total_steps: 16, next_recommended_step: '', ...report };
      dispatch({ type: CPA_REPORT_DATA_RECEIVED, payload: { data, appYear: APP_CURR_YEAR } });
    },
  });

test('the countdown follows the clock, also after a rest in the background', async () => {
  // 7,509,700 ms are 2 hours (7,200,000), 5 minutes (300,000) and 9.7 seconds, shown as 9 because
  // parts of a second are cut off.
  const end = new Date(Date.now() + 7_509_700).toISOString();
  const { press, routes } = await openCounter({ status: 'COUNTER_STARTED', counter_ends_at: end });
  expect(remaining()).toBe('Come back in 2 hours, 5 minutes, 9 seconds');
  // Sets the clock two hours ahead without firing the timers between, as when the app rests in the
  // background. A countdown that merely subtracted a second per tick would fail here.
  jest.setSystemTime(Date.now() + 7_200_000);
  await wait(1000);
  // After the further second about 8.7 are left; 7 is accepted too, for time that passes along the
  // way.
  expect(remaining()).toMatch(/^Come back in 0 hours, 5 minutes, [78] seconds/);
  jest.setSystemTime(Date.now() + 7_200_000);
  await wait(1000);
  screen.getByText('Your CPA report is ready');
  await press('Continue');
  expect(routes().at(-1)).toMatch(/^DynamicDeeplinkWebView/);
});

// An end that is no date falls back to three hours, while an end in the past or a counter that has
// ended shows zero rather than a negative time.
test.each([
  ['COUNTER_STARTED', 'soon', 'Come back in 3 hours, 0 minutes, 0 seconds'],
  ['COUNTER_STARTED', '2020-01-01T00:00:00Z', 'Come back in 0 hours, 0 minutes, 0 seconds'],
  ['COUNTER_ENDED', undefined, 'Come back in 0 hours, 0 minutes, 0 seconds'],
])('a report with status %s that ends at %s', async (status, counter_ends_at, text) => {
  await openCounter({ status, counter_ends_at });
  expect(remaining()).toBe(text);
});

// The request itself succeeds here and only the loading of the details fails, so the error appears
// on the countdown screen, and going back leads to the tabs.
test('a report that cannot be loaded leads back', async () => {
  expectReports('fetchCpaReportData_failed');
  const { press, failing, routes } = await openScreen('CpaReport.CpaReportIntroduction');
  failing.add('get_report_details');
  await press('Request CPA report');
  screen.getByText('An Error Occurred');
  await wait(500);
  await press('Go back');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('who opens the countdown by a link without a report is led to its introduction', async () => {
  const { routes, sent } = await openScreen('CpaReport.CpaReportCounter', undefined, {
    before: () => void dispatch(setCPAReportBucketId(CPA_REPORT.HIDDEN)),
  });
  // The introduction lies on top of the tabs, and the countdown is no longer in the history.
  expect(routes()).toEqual(['tabBarScreens', 'CpaReport.CpaReportIntroduction']);
  // Seeing it would have asked for one.
  expect(sent.filter(({ url }) => url?.includes('screen_visited'))).toEqual([]);
});
