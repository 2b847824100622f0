/*
 * Checks the phone's notification module against a mocked `expo-notifications`. The mock remembers
 * one last tap in `mockPhone` and forgets it when told to, as the module expects of a phone, so
 * the tests can see that a tap is told exactly once. The device is an Android phone throughout;
 * the iPhone rows work all the same, because permissions and data are read by the shape of the
 * answer.
 */
import * as Notifications from 'expo-notifications';

const mockPhone: { lastTapped: object | null } = { lastTapped: null };
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  IosAuthorizationStatus: { NOT_DETERMINED: 0, DENIED: 1, AUTHORIZED: 2 },
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
  setNotificationChannelAsync: jest.fn(async () => null),
  getBadgeCountAsync: jest.fn(),
  setBadgeCountAsync: jest.fn(),
  setNotificationHandler: () => {},
  addNotificationReceivedListener: () => ({ remove: () => {} }),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  getLastNotificationResponse: () => mockPhone.lastTapped,
  clearLastNotificationResponse: () => {
    mockPhone.lastTapped = null;
  },
}));
jest.mock('../device', () => ({ isAndroid: true }));
/**
 * The real module, even if a mock is registered for it elsewhere.
 */
const {
  getLaunchNotification,
  getNotificationPermission,
  onNotification,
  requestNotificationPermission,
  resetBadge,
} = jest.requireActual<typeof import('.')>('.');

const answer = (permission: object) =>
  jest
    .mocked(Notifications.getPermissionsAsync)
    .mockResolvedValue(permission as Notifications.NotificationPermissionsStatus);

// With an `ios` part its numbers and flags decide: status 0 with an alert allowed is granted,
// without one undetermined. Otherwise the plain `status` counts.
test.each([
  ['granted', { ios: { status: 2 } }],
  ['granted, quietly', { ios: { status: 3 } }],
  ['granted, for a while', { ios: { status: 4 } }],
  ['granted, with an alert', { ios: { status: 0, allowsAlert: true } }],
  ['undetermined', { ios: { status: 0, allowsAlert: false } }],
  ['denied', { ios: { status: 1 } }],
  ['granted', { status: 'granted' }],
  ['denied', { status: 'denied' }],
])('%s is what %j says', async (permission, system) => {
  answer(system);
  // The label is searched for the answer, so "granted, quietly" fits `granted` and can still name
  // its row.
  expect(permission).toMatch(await getNotificationPermission());
});

test('the number on the icon goes, if there is one', async () => {
  for (const count of [0, 3]) {
    jest.mocked(Notifications.getBadgeCountAsync).mockResolvedValue(count);
    await resetBadge();
  }
  // The count 0 writes nothing; only the 3 leads to a call.
  expect(jest.mocked(Notifications.setBadgeCountAsync).mock.calls).toEqual([[0]]);
});

test('Android has a channel before it asks', async () => {
  expect(await requestNotificationPermission()).toBe('granted');
  // Jest numbers the calls of all mocks in one sequence, so the order of two different mocks can
  // be compared.
  const [made] = jest.mocked(Notifications.setNotificationChannelAsync).mock.invocationCallOrder;
  const [asked] = jest.mocked(Notifications.requestPermissionsAsync).mock.invocationCallOrder;
  expect(made).toBeLessThan(asked);
});

const data = { notificationInfo: { route: 'TAX_PROFILE' } };
// The iPhone row has null as its content's data, so the payload of the trigger must be used.
test.each([
  ['Android', { content: { data }, trigger: { type: 'push' } }],
  ['an iPhone', { content: { data: null }, trigger: { type: 'push', payload: data } }],
])('the notification that opened the app on %s is told once', async (_, request) => {
  mockPhone.lastTapped = { notification: { request } };
  await expect(getLaunchNotification()).resolves.toEqual(data);
  await expect(getLaunchNotification()).resolves.toBeNull();
});

test('a tap that came before the app listened is not lost, nor told again', () => {
  mockPhone.lastTapped = { notification: { request: { content: { data } } } };
  const listener = jest.fn();
  onNotification(listener);
  // The first call has taken the tap from the phone, so the second finds none to tell.
  onNotification(listener);
  expect(listener.mock.calls).toEqual([[data, true]]);
});
