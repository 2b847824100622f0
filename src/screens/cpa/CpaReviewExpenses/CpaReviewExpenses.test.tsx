/*
 * Walks through the feedback on expenses as a user would, from the three questions to a booked
 * call or a requested report. Each test opens a screen, presses what is visible, and then checks
 * the routes, the texts or the requests sent. The web view is mocked, so that a booking can be
 * played without a real page.
 */
import { act, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '@/app/testing';
import { CPA_REVIEW_EXPENSES_BUCKET_ID } from '@/constants/buckets';
import { expectReports } from '@/platform/crashReporting/testing';
import { bookIn } from '@/shared/BookingPage/testing';
import { SET_CPA_REVIEW_EXPENSES_BUCKET_ID } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  // Renders nothing and keeps the latest props, through which the booking test acts as the page.
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));

const { SCHEDULE_CALL, EXPENSE_REPORT_EMAIL } = CPA_REVIEW_EXPENSES_BUCKET_ID;

// With "Good" the route stays the same, as the thanks appear over the questions. The two "Average"
// rows differ in their group alone, which proves that the group picks the next screen.
test.each([
  ['Good', SCHEDULE_CALL, 'ExpenseClassificationFeedback'],
  ['Average', SCHEDULE_CALL, 'ScheduleCallIntro'],
  ['Average', EXPENSE_REPORT_EMAIL, 'SendExpenseClassificationReport'],
])('"Yes", "Yes", "%s" leads in group %i to %s', async (last, bucket, route) => {
  const { press, routes } = await openScreen('ExpenseClassificationFeedback');
  dispatch({ type: SET_CPA_REVIEW_EXPENSES_BUCKET_ID, bucketId: bucket });
  const next = () => screen.getByRole('button', { name: 'Next' });
  // Faked only once the screen is open, the clock lets the loop skip the pause after each press.
  jest.useFakeTimers();
  for (const answer of ['Yes', 'Yes', last]) {
    expect(next()).toBeDisabled();
    await press(answer, 'radio');
    await press('Next');
    // The button takes no second press at once.
    act(() => jest.advanceTimersByTime(500));
  }
  jest.useRealTimers();
  expect(routes().at(-1)).toBe(route);
  expect(screen.queryByText('Thank You!') !== null).toBe(last === 'Good');
});

test('a call is booked, and the person thanked', async () => {
  const { session, press, pressBack, routes } = await openScreen('ScheduleCallIntro');
  await press('Schedule a call');
  // The first step back closes just the booking page; the intro below it stays.
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens', 'ScheduleCallIntro']);
  expect(screen.queryByText('Close')).toBeNull();
  await press('Schedule a call');
  await bookIn(mockView, session);
  screen.getByText('Your call with the CPA is scheduled.');
  await press('Continue');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('without an address of the booking page there is only the way back', async () => {
  expectReports('FailedToFetchCalendlyLink');
  const { press, routes } = await openScreen('ScheduleCallIntro', undefined, {
    before: ({ answeredByPage }) => answeredByPage.add('calendly_link'),
  });
  await press('Go back');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a report is asked for once more after a failure, with the answer kept', async () => {
  expectReports('FailedToPostSlackMessageCpaReviewExpenses');
  const { press, failing, sent } = await openScreen('SendExpenseClassificationReport');
  await press('Yes', 'radio');
  failing.add('send_slack_message');
  await press('Submit');
  expect(screen.queryByText('Thank You!')).toBeNull();
  await screen.findByText('Your request could not be sent. Please try again.');
  const { id, email } = getState().profile;
  // The message must carry the email and id from the store, the same parts the screen puts
  // together.
  expect(sent.at(-1)?.data).toEqual({
    slack_channel: 'CPA_REVIEW_EXPENSES',
    message: `Dana Moreno ${email} (${id}) wants a CPA report on their expense classification.`,
  });
});

test('whoever wants no report is thanked without a word about one', async () => {
  const { press, sent } = await openScreen('SendExpenseClassificationReport');
  await press('No', 'radio');
  await press('Submit');
  screen.getByText('Thank You!');
  expect(screen.queryByText(/A CPA will review/)).toBeNull();
  // Answering "No" must not send any message, not merely hide the promise of a report.
  expect(sent.filter(({ url }) => url.includes('slack'))).toEqual([]);
});
