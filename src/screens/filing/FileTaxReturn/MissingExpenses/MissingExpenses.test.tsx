/*
 * Plays the missing-expenses step through the whole filing flow against a simulated backend.
 * openGap brings the app to the step by way of the account-linking screen; the tests then ignore
 * the gap, undo that, or ask for the statements, and check the step reached, the store and the
 * requests sent.
 */
import { act, screen } from '@testing-library/react-native';
import { goTo } from '@/kit/navigation/goTo';
import { expectReports } from '@/platform/crashReporting/testing';
import { getState } from '@/store/storeRef';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import { openFiling, unhurried } from '../testing';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

// Timeouts are faked so that the tests can move time themselves; the listed functions stay real,
// so that pending asynchronous work can still finish.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** A bank has delivered nothing for some months of the year. */
const openGap = async () => {
  // The expired-bank scenario supplies the account with a gap that the tests look for.
  const app = await openFiling({ screen: 'FileTaxReturnLinkAccount' }, () => {}, 'expired-bank');
  const press = unhurried(app.press);
  await press('All accounts are linked', 'radio');
  await press('Next');
  return { ...app, press };
};

const isEligible = () => getState().missingExpenses.data.eligible_for_intervention;

test('missing expenses are ignored once the backend knows, and the way back stays open', async () => {
  const { press, steps, failing } = await openGap();
  screen.getByText('Wells Fargo - ** 1177');
  screen.getByText('October - November - December are missing');

  // The failure below is reported under this label by useIgnore, so it is announced as expected
  // beforehand.
  expectReports('postIngoreMissingExpenses');
  failing.add('ignore_missing_expenses');
  await press('Ignore these expenses');
  await press('Yes, ignore missing expenses');
  // A failed request must leave both the step and the eligibility as they were.
  expect([steps().at(-1), isEligible()]).toEqual(['MissingExpenses', true]);
  screen.getByText('This could not be saved. Please try again.');
  // The question closes after a failure too, which leaves the message readable and the button free
  // for another try.
  expect(screen.queryByText('Are you sure?')).toBeNull();

  failing.clear();
  await press('Ignore these expenses');
  await press('Yes, ignore missing expenses');
  expect([steps().at(-1), isEligible()]).toEqual(['FileTaxMissingInformation', false]);
  act(() => jest.advanceTimersByTime(2500));
  await press('UNDO');
  expect(steps().at(-1)).toBe('MissingExpenses');
});

test('who takes the ignoring back and asks for the statements is not led past them', async () => {
  const { press, settled, steps, container } = await openGap();
  await press('Ignore these expenses');
  await press('Yes, ignore missing expenses');
  act(() => jest.advanceTimersByTime(2500));
  await press('UNDO');
  await press('Continue');
  // Enters the flow again at account linking, as someone coming back later would.
  act(() => goTo(container, 'FileTaxReturn', { screen: 'FileTaxReturnLinkAccount' }));
  await settled();
  await press('All accounts are linked', 'radio');
  await press('Next');
  expect(steps().at(-1)).toBe('MissingExpensesStatusIntervention');
});

test('who shares the statements sees whether they have arrived', async () => {
  const { press, pass, settled, steps, routes, sent, container } = await openGap();
  await press('Continue');
  expect(routes().at(-1)).toBe('EmailSent');
  const requests = () => sent.filter(({ url }) => url.includes('send_email_request_csv'));
  const request = { missing_expenses: true, year: TAX_FILING_YEAR };
  // Exactly one request may go out, although the email screen is what sends it, on mount.
  expect(requests().map(({ data }) => data)).toEqual([request]);

  const resume = async () => {
    act(() => goTo(container, 'FileTaxReturn', { screen: 'FileTaxReturnLinkAccount' }));
    await settled();
    await press('All accounts are linked', 'radio');
    await press('Next');
  };
  await resume();
  expect(steps().at(-1)).toBe('MissingExpensesStatusIntervention');
  screen.getByText('We’re still waiting for your bank statements');
  await press('Request again');
  expect(requests()).toHaveLength(2);

  // A minute later in test time the statements count as arrived, and the same way in now offers
  // the review.
  pass(60_000);
  await resume();
  await press('Review now');
  expect(steps().at(-1)).toBe('FileTaxFinishReview');
});
