/*
 * Checks how the app asks for notifications, registers the device, feeds the support chat and
 * turns a tapped notification into a link. A mocked phone stands between the tests and the
 * platform: they set its permission, and the subscribing code leaves its listener there for them
 * to fire. What follows is read from sent requests, the store, the recorder and the app fields.
 */
import type { NotificationData } from '@/platform/notifications';
import { recordedCalls } from '@/platform/recorder';
import { isSupportNotification } from '@/platform/supportChat';
import { setProfileMultipleFields } from '@/services/actions/profile';
import { startSession } from '@/services/testing';
import { dispatch, getState } from '@/store/storeRef';
import { createAppFields } from './fields';
import { askForNotifications, followNotifications } from './notifications';

/**
 * Jest lifts the mock factories above this constant and lets them name it because it begins with
 * "mock". They read it inside functions, at call time, so a permission set later by a test counts.
 */
const mockPhone = {
  permission: 'granted',
  arrive: (_data: NotificationData, _wasTapped: boolean) => {},
};
jest.mock('@/platform/notifications', () => ({
  requestNotificationPermission: async () => mockPhone.permission,
  getNotificationPermission: async () => mockPhone.permission,
  getPushToken: async () => 'address-of-the-device',
  resetBadge: async () => {},
  onNotification: (listener: typeof mockPhone.arrive) => {
    // Each new subscription replaces the one before, so arrive reaches the latest app fields.
    mockPhone.arrive = listener;
    return () => {};
  },
}));
jest.mock('@/platform/supportChat', () => {
  const chat = jest.requireActual('@/platform/supportChat');
  // The real check still runs underneath, and a test can make a single call fail.
  return { ...chat, isSupportNotification: jest.fn(chat.isSupportNotification) };
});

test.each([
  ['somebody who allows notifications', 'granted', 7, ['address-of-the-device']],
  ['somebody who does not', 'denied', 7, []],
  ['nobody', 'granted', undefined, []],
])('a start with %s signed in registers the device: %s', async (_, permission, id, addresses) => {
  const { sent, settled } = await startSession();
  if (id) dispatch(setProfileMultipleFields({ id }));
  mockPhone.permission = permission;
  await askForNotifications();
  await settled();
  const posted = sent.filter(({ url }) => url.endsWith('/device/'));
  expect(posted.map(({ data }) => data.device_id)).toEqual(addresses);
  // The answer is kept as 2 or 1 even when nobody is signed in; the sign-in matters just for
  // registering the address.
  expect(getState().popUpDetails.userNotificationResponse).toBe(permission === 'granted' ? 2 : 1);
});

test('only its own notifications reach the support chat, also after one it could not read', async () => {
  const arrive = async (data: NotificationData) => {
    mockPhone.arrive(data, false);
    // The listener does not wait for the chat, so one turn of the event loop lets it finish.
    await new Promise(setImmediate);
  };
  followNotifications(createAppFields(() => {}));
  // Of three notifications the first hits this failure and the second belongs to the marketing
  // service, which leaves one call for the chat: the last.
  jest.mocked(isSupportNotification).mockRejectedValueOnce(new Error('No answer'));
  const message = { source: 'supportChat', text: 'Hello' };
  for (const data of [message, { source: 'webengage' }, message]) await arrive(data);
  const given = recordedCalls('supportChat').filter(
    ({ operation }) => operation === 'notification',
  );
  expect(given.map(({ args }) => args)).toEqual([[message]]);
});

const route = (name: string) => ({ notificationInfo: { route: name } });
test.each([
  ['a tapped one', route('TAX_PROFILE'), true, 'velmor://TAX_PROFILE'],
  ['one that only arrives', route('TAX_PROFILE'), false, undefined],
  [
    'one whose inner records are text',
    { source: 'webengage', cta_list: '[{"first":{"deeplink":"velmor://POSSIBLE"}}]' },
    true,
    'velmor://POSSIBLE',
  ],
  ['one that cannot be read', { notificationInfo: 'TAX_PROFILE' }, true, undefined],
])('while the app runs, %s: %j', (_, data, wasTapped, link) => {
  const app = createAppFields(() => {});
  followNotifications(app);
  mockPhone.arrive(data, wasTapped);
  // No navigation listens yet, so the link has to wait on app. The text 'TAX_PROFILE' is not JSON,
  // its parsing throws, and no link comes of it.
  expect(app.initialLocationFromDeeplinks).toBe(link);

  const opened = jest.fn();
  app.navigationRedirectListener = opened;
  mockPhone.arrive(data, wasTapped);
  expect(opened.mock.calls).toEqual(link ? [[{ url: link }]] : []);
});
