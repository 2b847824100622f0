/*
 * Plays the screen CongratsReviewIncome on a fake clock, since its steps follow each other by
 * time. One test runs it to the end from two different screens below; the other makes the totals
 * fail first, retries, and then leaves early.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';

// The functions left real let promises and native callbacks go on by themselves, while timeouts
// stand still until a test moves the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test.each([
  ['IncomeTracker', 'Your Income Tracker is set up', 'View income tracker'],
  ['tabBarScreens', 'Your Monthly Financial Tracker is set up', 'View Financial tracker'],
] as const)('opened from %s, the review ends there', async (below, subtitle, button) => {
  const { press, routes } = await openScreen('CongratsReviewIncome', undefined, { below });
  await wait(1000);
  // The first digit may not be 0, so the fallback amount of zero would not pass.
  screen.getByText(/^\$[1-9][\d,]+ in income deposits classified$/);
  await wait(3000);
  screen.getByText('Congrats!');
  screen.getByText(subtitle);
  await wait(600);
  await press(button);
  expect(routes().at(-1)).toBe(below === 'IncomeTracker' ? below : 'FinancialTracker');
});

test('totals that do not come are no result, and nothing happens after leaving', async () => {
  expectReports('fetchTxnsTotalSummaryError');
  const onDoneReview = jest.fn();
  const { failing, press } = await openScreen(
    'CongratsReviewIncome',
    { onDoneReview },
    { before: ({ failing }) => failing.add('get_txn_total_summary') },
  );
  await wait(5000);
  expect(screen.queryByText(/classified/)).toBeNull();
  failing.clear();
  await press('Retry');
  screen.getByText(/in income deposits classified$/);
  await wait(1000);
  await press('Back');
  // The first test sees its last step within five seconds, so a timer that outlived the screen
  // would have fired by now.
  await wait(5000);
  expect(onDoneReview).not.toHaveBeenCalled();
});
