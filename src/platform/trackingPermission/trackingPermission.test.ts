/*
 * Checks when work that waits for the tracking answer runs, and with which verdict. The shared
 * `mockSystem` plays the phone: its `answer` feeds the mocked permission library and its
 * `hasServices` the check for native parts. Each test loads the module anew through `start`,
 * because the answer and the waiting list live in module state.
 */
import type * as trackingPermission from '.';

const mockSystem = { answer: 'undetermined', hasServices: true };

jest.mock('../nativePart', () => ({ hasNativePart: () => mockSystem.hasServices }));
// Gets the object itself, not its current answer, so a later change of `mockSystem.answer` shows
// in the next call.
jest.mock('expo-tracking-transparency', () => require('./kitForTests').askOwnerOf(mockSystem));

const start = () => {
  jest.resetModules();
  return require('.') as typeof trackingPermission;
};

beforeEach(() => {
  Object.assign(mockSystem, { answer: 'undetermined', hasServices: true });
});

test.each([
  ['denied', false],
  ['granted', true],
])('what waits for the answer runs once it is %s', async (answer, mayTrack) => {
  const permission = start();
  const run = jest.fn();
  permission.afterTrackingAnswer(run);
  // The system shows no question while the app is still opening.
  await permission.requestTrackingPermission();
  expect(run).not.toHaveBeenCalled();

  mockSystem.answer = answer;
  await expect(permission.requestTrackingPermission()).resolves.toBe(answer);
  await permission.requestTrackingPermission();
  permission.afterTrackingAnswer(run);
  // The first call is the queued one, the second came after the answer was known. The repeated
  // request adds none, since the queue was emptied when the answer arrived.
  expect(run.mock.calls).toEqual([[mayTrack], [mayTrack]]);
});

test('an answer of an earlier start is found without asking', async () => {
  mockSystem.answer = 'denied';
  const run = jest.fn();
  start().afterTrackingAnswer(run);
  expect(run).not.toHaveBeenCalled();
  // Gives the promises of the silent read time to settle.
  await new Promise(setImmediate);
  expect(run).toHaveBeenCalledTimes(1);
});

test.each([
  ['an app without such services', 'ios', false],
  ['Android', 'android', true],
] as const)('%s asks nobody and waits for nothing', async (_, system, hasServices) => {
  mockSystem.hasServices = hasServices;
  const permission = start();
  // Required after `start`, so that it is the same instance the freshly loaded module uses.
  const { Platform } = require('react-native') as typeof import('react-native');
  jest.replaceProperty(Platform, 'OS', system);
  const run = jest.fn();
  permission.afterTrackingAnswer(run);
  expect(run.mock.calls).toEqual([[true]]);
  await expect(permission.requestTrackingPermission()).resolves.toBe('unavailable');
});
