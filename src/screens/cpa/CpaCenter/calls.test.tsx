/*
 * Runs the call and question flows through the real navigation, with only the web view and the
 * bottom sheet replaced. The open helper starts the app and adds ways to book at the scheduling
 * service, to speak as its page and to read what the backend holds. Most tests book first and then
 * compare three things: the screen, the store and the backend. The order inside a test matters,
 * since a request has to be made to fail or held back before the step that sends it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { openScreen } from '@/app/testing';
import { SchedulingConfig, VelmorWebConfig } from '@/constants/buildConfig';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { CpaCallData, CpaQuery } from '@/contract/records/cpa';
import { expectReports } from '@/platform/crashReporting/testing';
import { originOf } from '@/platform/webView/types';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';

/**
 * Holds the props of the latest web view render, through which the tests act as the page. The name
 * must begin with mock, or Jest refuses its use inside the hoisted factory below.
 */
const mockPage: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockPage.props = props;
    return null;
  },
}));
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// The three that stay real let promises and pending requests go on, while delays wait until a test
// advances the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Params = Parameters<typeof openScreen<'CPACenter'>>[1];
type Options = Parameters<typeof openScreen<'CPACenter'>>[2];

const OPERATIONS = '/cpa_question/query_call_operations/';
const QUESTION = 'Which part of my car can I deduct?';

/** The address of the page that the widget draws. */
const getPage = () => {
  const { html } = mockPage.props!.source as { html: string };
  // The address stands in an HTML attribute, so its ampersands are escaped there: a=1&amp;b=2 has
  // to be read as a=1&b=2.
  return /data-url="([^"]*)"/.exec(html)![1]!.replaceAll('&amp;', '&');
};

const open = async (params: Params, options?: Options) => {
  const app = await openScreen('CPACenter', params, options);
  const { session, settled } = app;
  // Counts the bookings of one test, so that each gets its own invitee and its own day.
  let place = 0;
  /** What the scheduling service does when a time is chosen. */
  const bookAtService = async (moved = '') => {
    place += 1;
    // 86,400,000 ms are one day: the first booking is invitee-1 a day ahead, the second invitee-2
    // two days ahead. A moved call thereby differs from the old one in both id and time.
    const query = new URLSearchParams({
      time: String(Date.now() + place * 86_400_000),
      invitee: `invitee-${place}`,
      embed_type: 'Inline',
      ...(moved ? { moved } : { email: 'demo@velmor.test' }),
    });
    const page = await session.visit(`/scheduling/booked?${query}`);
    // The service chooses the event id, so it is taken from the page it answers with.
    const [, event] = /data-event="([^"]+)"/.exec(page)!;
    const uri = 'https://service.test';
    return {
      event: { uri: `${uri}/scheduled_events/${event}` },
      invitee: { uri: `${uri}/invitees/invitee-${place}` },
    };
  };
  const say = (message: unknown) =>
    act(async () => {
      // Text goes through unchanged so that a test can send something that is not JSON; an object
      // is serialised first.
      const data = typeof message === 'string' ? message : JSON.stringify(message);
      mockPage.props?.onMessage?.({ nativeEvent: { data, url: getPage() } } as never);
      await settled();
    });
  const press = async (name: string) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(name);
    // Runs the timers that are due by now, such as those the press has set without a delay.
    act(() => jest.advanceTimersByTime(0));
  };
  return {
    ...app,
    press,
    bookAtService,
    say,
    // These two ask the backend, not the store, so they show what was really saved.
    calls: () => session.get<CpaCallData[]>('/onboarding_session/'),
    questions: () => session.get<CpaQuery[]>('/cpa_question/list_questions/'),
  };
};

/** Up to the page on which a time is chosen. */
const describeCall = async () => {
  const app = await open({ screen: 'CpaCenterAskCpa', params: { isScheduleCallFlow: true } });
  fireEvent.changeText(screen.getByLabelText('Your question'), QUESTION);
  await app.press('Continue');
  return app;
};

const bookCall = async () => {
  const app = await describeCall();
  await app.say(await app.bookAtService());
  return app;
};

/**
 * Reads the store at each call. A result kept earlier remains the old object, which lets toBe show
 * that nothing has replaced it.
 */
const callOf = () => getState().cpaCenter.cpaCallData;

test('a question becomes a call, which arrives together with it', async () => {
  const { say, bookAtService, questions, calls, press, routes } = await describeCall();
  expect(getPage()).toMatch(
    /cpa-question\?embed_domain=example&name=\S+%20\S*&email=demo%40velmor.test&a1=\d{10}$/,
  );
  // Typing the question and pressing Continue saves nothing yet; it is stored together with the
  // call.
  expect(await questions()).not.toContainEqual(expect.objectContaining({ query: QUESTION }));
  // None of these names both an event and an invitee: two do not parse, 'null' parses to null, and
  // the last lacks the invitee. Exactly one call afterwards shows that they booked nothing.
  for (const noise of ['', 'no JSON', 'null', {}, { event: { uri: 'a/b' } }]) await say(noise);
  await say(await bookAtService());

  screen.getByText('Your video call is scheduled successfully');
  expect(await calls()).toHaveLength(1);
  expect(await questions()).toContainEqual(
    expect.objectContaining({ query: QUESTION, type: 'GENERAL', call_status: 'CALL_SCHEDULED' }),
  );
  // The other year is selected on purpose, so that Continue has to switch back to the year of the
  // new question.
  act(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await press('Continue');
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  screen.getByText(`Year switched to ${APP_CURR_YEAR}`);
  expect(routes().at(-1)).toBe('CPAQueries');
  expect(screen.getAllByText(QUESTION)).not.toHaveLength(0);
});

test('a link asks for a call about a question that exists', async () => {
  const { session, container, say, bookAtService, questions, settled } = await open({
    screen: 'CpaMessageCenter',
  });
  // The question is made in the previous year and before the link is opened, so the booking has to
  // attach to it by its id.
  const body = { query: QUESTION, app_year: APP_PREV_YEAR, type: 'TAX_FILING' };
  const { data: question_id } = await session.send<number>('POST', '/cpa_question/', body);
  const params = { question_id, message_id: 1 };
  act(() => container.navigate('CPACenter', { screen: 'CpaCenterCalendly', params }));
  await settled();
  expect(getPage()).toContain('/cpa-call?');
  await say(await bookAtService());
  expect(callOf()).toMatchObject({ queryId: question_id, queryType: 'TAX_FILING' });
  // A second entry with this text would mean that the booking had created a new question.
  expect((await questions()).filter(({ query }) => query === QUESTION)).toHaveLength(1);
});

test('a booking that could not be told is told again, not made again', async () => {
  const { say, bookAtService, failing, press, calls } = await describeCall();
  // Booked before the failure is set up: the service knows the call, and only the request that
  // tells the backend fails.
  const booked = await bookAtService();
  failing.add(OPERATIONS);
  expectReports('ScheduleCallFailed');
  await say(booked);
  // The store takes over a call only after the backend has accepted it.
  expect(callOf()).toEqual({});
  failing.clear();
  await press('Try again');
  screen.getByText('Your video call is scheduled successfully');
  // One call after two attempts: the retry passes on the same booking and needs no new choice of a
  // time.
  expect(await calls()).toHaveLength(1);
});

test('who has left hears that a booking could not be told', async () => {
  const { say, hold, release, settled, pressBack } = await describeCall();
  expectReports('ScheduleCallFailed');
  // Holding the request leaves time to go back while it is under way. Once released it fails, as
  // the ids in the message belong to no booking.
  hold(OPERATIONS);
  await say({ event: { uri: 'events/unknown' }, invitee: { uri: 'invitees/unknown' } });
  await pressBack();
  await act(async () => {
    release();
    await settled();
  });
  act(() => jest.advanceTimersByTime(0));
  // The screen that sent the request is gone by now, so the message has to appear outside it.
  screen.getByText('Your call is booked, but our CPA team could not be told of it.');
});

test.each(['message', 'redirect'])('a call is moved once, as a %s says', async (way) => {
  const { say, bookAtService, press, pressBack, questions, settled } = await bookCall();
  const before = callOf();
  await press('Reschedule');
  expect(getPage()).toBe(`${SchedulingConfig.reschedulingUrl}/${before.calendly_invitee_uuid}`);
  const moved = await bookAtService(before.calendly_invitee_uuid);
  // Kept from before the move, so that the redirect reaches the page that was open at that time.
  const view = mockPage.props;
  const follow = (url: string) =>
    act(async () => {
      view?.onNavigationStateChange?.({ url } as never);
      await settled();
    });
  // Another page under the same base address does not count as a booking, and the stored call
  // remains the very same object.
  await follow(`${VelmorWebConfig.baseUrl}/privacy`);
  expect(callOf()).toBe(before);
  // The id in this address is 1, yet invitee-2 is expected below in both runs, so the stored id
  // does not come from the redirect.
  const redirect = `${VelmorWebConfig.baseUrl}/call-booked?invitee_uuid=1`;
  if (way === 'message') await say(moved);
  else await follow(redirect);

  screen.getByText(/^Your video call is scheduled on /);
  expect(callOf()).toMatchObject({ queryId: before.queryId, calendly_invitee_uuid: 'invitee-2' });
  expect(callOf().start_time).not.toBe(before.start_time);
  // A move keeps the question: the id is unchanged and there is still one entry with this text.
  expect((await questions()).filter(({ query }) => query === QUESTION)).toHaveLength(1);
  await pressBack();
  screen.getByText('Upcoming CPA call');
});

test('a call is cancelled once the backend agrees, and its screen goes', async () => {
  const { press, failing, calls, questions, pressBack, routes } = await bookCall();
  await press('Cancel call');
  // With the request failing, the call must survive on the backend and the confirmation must stay
  // open, which the second press of the same button relies on.
  failing.add(OPERATIONS);
  expectReports('CancelCallFailed');
  await press('Yes, cancel the call');
  screen.getByText('The call could not be cancelled. Please try again.');
  expect(await calls()).toHaveLength(1);

  failing.clear();
  await press('Yes, cancel the call');
  expect(await calls()).toEqual([]);
  expect(await questions()).toContainEqual(
    expect.objectContaining({ query: QUESTION, call_status: 'CALL_CANCELLED' }),
  );
  expect(callOf()).toEqual({});
  expect(routes().at(-1)).toBe('CPAQueries');
  // One step back from the question leads into the CPA centre, where the screen of the cancelled
  // call must no longer be found.
  await pressBack();
  expect(routes().at(-1)).toBe('CPACenter');
  expect(screen.queryByText('Your video call is scheduled successfully')).toBeNull();
});

test('a call that another device has cancelled is gone after the attempt', async () => {
  const { press, session, container } = await bookCall();
  // Cancels directly at the backend, as another device would, so the store still holds the call
  // when the buttons are pressed.
  await session.send('POST', OPERATIONS, { call_action: 'CANCEL_CALL', ...callOf() });
  expectReports('CancelCallFailed');
  await press('Cancel call');
  await press('Yes, cancel the call');
  // The attempt itself is reported as failed, but the user is told the outcome that holds: there
  // is no call any more, and the store is emptied too.
  screen.getByText('Your video call was cancelled.');
  expect(callOf()).toEqual({});
  expect(container.getCurrentRoute()?.name).not.toBe('CpaCenterCallStatus');
});

test('a question is sent with its type, and the way back leads past the form', async () => {
  // With initial: false the message centre is placed beneath the form, which gives "Got it!" a
  // screen to return to.
  const { press, questions, container } = await open({
    screen: 'CpaCenterAskCpa',
    params: { userQueryType: 'TAX_FILING' },
    initial: false,
  });
  fireEvent.changeText(screen.getByLabelText('Your question'), QUESTION);
  await press('Submit');
  screen.getByText('CPA query submitted');
  expect(await questions()).toContainEqual(
    expect.objectContaining({ query: QUESTION, type: 'TAX_FILING' }),
  );
  await press('Got it!');
  expect(container.getCurrentRoute()?.name).toBe('CpaMessageCenter');
});

describe('a link to the call', () => {
  const link = { screen: 'CpaCenterCallStatus', params: { callStatusType: 'CANCEL' } } as const;

  test('loads it first', async () => {
    const { session, ...app } = await bookCall();
    // Empties the store while the backend keeps the call, so the linked screen has to fetch it
    // before it can ask about cancelling.
    await act(async () => {
      dispatch({ type: 'SET_CPA_CALL_DETAILS', payload: {} } as never);
      await app.settled();
    });
    act(() => app.container.navigate('CPACenter', link));
    await app.settled();
    await app.press('No, keep my scheduled call');
    expect(app.routes().at(-1)).toBe('CPAQueries');
  });

  // Here nothing was booked: the load succeeds but finds no call, which is told apart from a
  // failure in the next test.
  test('leads to the message centre when there is none', async () => {
    const { container } = await open(link);
    expect(container.getCurrentRoute()?.name).toBe('CpaMessageCenter');
  });

  test('says that it could not be loaded', async () => {
    // The request has to fail from the start, because the link loads the call as soon as its
    // screen opens.
    const before: NonNullable<Options>['before'] = ({ failing }) => {
      failing.add('/onboarding_session/');
    };
    const { press, routes } = await open(link, { before });
    await press('Go Back');
    // The link was the first screen of the centre, so going back leaves the centre altogether.
    expect(routes()).toEqual(['tabBarScreens']);
  });
});

test('only messages of the scheduling service about calls reach the app', async () => {
  await describeCall();
  const heard: string[] = [];
  const listeners: ((event: object) => void)[] = [];
  // What the script finds in the page: its origin and the bridge to the app, which here writes
  // each message to heard.
  const window = {
    location: { origin: originOf(getPage()) },
    ReactNativeWebView: { postMessage: (text: string) => heard.push(text) },
  };
  // Runs the same text that the app gives to the web view, with the globals passed in as
  // parameters. The listeners it adds are collected, so events can be handed to them directly.
  new Function('window', 'addEventListener', 'self', mockPage.props?.injectedJavaScript ?? '')(
    window,
    (_: string, listener: (event: object) => void) => listeners.push(listener),
    { origin: window.location.origin },
  );
  const data = { event: 'calendly.event_scheduled', payload: { a: 1 } };
  // The same valid message comes from three origins, of which only the last is that of the page.
  for (const origin of ['https://evil.test', 'null', window.location.origin])
    listeners[0]?.({ origin, data });
  // Now the origin is right but the data is not: null, plain text, a foreign event, and an event
  // name that is no booking and has no payload.
  for (const other of [null, 'text', { event: 'other', payload: {} }, { event: 'calendly.x' }])
    listeners[0]?.({ origin: window.location.origin, data: other });
  // Of seven messages one gets through, and as its payload alone, without the surrounding event.
  expect(heard).toEqual(['{"a":1}']);
});
