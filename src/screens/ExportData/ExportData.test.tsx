/*
 * Walks through the export of expenses on the real screen: the review gate, the category gate, the
 * address form and the way back to the profile. Between presses the test changes expenses in the
 * store, and the open screen has to follow. Helpers read the store afresh at each call, so the
 * steps build on each other and their order matters.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR, createAppYearMap } from '@/constants/years';
import type { TransactionRecord } from '@/contract/records/transactions';
import { expectReports } from '@/platform/crashReporting/testing';
import { recordedCalls } from '@/platform/recorder';
import { updateExpense } from '@/services/transactions/changes';
import { expenses } from '@/services/transactions/testing';
import { TRANSACTIONS_RECEIVED } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

type Patch = Parameters<typeof updateExpense>[1];

/**
 * Changes the expenses that match at the moment of the call, and waits inside act so that the
 * screen has rendered the result.
 */
const change = (patch: Patch, isMeant: (expense: TransactionRecord) => boolean) =>
  act(async () => {
    const ids = expenses()
      .filter(isMeant)
      .map(({ id }) => id);
    await dispatch(updateExpense(ids, patch));
  });
const isPossible = ({ classification_status }: TransactionRecord) => classification_status === 'PS';
const isDeduction = ({ classification_status }: TransactionRecord) => classification_status === 'DE';
const isWantedBack = () => getState().resumeActionPopUp.showResumeExportPopUp[APP_CURR_YEAR];

const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Send to others (optional)'), text);
const sendButton = () => screen.getByRole('button', { name: 'Send my summary' });


// Timers are faked so that the test can skip waiting, but these three stay real, because awaited
// promises and act depend on them to finish.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * The press of the opened app is replaced by one that first moves the clock on by a second.
 */
const open = async (before?: () => void) => {
  const app = await openScreen('ExportData', undefined, { before });
  const pressLater = async (name: string) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(name);
  };
  return { ...app, press: pressLater };
};

test('each gate is passed once, and the report goes to the address that was given', async () => {
  const { press, sent, routes } = await open();
  await press('Next');
  screen.getByText(`First, finish reviewing your ${APP_CURR_YEAR} expenses`);
  expect(isWantedBack()).toBe(true);

  // Both null and an empty category must count as missing, which gives the 2 expected below.
  const [first, second] = expenses().filter(isDeduction);
  await change({ irs_category: null }, ({ id }) => id === first.id);
  await change({ irs_category: '' }, ({ id }) => id === second.id);
  // With no possible expense left, the review gate gives way to the category gate.
  await change({ classification_status: 'ND' }, isPossible);
  screen.getByText('Expenses to categorize : 2');
  expect(isWantedBack()).toBe(false);

  await press('Back');
  await press('Next');
  // first was read before the changes, so it still has its category, and both emptied deductions
  // receive it.
  await change({ irs_category: first.irs_category }, (one) => isDeduction(one) && !one.irs_category);
  await press('Categorize expenses');
  // The export's steps stay inside one route, so the outer stack doesn't grow.
  expect(routes()).toEqual(['tabBarScreens', 'ExportData']);

  type('sister@example');
  expect(sendButton()).toBeDisabled();
  // The spaces must be trimmed and the @ encoded as %40 in the request.
  type(' sister@example.com ');
  await press('Send my summary');
  screen.getByText('Your report was sent');
  expect(sent.map(({ url }) => url).at(-1)).toMatch(
    `export_data/?year=${APP_CURR_YEAR}&other_email=sister%40example.com`,
  );
  expect(getState().fileTaxNudge.hasUserExportedData).toBe(true);
  // The address may go to the server, but not into the recorded calls.
  expect(JSON.stringify(recordedCalls())).not.toContain('sister');

  await press('Back to profile');
  expect(routes()).toEqual(['tabBarScreens']);
  screen.getByRole('button', { name: 'Log out' });
});
