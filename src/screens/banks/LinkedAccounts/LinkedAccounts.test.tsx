/*
 * Runs the linked accounts screens against a simulated server and checks what the user sees, what
 * is sent and what the store holds. Most tests open the list through `openList` or an account
 * through `openDetails`, then press buttons by their text. Requests can be made to fail, be held
 * back or lose their answer by adding part of their path or method to the session's controls. The
 * helpers read the store anew on each call, so an assertion after a press sees the changed
 * account.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { renderLevels } from '@/flows/levels/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { unlinkAccount } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { dispatch, getState } from '@/store/storeRef';
import { inDisplayOrder } from './data/accountOrder';
import { getCardTexts } from './data/cardTexts';
import { MyCards } from './MyCards';

const accounts = () => getState().plaidAccountInfo.plaidAccounts;
/**
 * Compares the whole stored institution name, and throws with that name when none fits, so a wrong
 * scenario fails here and not later on an undefined field.
 */
const accountAt = (bank: string) => {
  const account = accounts().find(({ plaid_institution }) => plaid_institution.name === bank);
  if (!account) throw new Error(`No account at ${bank}`);
  return account;
};

type Options = Parameters<typeof openScreen<'MyCards'>>[2];
/**
 * The options are spread last, so a test can add a `before` step or even replace the scenario.
 */
const openList = (options?: Options) =>
  openScreen('MyCards', undefined, { scenario: 'linked-accounts', ...options });

/**
 * The detail text serves as a pattern, so it is found inside a longer label too. Characters
 * special to regular expressions would not be taken literally.
 */
const openDetails = async (bank: string) => {
  const app = await openList();
  await app.press(new RegExp(getCardTexts(accountAt(bank)).detail));
  await screen.findByText('Account details');
  return app;
};
/**
 * `queryByText` gives null for no match, where `getByText` would throw; several matches still
 * throw.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;
const top = (app: Awaited<ReturnType<typeof openList>>) => app.routes().at(-1);

/**
 * The async `act` lets the state updates and promises that follow the press settle before the test
 * goes on.
 */
const choose = (role: 'radio' | 'button', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

test('the list shows who needs the user first, and takes new accounts in', async () => {
  const app = await openList();
  // Each card's detail ends in " account", so these matches are the cards in the order they are
  // rendered.
  const cards = screen.getAllByText(/ account$/).map(({ props }) => props.children);
  expect(cards[0]).toBe('Wells Fargo checking account');
  expect(cards.slice(1, 3)).toEqual(['Capital One checking account', 'Citi checking account']);
  expect(cards).toContain('PayPal account');
  // The title counts the ordered list and the expectation counts the stored one, so equal numbers
  // mean that ordering has left out none of this scenario's accounts.
  screen.getByText(new RegExp(`\\(${accounts().length}\\)`));
  for (const tag of ['Action required', 'Unlinked', 'Inactive', 'In progress', 'Working...'])
    screen.getByText(tag);
  screen.getByText('PNC Bank');

  // Back leads to the tab bar whatever lies below, since the screen handles it by itself.
  await app.pressBack();
  expect(top(app)).toBe('tabBarScreens');
});

test('a first list that cannot be had is not an empty one', async () => {
  const { failing, settled } = await startSession({ scenario: 'linked-accounts' });
  // Must come before the render: the screen asks for the list as soon as it has focus. With no
  // accounts and no earlier update, that failure gives the error overlay instead of an empty list.
  failing.add('/plaid_account/');
  renderLevels({ start: 'LinkLater', routes: [{ name: 'MyCards' }], screens: { MyCards } });
  await act(settled);
  screen.getByText('An Error Occurred');
  failing.clear();
  await choose('button', 'Retry');
  await act(settled);
  expect(isShown('An Error Occurred')).toBe(false);
  screen.getByText('PayPal account');
});

test('accounts with a missing flag are left out, the others keep their order', async () => {
  await openList();
  // Two onboarded accounts, passed in below as second before first. Staying in that order proves
  // that accounts of equal standing are not reshuffled.
  const [first, second] = accounts().filter((one) => one.is_user_onboarding_complete);
  const fresh = { ...first, id: 1, is_user_onboarding_complete: false };
  const unknown = { ...first, id: 2, historical_txns_synced: undefined as never };
  // Traced: `fresh` (id 1) comes last in the input and first in the output, as its onboarding is
  // incomplete; `unknown` (id 2) has an undefined sync flag and is dropped; the other two follow
  // as given.
  const ordered = inDisplayOrder([second, first, unknown, fresh]);
  expect(ordered.map(({ id }) => id)).toEqual([1, second.id, first.id]);
});

/**
 * The first three are rows of AccountDetails, the last is the primary button of CardDetails. The
 * flags in the table below follow this order.
 */
const ROWS = ['Reset expenses', 'Unlink account', 'Delete account', 'Relink this account'];

// PNC is already unlinked, so it has no unlink row but can be deleted and relinked. PayPal is
// linked and in a quiet state, so it can be neither deleted nor relinked.
test.each([
  ['Wells Fargo', [true, true, true, true]],
  ['PNC', [true, false, true, true]],
  ['American Express', [true, true, true, false]],
  ['Capital One', [true, true, false, false]],
  ['PayPal', [true, true, false, false]],
])('an account at %s offers what fits its state', async (bank, expected) => {
  await openDetails(bank);
  expect(ROWS.map(isShown)).toEqual(expected);
  const reset = screen.getByRole('button', { name: 'Reset expenses' });
  // A button without an accessibility state counts as enabled. Capital One is the one whose import
  // is in progress, which makes its reset row busy.
  expect(reset.props.accessibilityState?.disabled ?? false).toBe(bank === 'Capital One');
});

test.each([
  ['is saved', '', 'PL', 'Account use updated to Personal only'],
  ['that cannot be saved changes nothing', 'card_usage', 'BU', 'Changes unsaved please try later'],
])('a new use %s', async (_, refused, type, message) => {
  const { press, failing } = await openDetails('PayPal');
  if (refused) failing.add(refused);
  await press('Change what this account is used for');
  await choose('radio', 'Personal only');
  await press('Save');
  // The store must hold the new type only if the save went through: PL after success, still BU
  // after a refusal. The sheet closes in both cases, so no radio is left.
  expect(accountAt('PayPal').card_usage_type).toBe(type);
  screen.getByText(message);
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a list that was asked for before does not take a new use back', async () => {
  const { press, hold, release, settled } = await openDetails('PayPal');
  // Holds the list request back, so its answer, which still carries the old use, arrives after the
  // new use was saved.
  hold('GET /api/plaid_account/');
  const older = dispatch(fetchPlaidAccountInfo());
  await press('Change what this account is used for');
  await choose('radio', 'Personal only');
  await press('Save');
  // Waiting for the older request inside `act` makes sure that its answer has been handled before
  // the store is checked; otherwise the test could pass too early.
  await act(async () => {
    release();
    await older;
  });
  await settled();
  expect(accountAt('PayPal').card_usage_type).toBe('PL');
});

// The last column is the exact request body. `other_reason` is present only with an own text, and
// ' Moved ' is sent as 'Moved', without the outer spaces.
test.each([
  ['the reason', 'Lost access to account', '', { unlink_reason: 'Lost access to account' }],
  ['an own text', 'Other', ' Moved ', { unlink_reason: 'Other', other_reason: 'Moved' }],
  ['no reason', '', '', { unlink_reason: '' }],
])('an account is unlinked with %s', async (_, reason, text, body) => {
  const app = await openDetails('PayPal');
  await app.press('Unlink account');
  await app.press('Yes, unlink');
  if (reason) await choose('radio', reason);
  if (text)
    await act(async () =>
      fireEvent.changeText(screen.getByPlaceholderText('Write your reason (Optional)'), text),
    );
  // Submit is disabled until a reason is chosen, so the case without one has to go through Skip.
  await app.press(reason ? 'Submit' : 'Skip');
  const request = app.sent.find(({ url }) => url.endsWith('/unlink/'));
  expect(request?.data).toEqual(body);
  expect(top(app)).toBe('MyCards');
  expect(accountAt('PayPal').unlinked).toBe(true);
  screen.getByText('Account successfully unlinked');
});

test('an account is deleted with its expenses; after a failure it is still there', async () => {
  const app = await openDetails('PNC');
  // Matches by method, so the deletion fails while the other requests keep working.
  app.failing.add('DELETE');
  await app.press('Delete account');
  await app.press('Delete account and expenses');
  expect(top(app)).toBe('MyCards');
  // The toast is shown half a second after the answer, hence a search that waits. The list is
  // already on top by then.
  await screen.findByText('Changes unsaved please try later');

  app.failing.clear();
  // Pressing the card again proves that the account outlived the failed deletion.
  await app.press(/PNC checking account/);
  await app.press('Delete account');
  await app.press('Delete account and expenses');
  expect(top(app)).toBe('MyCards');
  expect(isShown('PNC checking account')).toBe(false);
});

// The third column picks the request whose answer is lost, the fourth lists the buttons in the
// order they are pressed.
test.each([
  ['unlinked', 'PayPal', '/unlink/', ['Unlink account', 'Yes, unlink', 'Skip']],
  ['deleted', 'PNC', 'DELETE', ['Delete account', 'Delete account and expenses']],
])(
  'an account that was %s is, also when the answer was lost',
  async (done, bank, lost, buttons) => {
    const { press, unanswered } = await openDetails(bank);
    unanswered.add(lost);
    for (const button of buttons) await press(button);
    // The success toast must appear although no answer came, so the outcome has to be found by
    // other means than that answer.
    await screen.findByText(`Account successfully ${done}`);
  },
);

test('a reset starts the account anew', async () => {
  const { press } = await openDetails('PayPal');
  await press('Reset expenses');
  screen.getByText(/^All \d+ expenses in PayPal account will be reset/);
  // The row on the details screen has the same text. The dialog is rendered after it, so the last
  // match is the confirming button.
  await act(async () => fireEvent.press(screen.getAllByText('Reset expenses').at(-1) as never));
  await screen.findByText('Account expenses are being reset');
  // The account counts as not synced again after a reset, and the store may learn of it later than
  // the toast appears.
  await waitFor(() => expect(accountAt('PayPal').historical_txns_synced).toBe(false));
});

test.each(['Wells Fargo', 'PNC'])(
  'relinking an account at %s waits for the token of its login',
  async (bank) => {
    // The press comes before there is a token, and that is expected to be reported even though the
    // relink succeeds later.
    expectReports('RelinkTokenAbsent_AccountDetails');
    // The token request is held from the start, so pressing the button leaves the details screen
    // on top until `release`.
    const app = await openList({ before: ({ hold }) => hold('create_link_token') });
    await app.press(new RegExp(getCardTexts(accountAt(bank)).detail));
    await app.press('Relink this account');
    expect(top(app)).toBe('CardDetails');
    app.release();
    await app.settled();
    expect(top(app)).toBe('PlaidLink');
    await app.press('Sign in');
    expect(top(app)).toBe('MyCards');
    const { unlinked, auth_refresh_needed } = accountAt(bank);
    // One check serves both cases: Wells Fargo needs a new login and PNC was unlinked, and after
    // signing in neither flag may remain.
    expect([unlinked, auth_refresh_needed]).toEqual([false, false]);
  },
);

test('what the user unlinks at a bank that works can be linked again', async () => {
  const app = await openList();
  await act(async () => {
    // Calls the service directly, past the screens, so the store knows nothing of it until the
    // list is fetched again on the next line.
    await unlinkAccount(accountAt('Velmor Demo Bank').id, { unlink_reason: 'Other' });
    await dispatch(fetchPlaidAccountInfo());
  });
  expect(accountAt('Velmor Demo Bank').unlinked).toBe(true);
  await app.press(/Velmor Demo Bank checking account/);
  for (const button of ['Relink this account', 'Sign in']) await app.press(button);
  expect(accountAt('Velmor Demo Bank').unlinked).toBe(false);
});

test('an account without a token is not linked anew', async () => {
  expectReports('FetchRelinkTokenFailed', 'RelinkTokenAbsent_AccountDetails');
  // Here the token request fails for good, unlike the held one above, so the press ends in a
  // message and the login never opens.
  const app = await openList({ before: ({ failing }) => failing.add('create_link_token') });
  await app.press(/PNC checking account/);
  await app.press('Relink this account');
  expect(top(app)).toBe('CardDetails');
  screen.getByText('Unable to relink this account. Please try again later.');
});
