/*
 * Walks through the payment steps with a simulated server session: entering a bank account,
 * choosing how to pay what is due, and coming back when either was settled elsewhere. The helper
 * open starts the app on a screen with a prepared return; the tests then press, type, and look at
 * the route and the bodies that were sent. Requests can be made to fail or be held back, which is
 * how retries and late answers are played. Time is faked, so waits are advanced by hand.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import type { TestSession } from '@/services/testing';
import { isAccountFor } from '../data/payments';
import { TAX_FILING_YEAR } from '../data/vocabulary';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

/**
 * Keeps the listeners for a return to the app, so a test can call them as if the user had come
 * back from elsewhere.
 */
const mockReturns = new Set<() => void>();
jest.mock('@/platform/appState/returns', () => ({
  subscribeToReturns: (listener: () => void) => {
    mockReturns.add(listener);
    return () => mockReturns.delete(listener);
  },
}));

const BANK = '/tax_engine/bank_acc_details/';
const STATUS = '/tax_engine/tax_filing_status/get_tax_filing_data_v2/';
const METHOD = '/tax_engine/tax_filing/update_tax_payment_details/';
/**
 * The phone number stands here as it is sent; fillIn types it as bare digits.
 */
const ACCOUNT = {
  routing_number: '123456789',
  account_number: '1234567890',
  phone_number: '(202) 555-0143',
  account_type: 'CHECKING',
};

// These three stay real because promises and the session's own waiting rely on them; faked, an
// await could hang.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** The return of this user has a federal refund and state taxes that are due. */
const open = async (
  before?: (session: TestSession) => void,
  screen: 'FileTaxPayment' | 'FileTaxProgressStatus' = 'FileTaxPayment',
) => {
  const app = await openScreen('FileTaxReturn', { screen }, { scenario: 'tax-return', before });
  // The bodies of requests that change something, in the order sent; reads of the same path are
  // left out.
  const bodiesTo = (path: string) =>
    app.sent
      .filter(({ url, method }) => url.endsWith(path) && method !== 'GET')
      .map(({ data }) => data);
  const press = (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    return app.press(...button);
  };
  return { ...app, press, bodiesTo, step: () => app.container.getCurrentRoute()?.name };
};
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);

/**
 * The first number is typed with a dash and a space but must equal the plain repetition, since the
 * form keeps digits only: "1234-567 890" becomes 1234567890. The account type is left to each
 * test.
 */
const fillIn = () => {
  type('Bank account number', '1234-567 890');
  type('Confirm bank account number', '1234567890');
  type('Routing number', '123456789');
  type('Phone number', '2025550143');
  // Only the phone number is left here, so the other fields have not been checked yet.
  fireEvent(screen.getByLabelText('Phone number'), 'blur');
};

test('an account that is typed wrong to the last is never sent, and a failed save can be repeated', async () => {
  const { press, bodiesTo, failing, step } = await open();
  screen.getByText(`YOUR TOTAL ${TAX_FILING_YEAR} TAX REFUNDS`);
  await press('Add direct deposit details');
  expect(step()).toBe('FileTaxAccountDetails');
  screen.getByRole('header', { name: 'Direct deposit details' });
  fillIn();
  await press('Account type: eg: Checking');
  await press('Checking', 'radio');
  // No blur follows, so the form knows of no error and the button is enabled; the mismatch of
  // ...7891 and ...7890 is found by the check on pressing.
  type('Confirm bank account number', '1234567891');
  await press('Add and securely submit');
  screen.getByText('Bank account number not matching');
  expect(bodiesTo(BANK)).toEqual([]);

  type('Confirm bank account number', '1234567890');
  // Typing alone does not clear the error. The blur checks both account numbers again and enables
  // the button.
  fireEvent(screen.getByLabelText('Confirm bank account number'), 'blur');
  expectReports('SaveBankAccountDetails_Failed');
  // The first attempt fails and must leave the user on the form with the values intact, so the
  // second press needs no typing.
  failing.add(BANK);
  await press('Add and securely submit');
  expect(step()).toBe('FileTaxAccountDetails');
  failing.clear();
  await press('Add and securely submit');
  expect(step()).toBe('FileTaxPayment');
  // The last body counts, as the failed attempt may be among those sent. It carries the year but
  // not the repeated number.
  expect(bodiesTo(BANK).at(-1)).toEqual({ ...ACCOUNT, year: TAX_FILING_YEAR });
  screen.getByText('Acc. no: ******7890');
});

test('an account of an earlier return is asked for anew; a pasted number is taken whole or not at all', async () => {
  const { press } = await open(({ send }) => {
    // Stored for the year before, so it must not be taken over for this return, and the form opens
    // empty.
    void send('POST', BANK, { ...ACCOUNT, year: TAX_FILING_YEAR - 1 });
  });
  await press('Add direct deposit details');
  const account = () => screen.getByLabelText('Bank account number').props;
  expect(account().maxLength).toBeUndefined();
  // Exactly 17 digits once the spaces are gone, which is the most allowed; the leading zero has to
  // survive.
  type('Bank account number', '0123 4567 8901 23456');
  expect(account().value).toBe('01234567890123456');
  // One digit more makes 18: the edit is refused and the former value stays, instead of the first
  // 17 digits being kept.
  type('Bank account number', '0123 4567 8901 234567');
  expect(account().value).toBe('01234567890123456');
});

test('who comes back to the form while the account is being saved sees it then', async () => {
  const { press, pressBack, hold, release, settled, step } = await open();
  await press('Add direct deposit details');
  fillIn();
  await press('Account type: eg: Checking');
  await press('Savings', 'radio');
  // Holds the answer back, so the user can leave the form and open it again while the first save
  // is still under way.
  hold(BANK);
  await press('Add and securely submit');
  await pressBack();
  expect(step()).toBe('FileTaxPayment');
  await press('Add direct deposit details');
  await act(async () => release());
  await settled();
  // The second form was opened empty and never filled in; its value comes from the context, which
  // the first form's save has updated.
  expect(screen.getByLabelText('Bank account number')).toHaveProp('value', '1234567890');
  await press('Done');
  screen.getByText('Acc. no: ******7890');
});

test('an account that was saved although nobody said so is not asked for again', async () => {
  const { press, pressBack, session, settled } = await open();
  await press('Add direct deposit details');
  // Sent past the screen, so the server knows the account while the open form has heard nothing of
  // it.
  await session.send('POST', BANK, { ...ACCOUNT, year: TAX_FILING_YEAR });
  await pressBack();
  await settled();
  screen.getByText('Acc. no: ******7890');
});

test('with a known account the refunds lead to the dues, which end once their method is saved', async () => {
  // The account is there before the app opens, so the refund step has nothing to ask and "Next"
  // leads on.
  const { press, bodiesTo, failing, step } = await open(({ send }) => {
    void send('POST', BANK, { ...ACCOUNT, year: TAX_FILING_YEAR });
  });
  screen.getByText('STEP 1');
  await press('Next');
  screen.getByText('STEP 2');
  await press(/Other payment options/, 'radio');
  await press('Next');
  // Choosing to pay by other means asks for consent first, and nothing may be sent before it is
  // given.
  expect(bodiesTo(METHOD)).toEqual([]);
  failing.add(METHOD);
  await press('Agree, I will pay myself');
  expect(step()).toBe('FileTaxPayment');
  failing.clear();
  // After the failure the consent is asked for again, so both presses are repeated.
  await press('Next');
  await press('Agree, I will pay myself');
  expect(step()).toBe('FileTaxProgressStatus');
  expect(bodiesTo(METHOD).at(-1)).toEqual({ tax_payment_method: 'OTHER', year: TAX_FILING_YEAR });
});

/**
 * Starts from a signed return with a known account, so that the status screen offers the payment
 * as the next thing to do. The documents are fetched first because the link for signing is part of
 * their answer.
 */
const openSigned = async () => {
  const documents = `/tax_docs/tag/returns_esign_docs_v2/?year=${TAX_FILING_YEAR}`;
  const sign = async ({ get, visit, send }: TestSession) => {
    void send('POST', BANK, { ...ACCOUNT, year: TAX_FILING_YEAR });
    await visit((await get<{ esign_link: string }>(documents)).esign_link, 'POST');
  };
  const app = await open((session) => void sign(session), 'FileTaxProgressStatus');
  await app.press('Add payment details to e-file');
  return app;
};

test('who has paid on another device is not asked on coming back to this one', async () => {
  const { session, settled, step } = await openSigned();
  await session.send('PATCH', METHOD, { tax_payment_method: 'OTHER', year: TAX_FILING_YEAR });
  // Calls each listener as a return to the app would, which makes the open screen look at the
  // status again.
  for (const comeBack of mockReturns) act(comeBack);
  await settled();
  // Lets a timer that is already due run; the change of screen may hang on one, and faked time
  // does not move by itself.
  act(() => jest.advanceTimersByTime(1));
  expect(step()).toBe('FileTaxProgressStatus');
});

test('a method that is saved after the way back is not asked for again', async () => {
  const { press, pressBack, hold, release, settled, step, sent, container } = await openSigned();
  await press('Next');
  // The second "Next" sends the method; its answer is held back until the user has gone back to
  // the status.
  hold(METHOD);
  await press('Next');
  await pressBack();
  expect(step()).toBe('FileTaxProgressStatus');
  // Marks where the requests stand, so that those caused by the late answer can be told apart.
  const before = sent.length;
  await act(async () => release());
  await settled();
  // The answer may be older than the status that was shown meanwhile.
  expect(sent.slice(before).map(({ url }) => url)).toEqual([expect.stringContaining(STATUS)]);
  screen.getByRole('button', { name: 'Got it' });

  // Opens the payment anew on top of the stack; with the method saved, it must give way to the
  // status.
  act(() => container.dispatch(StackActions.push('FileTaxReturn', { screen: 'FileTaxPayment' })));
  await settled();
  act(() => jest.advanceTimersByTime(1));
  expect(step()).toBe('FileTaxProgressStatus');
});

// The account's year decides: the same year is taken, the year before is not, and an account
// without a year is.
test.each([
  [TAX_FILING_YEAR, true],
  [TAX_FILING_YEAR - 1, false],
  [undefined, true],
])('a stored account for the return of %s is taken over: %s', (year, isTaken) => {
  expect(isAccountFor(TAX_FILING_YEAR, { year })).toBe(isTaken);
});

// Opened without the prepared scenario, so there is no return, and the payment screen has to hand
// over to the status.
test('without a return there is nothing to pay, and the status says what comes first', async () => {
  const { container } = await openScreen('FileTaxReturn', { screen: 'FileTaxPayment' });
  act(() => jest.advanceTimersByTime(1));
  expect(container.getCurrentRoute()?.name).toBe('FileTaxProgressStatus');
});
