/*
 * Drives both intervention screens from choosing a bank to the screen where the flow ends, using
 * the app's store and service functions against a chosen scenario. openApp has to come first: it
 * starts the session, seeds accounts, loads them into the store and renders the levels. Tests then
 * move with linkAt, press, choose and pressBackKey, and wait with arriveAt. Outcomes are read from
 * the route, the visible texts, the store or the list of sent requests.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { renderLevels } from '@/flows/levels/testing';
import { ToastBarProvider } from '@/kit/ToastBar';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { LocalBankSheetHost } from '@/screens/banks/BankLinking/LocalBankSheet';
import LocalBankSheet from '@/screens/banks/BankLinking/LocalBankSheet/LocalBankSheet';
import { PlaidLinkContainer } from '@/screens/banks/BankLinking/PlaidLink/PlaidLinkContainer';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { addMultiplePlaidAccounts, postPlaidDetails, unlinkAccount } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import type { Scenario } from '../../../../../backend/scenarios';
import { ExpiredAccountIntervention } from './ExpiredAccountIntervention';
import { OauthDropIntervention } from './OauthDropIntervention';

// Renders portal content in place, so that sheets belong to the tree that the queries search.
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: ReactNode }) => children,
}));

const { dispatch, getState } = store;

/**
 * The sheet host comes after the screens, so its buttons are also last in the tree, which `press`
 * relies on.
 */
const App = ({ children }: { children: ReactNode }) => (
  <ToastBarProvider>
    {children}
    <LocalBankSheetHost Sheet={LocalBankSheet} />
  </ToastBarProvider>
);

/**
 * The name has to equal the "Chase" that tests pass to linkAt, since linkAt compares the two to
 * decide whether a sign-in follows.
 */
const CHASE = { institution_id: 'ins_56', name: 'Chase' };

/**
 * Accounts are picked for unlinking by their digits alone, so these should differ across all
 * logins of a test.
 */
type Options = {
  scenario?: Scenario;
  isOnboarded?: boolean;
  /** Accounts at Chase by their last digits, login by login; those in `unlinked` were unlinked. */
  chase?: string[][];
  unlinked?: string[];
};

const openApp = async (options: Options) => {
  const { isOnboarded = false, chase = [], unlinked = [] } = options;
  // An explicit scenario wins; otherwise it follows from isOnboarded.
  const { scenario = isOnboarded ? 'returning' : 'onboarding' } = options;
  const { failing, sent } = await startSession({ scenario });
  // Logins are added one after another to keep their order, which the tests choosing a "2nd
  // username" count on.
  for (const [login, masks] of chase.entries()) {
    const { data } = await postPlaidDetails({
      public_token: `x-login-${login}`,
      institution: CHASE,
      accounts: masks.map((mask) => ({ name: 'Checking', mask, subtype: 'checking' })),
    });
    // Unlinking needs the id that an account gets only when it is added, so it cannot happen any
    // earlier.
    const { accounts } = (await addMultiplePlaidAccounts(data.new_accounts)).data;
    for (const { id, mask } of accounts) {
      if (unlinked.includes(mask)) await unlinkAccount(id, { unlink_reason: 'test' });
    }
  }
  // Brings the seeded accounts into the store before the first render, as the screens start from
  // what is linked already.
  await dispatch(fetchPlaidAccountInfo());
  dispatch(setLevelReached(isOnboarded ? ['tabBarScreens'] : ['SelectAccount']));

  // The link and the two interventions are real components. The others are given by name only,
  // which is enough for arriveAt to tell where the flow ended.
  const { container, send, route } = renderLevels({
    start: 'LinkMoreAccounts',
    screens: { PlaidLink: PlaidLinkContainer, OauthDropIntervention, ExpiredAccountIntervention },
    others: ['ConnectStatementsIntro', 'SelectAccount', 'LinkMoreAccounts', 'MyCards'],
    wrapper: App,
  });
  return {
    failing,
    sent,
    linkAt: async (bank: string) => {
      // A fresh key for each call keeps the params of repeated links within one test apart.
      const params = { invokeKey: `${Math.random()}`, prevState: 'LinkMoreAccounts' };
      // After onboarding the link is opened by navigating to it; during onboarding the flow gets
      // there through an event.
      if (isOnboarded) {
        await act(async () => container.navigate('PlaidLink', params, { pop: true }));
      } else await send('LINK_MORE', params);
      await press(bank);
      // This one is stopped at once, on this platform.
      if (bank === CHASE.name) return;
      // Other banks reach their intervention only after signing in and confirming the accounts.
      await press('Sign in');
      await press('Continue');
    },
    // Reads the route anew on each try, since the flow may still be on its way when this is
    // called.
    arriveAt: (name: string) => waitFor(() => expect(route()?.name).toBe(name)),
  };
};

/** The lowest one: sheets and their pages lie over the screen. */
const press = async (name: string | RegExp) => {
  // Waits for the button and rejects when none turns up, so the list is not empty when its last
  // entry is taken.
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => {
    fireEvent.press(buttons[buttons.length - 1]!);
  });
};
const choose = async (name: RegExp) => {
  const option = await screen.findByRole('radio', { name });
  await act(async () => {
    fireEvent.press(option);
  });
};
/**
 * Runs the registered back handlers directly in place of a hardware key.
 */
const pressBackKey = () => act(async () => void runHandlers());

const accountsAt = (bank: string) =>
  getState().plaidAccountInfo.plaidAccounts.filter(
    ({ plaid_institution }) => plaid_institution.name === bank,
  );

describe('an expired login', () => {
  const BANK = 'Test: expired login';

  test('is renewed during onboarding, which then goes on', async () => {
    const { linkAt, arriveAt } = await openApp({});
    await linkAt(BANK);
    await arriveAt('ExpiredAccountIntervention');
    await screen.findByText(/We found 2 accounts unlinked from the bank/);
    expect(screen.getByText('2 accounts that require action')).toBeTruthy();
    // That of the bank link below.
    expect(screen.getAllByRole('button', { name: 'Back' })).toHaveLength(1);
    // During onboarding the key does not leave this screen: the relink button is still there for
    // the next step.
    await pressBackKey();
    await press('Relink accounts');
    await press('Sign in');
    await arriveAt('LinkMoreAccounts');
    // One sign-in renews both accounts, since they belong to the same login.
    expect(accountsAt(BANK).map((one) => one.auth_refresh_needed)).toEqual([false, false]);
  });

  test('that is not renewed leads back to where the bank was linked', async () => {
    const { linkAt, arriveAt } = await openApp({});
    // Both ways of leaving run in one session, which also shows that the bank can be linked again
    // after the first was given up.
    for (const leave of [() => press('Close'), pressBackKey]) {
      await linkAt(BANK);
      await arriveAt('ExpiredAccountIntervention');
      await press('Relink accounts');
      await leave();
      await arriveAt('LinkMoreAccounts');
    }
  });

  test('after onboarding', async () => {
    // The scenario replaces the default "returning" one, because this test needs an expired login
    // from the start.
    const { linkAt, arriveAt } = await openApp({ isOnboarded: true, scenario: 'expired-bank' });
    for (const leave of [() => press('Back'), pressBackKey]) {
      await linkAt('Wells Fargo');
      await arriveAt('ExpiredAccountIntervention');
      await leave();
      await arriveAt('LinkMoreAccounts');
    }
    await linkAt('Wells Fargo');
    await screen.findByText(/We found 1 account unlinked/);
    await press('Relink accounts');
    await press('Sign in');
    await arriveAt('MyCards');
    // toMatchObject also compares the length of arrays, so this checks that the bank still has
    // exactly one account.
    expect(accountsAt('Wells Fargo')).toMatchObject([{ auth_refresh_needed: false }]);
  });

  test('whose link has expired gets another link', async () => {
    const { linkAt, arriveAt, sent } = await openApp({});
    await linkAt(BANK);
    await press('Relink accounts');
    // Counts the requests that carry an item_id. It is a function because `sent` keeps growing,
    // and `before` is taken before the sign-in fails, so exactly one further request must follow.
    const links = () => sent.filter(({ data }) => data?.item_id !== undefined).length;
    const before = links();
    await press('Let the sign-in fail');
    await press('The link has expired');
    await arriveAt('LinkMoreAccounts');
    await waitFor(() => expect(links()).toBe(before + 1));
  });

  test('without the token to renew it: the button asks again, and is no dead end', async () => {
    expectReports('FetchRelinkTokenFailed', 'RelinkTokenAbsent_ExpiredAccountIntervention');
    const { linkAt, arriveAt, failing } = await openApp({});
    // Set before linking, so the token is already lacking when the intervention opens.
    failing.add('item_id');
    await linkAt(BANK);
    await press('Relink accounts');
    await screen.findByText('An Error Occurred');
    await press('Go back');
    await screen.findByText('Select your bank');
    await press('Close');
    await arriveAt('LinkMoreAccounts');

    await linkAt(BANK);
    await screen.findByText('2 accounts that require action');
    // Cleared while the intervention is open: the relink button can now succeed only by asking for
    // the token again.
    failing.clear();
    await press('Relink accounts');
    await press('Sign in');
    await arriveAt('LinkMoreAccounts');
  });
});

describe('a bank whose second login cuts off the first', () => {
  const CONNECT = 'Connect more accounts';
  const RELINK = 'Relink my unlinked accounts';
  // Collects the titles in tree order, so comparing with toEqual checks which button comes first
  // as well as which are there.
  const buttonTitles = () =>
    screen
      .getAllByRole('button', { name: new RegExp(`${CONNECT}|${RELINK}`) })
      .map((button) => within(button).getByText(/accounts$/).props.children);

  // With only linked accounts there is nothing to relink, so one button remains. With only
  // unlinked ones relinking is offered first.
  test.each([
    ['linked', [], '1 account is linked so far', [CONNECT]],
    ['unlinked', ['1111'], '1 account is in unlinked state', [RELINK, CONNECT]],
  ])('says which accounts are %s and what can be done', async (_, unlinked, text, buttons) => {
    const { linkAt, arriveAt } = await openApp({ chase: [['1111']], unlinked });
    await linkAt('Chase');
    await arriveAt('OauthDropIntervention');
    expect(screen.getByText(text)).toBeTruthy();
    expect(buttonTitles()).toEqual(buttons);
    await pressBackKey();
    await arriveAt('LinkMoreAccounts');
  });

  test.each([false, true])('onboarded %s: brings unlinked accounts back', async (isOnboarded) => {
    const chase = [['1111', '2222', '3333']];
    const unlinked = ['1111', '2222'];
    const { linkAt, arriveAt } = await openApp({ isOnboarded, chase, unlinked });
    await linkAt('Chase');
    await screen.findByText('1 account is linked so far');
    // One of the three accounts is still linked, which puts connecting first and relinking second.
    expect(buttonTitles()).toEqual([CONNECT, RELINK]);
    await press(RELINK);
    // Closing the link leads back to the intervention here, whereas giving up on an expired login
    // leads to where the bank was linked.
    await press('Close');
    await arriveAt('OauthDropIntervention');
    await pressBackKey();
    await arriveAt('LinkMoreAccounts');
    await linkAt('Chase');
    await press(RELINK);
    await press('Sign in');
    await arriveAt(isOnboarded ? 'MyCards' : 'LinkMoreAccounts');
    // Both unlinked accounts share a login, so a single sign-in brings them back, and 3333 stays
    // linked.
    expect(accountsAt('Chase').map((account) => account.unlinked)).toEqual([false, false, false]);
  });

  // The unlinked accounts belong to two logins and one sign-in covers only one of them. Choosing
  // the second brings back 3333 and leaves 1111 and 2222 unlinked.
  test('with unlinked accounts of two logins asks for which', async () => {
    const chase = [['1111', '2222'], ['3333']];
    const unlinked = ['1111', '2222', '3333'];
    const { linkAt, arriveAt } = await openApp({ chase, unlinked });
    await linkAt('Chase');
    await press(RELINK);
    await choose(/Group with 2nd username: 1 account unlinked/);
    await press('Continue');
    await press('Sign in');
    await arriveAt('LinkMoreAccounts');
    expect(accountsAt('Chase').map((account) => account.unlinked)).toEqual([true, true, false]);
  });

  // The columns are the title, the digits by login, the unlinked ones, the options chosen in turn,
  // and the known accounts expected among those offered. Two linked logins need two choices: first
  // that an existing username is used, then which.
  test.each([
    ['the login used before', [['1111']], [], [/existing username/], ['1111']],
    ['a login without linked accounts', [['1111']], ['1111'], [/existing username/], ['1111']],
    [
      'one of two logins',
      [['1111'], ['2222']],
      [],
      [/existing username/, /2nd username/],
      ['2222'],
    ],
    ['another login', [['1111']], [], [/different username/], []],
  ])('connects more accounts by %s', async (_, chase, unlinked, options, known) => {
    // Both states run in one test, so the tree is unmounted at the end of each round before the
    // next session starts.
    for (const isOnboarded of [false, true]) {
      const { linkAt, arriveAt } = await openApp({ isOnboarded, chase, unlinked });
      await linkAt('Chase');
      await press(CONNECT);
      for (const option of options) {
        await choose(option);
        await press('Continue');
      }
      await press('Sign in');
      const offered = await screen.findAllByRole('checkbox');
      // An offered account counts as known when its label contains seeded digits. Known ones come
      // first, followed by three new ones: the second of two logins gives true, false, false,
      // false, and a different login three times false.
      const isKnown = offered.map(({ props }) =>
        chase.flat().some((mask) => props.accessibilityLabel.includes(mask)),
      );
      expect(isKnown).toEqual([...known.map(() => true), false, false, false]);
      await press('Continue');
      await arriveAt('SelectAccount');
      screen.unmount();
    }
  });

  test('keeps the choice when the link cannot be opened', async () => {
    expectReports('plaidLinkTokenWithAccountSelectionFailed');
    const { linkAt, failing } = await openApp({ chase: [['1111']] });
    await linkAt('Chase');
    await press(CONNECT);
    await choose(/existing username/);
    // Set only after the choice was made, so that the failure hits the opening of the link and not
    // an earlier step.
    failing.add('account_selection_enabled');
    await press('Continue');
    await screen.findByText('An Error Occurred');
    await press('Go Back');
    expect(screen.queryByText('An Error Occurred')).toBeNull();
    // Going back hides the error but leaves the sheet with its selection, so the user can simply
    // continue again.
    expect(screen.getByRole('radio', { name: /existing username/ })).toBeChecked();
  });
});
