/*
 * Follows the phone form from a typed number to a booked, moved or unreported call, using a
 * stubbed web view in place of the scheduler. `openForm` brings most cases to the point where the
 * scheduler is open; the others open a screen directly to check validation, wording and the way
 * back. Assertions look at the page's address, the requests sent, the visible texts and the
 * remaining routes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '@/app/testing';
import { VelmorWebConfig } from '@/constants/buildConfig';
import { expectReports } from '@/platform/crashReporting/testing';
import { bookIn, pageIn } from '@/shared/BookingPage/testing';
import { getState } from '@/store/storeRef';

/**
 * Holds the props of the last rendered web view, through which a test reads the page and plays its
 * navigation. The `mock` prefix is what permits its use in the hoisted factory.
 */
const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));

const field = () => screen.getByPlaceholderText('(XXX) XXX-XXXX');
/**
 * The focus event matters: the form enables Next only after the field has been focused, and
 * changing the text does not count as that.
 */
const enter = (phone: string) => {
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), phone);
};

/**
 * Returns with the scheduler open. `posted` filters the requests at the time it is called, so it
 * also sees those sent later in the test.
 */
const openForm = async (currentFlow = 'FileTaxReturn') => {
  const app = await openScreen('FileTaxScheduleCallForm', { currentFlow });
  enter('2025550143');
  await app.press('Next');
  const posted = (path: string) => app.sent.filter(({ url }) => url.includes(path));
  return { ...app, posted };
};

test('a call is booked with all that is known, then moved', async () => {
  const { session, press, posted } = await openForm();
  // The same number appears in two forms: plain digits in the page's query, and "(202) 555-0143"
  // in the request about the opened scheduler.
  expect(Object.fromEntries(pageIn(mockView).searchParams)).toEqual({
    name: 'Dana Moreno',
    email: getState().profile.email,
    a1: '2025550143',
  });
  expect(posted('call_scheduler_opened')[0].data).toMatchObject({ phone: '(202) 555-0143' });

  const first = await bookIn(mockView, session);
  screen.getByText('Video call scheduled successfully');
  expect(posted('/calendly/').map(({ data }) => data)).toEqual([
    { invitee_email: getState().profile.email, flow: 'FILE_TAX_RETURN' },
  ]);
  await press('Reschedule');
  // Rescheduling has to address the existing booking, so the first invitee's id must be in the
  // path.
  expect(pageIn(mockView).pathname).toContain(first.get('invitee_uuid'));
  const second = await bookIn(mockView, session);
  // The expected array has one element, so the move must replace the first call rather than add
  // another.
  expect(await session.get('/onboarding_session/')).toMatchObject([
    {
      calendly_invitee_uuid: second.get('invitee_uuid'),
      start_time: second.get('event_start_time'),
    },
  ]);
});

test('a booking that could not be reported is kept, and reported once more', async () => {
  expectReports('CalendlyPostCallDetailsFailed');
  const { session, failing, press, posted } = await openForm('ExportData');
  // Set after the form is open, so that only the report of the booking fails. It is cleared again
  // before the retry.
  failing.add('/calendly/');
  await bookIn(mockView, session);
  failing.clear();
  await press('Try again');
  screen.getByText('Video call scheduled successfully');
  // Index 1 is the second attempt, as the failed one is recorded too. Unlike the FileTaxReturn
  // case, the expected body has no flow.
  expect(posted('/calendly/')[1].data).toEqual({ invitee_email: getState().profile.email });
});

test('no other page of the website counts as a booking', async () => {
  const { settled, posted } = await openForm();
  await act(async () => {
    // Each address meets only half of what marks a booking: the first is on the website but names
    // no invitee, the second names one but is on another host.
    for (const url of [
      `${VelmorWebConfig.baseUrl}/privacy`,
      'https://elsewhere.test/?invitee_uuid=1',
    ])
      mockView.props?.onNavigationStateChange?.({ url } as never);
    await settled();
  });
  expect(posted('/calendly/')).toEqual([]);
  // The close button is still there, so the scheduler has stayed open.
  screen.getByText('Close');
});

test('a number that lacks a digit is marked until it changes', async () => {
  const { press } = await openScreen('FileTaxScheduleCallForm', {});
  const next = () => screen.getByRole('button', { name: 'Next' });
  // Nine digits, one short of a full number. The tenth, entered below, lifts the mark and enables
  // Next without another press.
  enter('202555014');
  await press('Next');
  screen.getByText('Kindly check the mobile number you have entered!');
  expect(next()).toBeDisabled();
  enter('2025550143');
  expect(next()).toBeEnabled();
});

test('the way back from the form keeps the words about quarterly taxes', async () => {
  const { press, pressBack, routes } = await openScreen('FileTaxScheduleCallIntro', {
    currentFlow: 'QtcFlow',
    isQuarterlyTaxFlow: true,
  });
  await press('Next');
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens', 'FileTaxScheduleCallIntro']);
  screen.getByText(/need for your quarterly taxes\./);
  expect(screen.queryByText(/W2/)).toBeNull();
});

// Each row gives the name, the extra route parameters and the routes expected after going back.
// The first expected route is also the one placed below the form.
test.each([
  ['the filing', { currentScreen: 'FileTaxDocuments' }, ['FileTaxReturn']],
  ['the profile', {}, ['tabBarScreens']],
])('a booked call leads back to %s', async (_, from, left) => {
  // A start time in `eventData` is enough for the form to open on the booked view, with no
  // scheduler involved.
  const { pressBack, routes } = await openScreen(
    'FileTaxScheduleCallForm',
    { ...from, eventData: { start_time: '2026-09-05T15:05:00' } },
    { below: left[0] as 'FileTaxReturn' },
  );
  screen.getByText('3:05 pm on Saturday, September 05');
  await pressBack();
  expect(routes()).toEqual(left);
});
