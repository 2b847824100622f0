/*
 * Opens the app in the link-later scenario and checks that its home appears with the user's name
 * and the deduction summary, and without a loader.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { SET_PROFILE_MULTIPLE_FIELDS } from '@/store/actionTypes';
import { dispatch } from '@/store/storeRef';

const STATUS = '/users/historical_txns_status';
/**
 * The caller's options are spread last, so a test can add to the scenario or replace it.
 */
const openMode = (options: Parameters<typeof openScreen<'LinkLater'>>[2] = {}) =>
  openScreen('LinkLater', undefined, { scenario: 'link-later', ...options });

/** What the app told the analytics since the start, newest last. */
const events = (short_desc: string) =>
  recordedCalls().filter(({ args }) => JSON.stringify(args).includes(`"${short_desc}"`));

test('whoever signs in without a bank lands on the home of the mode', async () => {
  const { routes } = await openMode();
  expect(routes()).toEqual(['LinkLater']);
  screen.getByText('Dana Moreno');
  screen.getByText('Deduction summary');
  // The query returns null for a missing element, where getBy would throw.
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
