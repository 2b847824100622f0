/*
 * Checks which introduction each experiment shows, and then what its choices lead to: linking,
 * uploading statements or the demo bank. The screen runs on a fake session and a fake clock, with
 * the experiment's bucket put into the store before rendering. Results are read from the events
 * sent, the count of create requests and the store.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { expectReports } from '@/platform/crashReporting/testing';
import { renderScreen } from '@/screens/onboarding/Login/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { setConnectStatementBucketId } from '@/store/buckets/setters';
import { ConnectStatementsIntroFC } from './ConnectStatementsIntroFC';
import { chooseVariant } from './options';

// Renders what goes through a portal in its place in the tree, so no portal host is needed around
// the screen.
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: ReactNode }) => children,
}));

const CREATE = '/plaid_item/create_v2/';
/**
 * These two buckets give the same introduction on iOS and Android, so the tests do not depend on
 * the platform they run as.
 */
const RADIO = 6;
const BUTTONS = 8;

const openIntro = async (bucket: number) => {
  const { sent, failing, hold, release } = await startSession();
  store.dispatch(setConnectStatementBucketId(bucket));
  const send = renderScreen('ConnectStatementsIntro', ConnectStatementsIntroFC);
  await pass();
  return {
    send,
    failing,
    // This hold comes from the session and keeps answers back until release; it hides the helper
    // of the same name below, which presses the picture.
    delayAnswers: () => hold(CREATE),
    release,
    // Counts requests sent, so one that failed counts as well.
    posts: () => sent.filter(({ url }) => url.endsWith(CREATE)).length,
  };
};

const pass = () => act(() => jest.advanceTimersByTimeAsync(600));
const press = async (name: string) => {
  // Takes the last match, because the bottom sheet comes after the screen in the tree and can have
  // a button of the same name.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass();
};
const hold = async (duration: number) => {
  // The long press waits on the fake clock, so its duration passes without real delay.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
  const picture = screen.getByRole('image', { name: 'A.I. collects your expenses' });
  await user.longPress(picture, { duration });
  await pass();
};

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test.each([
  [6, 'radio', 'radio'],
  [8, 'buttons', 'buttons'],
  [10, 'buttons', 'radio'],
  [11, 'buttons', 'radio'],
])('experiment %i looks like this on iOS and Android: %s, %s', (bucket, onIOS, onAndroid) => {
  // Gives the pair for iOS and Android, in that order.
  const of = (flow: string | null) =>
    [true, false].map((isIOS) => chooseVariant(bucket, flow, isIOS));
  expect(of(null)).toEqual([onIOS, onAndroid]);
  expect(of('CALC_1099')).toEqual([onIOS, onAndroid]);
  expect(of('AUTOMATE_TAXES_CALC_1099')).toEqual(['web', 'web']);
});

test.each([RADIO, BUTTONS])(
  'whoever holds the picture for four seconds gets the demo bank: %i',
  async (bucket) => {
    expectReports('DummyLongPressFulfilled');
    const { send, failing, posts } = await openIntro(bucket);
    // Just short of four seconds, not even a request goes out.
    await hold(3900);
    expect(posts()).toBe(0);
    failing.add(CREATE);
    await hold(4000);
    expect(send).not.toHaveBeenCalled();
    failing.delete(CREATE);
    await hold(4000);
    // The failed attempt and the one after it; the hold of 3900 added none.
    expect(posts()).toBe(2);
    expect(send.mock.calls).toEqual([['BANK_LINK_SUCCESS']]);
    expect(store.getState().pendingAccountInfo.new_accounts).toHaveLength(2);
  },
);

test('who holds the picture again while the demo bank is on its way gets only one', async () => {
  expectReports('DummyLongPressFulfilled');
  const { send, posts, delayAnswers, release } = await openIntro(RADIO);
  delayAnswers();
  await hold(4000);
  // The first request is still unanswered here, so this second hold must not send another.
  await hold(4000);
  release();
  await pass();
  expect(posts()).toBe(1);
  expect(send.mock.calls).toEqual([['BANK_LINK_SUCCESS']]);
});

const link = { invokeKey: 'ConnectStatementsIntro', prevState: 'ConnectStatementsIntro' };

test('linking is chosen at first, statements only after a last word for linking', async () => {
  const { send } = await openIntro(RADIO);
  await press('Next');
  expect(send).toHaveBeenLastCalledWith('NEXT', link);
  send.mockClear();

  fireEvent.press(screen.getByRole('radio', { name: /Upload PDF statements/ }));
  await pass();
  await press('Next');
  // With statements selected, Next opens the sheet and sends nothing until a choice is made there.
  expect(send).not.toHaveBeenCalled();
  await press('Upload PDF statements');
  expect(send.mock.calls).toEqual([['UPLOAD_STATEMENTS']]);
  expect(screen.queryByText(/98% of users/)).toBeNull();

  // Statements are still selected, so Next brings the sheet back, and this time its linking button
  // is taken.
  await press('Next');
  await press('Connect your accounts');
  expect(send).toHaveBeenLastCalledWith('NEXT', link);
});
