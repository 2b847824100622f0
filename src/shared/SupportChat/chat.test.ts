/*
 * Tests the support chat against a fake SDK that writes down each operation it is told. load gives
 * every test a fresh copy of the modules, with its own account and tracking answer, and the tests
 * then compare the notes in order. The imports here are types only, so no chat module is loaded
 * before the mocks and the configuration are in place.
 */
import type * as SupportChat from '@/platform/supportChat';
import type * as Chat from './chat';

/**
 * Jest lifts the mocks above the other code and lets their factories use outer variables only if
 * the names start with "mock".
 */
const mockTold: [operation: string, ...args: object[]][] = [];
/**
 * An object and not a plain text, so that load can change the answer that the mock reads later.
 */
const mockPhone = { answer: 'undetermined' };
jest.mock('@/platform/nativePart', () => ({ hasNativePart: () => true }));
jest.mock('expo-tracking-transparency', () =>
  require('@/platform/trackingPermission/kitForTests').askOwnerOf(mockPhone),
);
jest.mock('react-native-freshchat-sdk', () => {
  // Callbacks are left out, because an expected list could not match a function created inside the
  // chat.
  const note =
    (operation: string) =>
    (...args: object[]) =>
      void mockTold.push([operation, ...args.filter((arg) => typeof arg !== 'function')]);
  class Empty {}
  return {
    FreshchatConfig: class {
      /**
       * Keeps both values on the instance, so the expected init entry can show them beside the
       * other settings.
       */
      constructor(...[appId, appKey]: string[]) {
        Object.assign(this, { appId, appKey });
      }
    },
    FreshchatNotificationConfig: class {
      static NotificationPriority = { PRIORITY_HIGH: 1, PRIORITY_LOW: -1 };
    },
    FreshchatUser: Empty,
    ConversationOptions: Empty,
    Freshchat: {
      ...Object.fromEntries(
        [
          'setNotificationConfig',
          'init',
          'setUser',
          'resetUser',
          'showConversations',
          'handlePushNotification',
        ].map((operation) => [operation, note(operation)]),
      ),
      // The SDK answers through a callback with 1 or 0, and the chat has to turn that into true or
      // false.
      isFreshchatNotification: (data: { source?: string }, answer: (isOwn: 0 | 1) => void) =>
        answer(data.source === 'freshchat_user' ? 1 : 0),
    },
  };
});

const load = (appId: string | undefined, answer = 'undetermined') => {
  // The chat remembers whether it has started, so without this one test would carry over into the
  // next.
  jest.resetModules();
  mockPhone.answer = answer;
  // Empties the same array instead of making a new one, since the mock holds on to it.
  mockTold.length = 0;
  const { SupportChatConfig } =
    require('@/constants/buildConfig') as typeof import('@/constants/buildConfig');
  // Has to come before the chat is required, in case it reads the account while loading.
  Object.assign(SupportChatConfig, { appId, appKey: 'key' });
  const chat = require('./chat') as typeof Chat;
  return {
    ...chat,
    ...(require('@/platform/supportChat') as typeof SupportChat),
  };
};

test('the chat starts when somebody opens it before the tracking answer, and forgets who logged out', async () => {
  const { initializeFreshchat, openFreshchat, resetSupportUser, shouldShowFreshChatIcon } =
    load('app');
  expect(shouldShowFreshChatIcon()).toBe(true);
  resetSupportUser();
  initializeFreshchat();
  // Lets waiting promise callbacks run first; otherwise the empty list would prove nothing about a
  // delayed start.
  await new Promise(setImmediate);
  expect(mockTold).toEqual([]);
  openFreshchat({ email: 'ada@example.com', firstName: 'Ada' });
  // The order matters: the earlier reset is made up for after init and before setUser, or it would
  // wipe the new user.
  expect(mockTold).toEqual([
    [
      'setNotificationConfig',
      expect.objectContaining({ priority: 1, notificationSoundEnabled: false }),
    ],
    [
      'init',
      {
        appId: 'app',
        appKey: 'key',
        teamMemberInfoVisible: true,
        cameraCaptureEnabled: false,
        gallerySelectionEnabled: true,
        responseExpectationEnabled: false,
        showNotificationBanner: false,
        notificationSoundEnabled: false,
      },
    ],
    ['resetUser'],
    ['setUser', { email: 'ada@example.com', firstName: 'Ada', lastName: null, phone: null }],
    ['showConversations', { tags: ['velmor_app'], filteredViewTitle: '' }],
  ]);
});

test('a tapped notification of the chat opens its conversation', async () => {
  const { initializeFreshchat, handleSupportNotification, isSupportNotification } = load(
    'app',
    'granted',
  );
  const data = { source: 'freshchat_user', conv_id: '7' };
  await expect(isSupportNotification(data)).resolves.toBe(true);
  await expect(isSupportNotification({ source: 'webengage' })).resolves.toBe(false);
  initializeFreshchat();
  // Called while the start may still be waiting for the tracking answer, so the notification must
  // not get lost.
  handleSupportNotification(data);
  // With true as second argument the SDK is told isActive false, and without it true.
  handleSupportNotification(data, true);
  await new Promise(setImmediate);
  const handled = mockTold.filter(([operation]) => operation === 'handlePushNotification');
  expect(handled.map(([, given]) => given)).toEqual([
    { ...data, isActive: true },
    { ...data, isActive: false },
  ]);
});

test('without an account there is no chat and no way to it', () => {
  const { initializeFreshchat, openFreshchat, shouldShowFreshChatIcon } = load(undefined);
  initializeFreshchat();
  // Even a direct call stays without effect, not just the hidden icon.
  openFreshchat({});
  expect([shouldShowFreshChatIcon(), mockTold]).toEqual([false, []]);
});
