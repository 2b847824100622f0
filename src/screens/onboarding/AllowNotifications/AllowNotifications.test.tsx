/*
 * Runs the notification permission screen within the onboarding levels and checks what is stored,
 * what is reported and which screen follows. The system is replaced by mockSystem, where a
 * permission request stays open until the test answers it. Tests enter through openAfter with a
 * previous screen, since that decides where both going on and going back lead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import type { NotificationPermission } from '@/platform/notifications';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setNativeIosNotifPopupShown } from '@/services/actions/bookkeeping';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { AllowNotificationsFC } from './AllowNotifications';

/**
 * The name has to begin with "mock": Jest moves jest.mock calls to the top and lets their
 * factories refer only to outer variables named so.
 */
const mockSystem = {
  permission: 'undetermined' as NotificationPermission,
  // Does nothing until a request puts its own function here.
  answer: () => {},
  openSettings: jest.fn(async () => {}),
};
jest.mock('@/platform/notifications', () => ({
  ...jest.requireActual('@/platform/notifications/index.web'),
  getNotificationPermission: async () => mockSystem.permission,
  requestNotificationPermission: () =>
    new Promise((resolve) => {
      // Reads the permission when the answer is given, not when it is asked for, so a test can
      // choose it while the request is open.
      mockSystem.answer = () => resolve(mockSystem.permission);
    }),
}));
// The inner function delays the access to mockSystem until a call, as the factory can run before
// that constant has its value.
jest.mock('@/platform/links', () => ({ openAppSettings: () => mockSystem.openSettings() }));

const { dispatch, getState } = store;

const openAfter = async (prevScreen: string) => {
  await startSession();
  // Drops the calls recorded while the session started, so that they are not counted as the
  // screen's own.
  forgetRecordedCalls();
  const app = renderLevels({
    start: prevScreen,
    screens: { AllowNotifications: AllowNotificationsFC },
    others: ['LinkMoreAccounts', 'ShareStatement', 'FetchingExpenses', 'EmailSent'],
  });
  await app.send('NEXT', { prevScreen });
  expect(app.route()?.name).toBe('AllowNotifications');
  return app;
};
/**
 * The async act lets the work set off by a press settle before the next check.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * Has to follow a press that made the request, and sets the permission before resolving it.
 */
const answer = (permission: NotificationPermission) => {
  mockSystem.permission = permission;
  return act(async () => mockSystem.answer());
};
const reportsOfConsent = () =>
  recordedCalls().filter(({ args }) => args.includes('AllowNotificationIOS')).length;

// The columns are the answer, the status stored for it and the number of consent reports: granted
// is kept as 2 and reported once, denied is kept as 1 and not reported.
test.each<[NotificationPermission, number, number]>([
  ['granted', 2, 1],
  ['denied', 1, 0],
])('the answer %s is kept, and onboarding goes on', async (permission, status, reports) => {
  const { route } = await openAfter('LinkMoreAccounts');
  await press('Allow notifications');
  // The request is still open here, so the screen has to wait for the answer.
  expect(route()?.name).toBe('AllowNotifications');
  await answer(permission);
  expect(route()?.name).toBe('FetchingExpenses');
  expect(getState().popUpDetails).toMatchObject({
    userNotificationResponse: status,
    nativeIosNotifPopupShown: true,
    customIosNotifPopupCount: 1,
  });
  expect(reportsOfConsent()).toBe(reports);
});

test('an answer after "Maybe later" skips no level', async () => {
  const { route, service } = await openAfter('LinkMoreAccounts');
  await press('Allow notifications');
  await press('Maybe later');
  // The flow has already moved on when this answer arrives. Going on a second time would leave
  // FetchingExpenses, so both the route and the state of the levels are checked.
  await answer('granted');
  expect(route()?.name).toBe('FetchingExpenses');
  expect(service.getState().value).toBe('FetchingExpenses');
});

test('who was asked before is sent to the settings', async () => {
  const { route } = await openAfter('ShareStatement');
  // Stands for an earlier request. The press then opens the settings, and onboarding goes on
  // although no answer is ever given.
  await act(async () => void dispatch(setNativeIosNotifPopupShown()));
  await press('Allow notifications');
  expect(mockSystem.openSettings).toHaveBeenCalledTimes(1);
  expect(route()?.name).toBe('EmailSent');
});

test.each(['LinkMoreAccounts', 'ShareStatement'])('back leads to %s', async (prevScreen) => {
  const { route } = await openAfter(prevScreen);
  await press('Back');
  expect(route()?.name).toBe(prevScreen);
});
