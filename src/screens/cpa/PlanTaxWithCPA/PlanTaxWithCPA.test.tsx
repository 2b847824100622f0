/*
 * Drives the tax planning screen through a stubbed web view: booking a session, asking for the
 * link by email, and going back. A first table of cases checks the date text on its own. The other
 * tests open the screen, press buttons by title, then compare the visible texts, the requests sent
 * and the routes left.
 */
import { screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { bookIn, pageIn } from '@/shared/BookingPage/testing';
import { getState } from '@/store/storeRef';
import { describeCallDate } from './data/callStatus';

/**
 * Jest hoists `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with `mock`. The stub leaves its latest props here for `pageIn` and `bookIn`.
 */
const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));

// The full stop follows every month, even the unabbreviated May. Text that is no date gives an
// empty string, as null does.
test.each([
  ['2026-09-05T15:05:00', 'Sept. 5, 2026 at 3:05 PM'],
  ['2026-05-12T11:30:00', 'May. 12, 2026 at 11:30 AM'],
  ['soon', ''],
  [null, ''],
])('a call at %s takes place on "%s"', (start, text) => {
  expect(describeCallDate(start)).toBe(text);
});

test('a session is booked once, confirmed with its time, and the home follows', async () => {
  const { session, sent, press, routes } = await openScreen('PlanTaxWithCPA');
  await press('Schedule now');
  expect(pageIn(mockView).search).toContain('name=Dana+Moreno');
  const booked = await bookIn(mockView, session);
  expect(sent.filter(({ url }) => url.includes('/calendly/')).map(({ data }) => data)).toEqual([
    { invitee_email: getState().profile.email, flow: 'TAX_PLANNING' },
  ]);
  screen.getByText(describeCallDate(booked.get('event_start_time')));
  // It has nothing to do with the calls about a tax return.
  expect(await session.get('/onboarding_session/')).toEqual([]);
  // Closing the sheet also leaves the screen, so only the tabs remain.
  await press('Got it');
  expect(routes()).toEqual(['tabBarScreens']);
});

test('an email is promised only once it is on its way', async () => {
  expectReports('TaxPlanningScheduleLaterFailed');
  const { press, failing } = await openScreen('PlanTaxWithCPA');
  failing.add('screen_visited');
  await press('Save for later');
  expect(screen.queryByText(/We’ve sent an email/)).toBeNull();
  screen.getByText('The link could not be sent. Please try again.');
});

test('back closes the booking page first', async () => {
  const { press, pressBack, routes } = await openScreen('PlanTaxWithCPA', {
    showSaveForLater: false,
  });
  expect(screen.queryByText('Save for later')).toBeNull();
  await press('Schedule now');
  // The first back only closes the overlay; the route stays until the second.
  await pressBack();
  expect(screen.queryByText('Close')).toBeNull();
  expect(routes()).toEqual(['tabBarScreens', 'PlanTaxWithCPA']);
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});
