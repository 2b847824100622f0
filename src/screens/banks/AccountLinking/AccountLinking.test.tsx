/*
 * Runs the choice of accounts, the question about their use and the page of linked accounts
 * together, on a simulated session with a backend whose requests can fail, hang or lose their
 * answer. openSelection prepares the session and renders the screens; the small helpers below it
 * press, tick and choose, and move the fake clock on as they go. Results are read in three places:
 * the current route, the requests that were sent, and the accounts the backend holds. The tests
 * cover the plain path, interrupted saving, moving cards, and the ways out.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { PendingAccount } from '@/contract/records/pendingAccounts';
import { renderLevels } from '@/flows/levels/testing';
import { expectReports } from '@/platform/crashReporting/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { postPlaidDetails } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import type { Scenario } from '../../../../backend/scenarios';
import { SelectCardUseTypeFC } from './CardUseType/SelectCardUseType';
import { LinkMoreAccountsFC } from './LinkMoreAccounts/LinkMoreAccounts';
import { fetchPendingAccountInfo } from './pending';
import { SelectAccountFC } from './SelectAccount/SelectAccount';

// Shows the content of a portal in place, so that queries find it without a portal host being
// rendered.
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: ReactNode }) => children,
}));

const { dispatch, getState } = store;

/**
 * The mask is part of the name, 'checking 1111' for example, which is how the tests can find an
 * account by its digits.
 */
const account = (mask: string, subtype = 'checking') => ({
  name: `${subtype} ${mask}`,
  mask,
  subtype,
});

type Options = {
  scenario?: Scenario;
  /** What the bank offers; without a link nothing is pending. */
  offered?: Parameters<typeof postPlaidDetails>[0];
  isOnboarded?: boolean;
  /** Whether the device has heard of the accounts linked before. */
  isKnown?: boolean;
  /** Where onboarding stands. */
  level?: string;
  params?: object;
  /** The screens that found the accounts; they lie below. */
  foundBy?: string[];
};

/**
 * The order matters: the session comes first, then what the device knows and how far onboarding
 * is, then the accounts the bank offers, and the screens last. What it returns either steers the
 * backend during the test or reads the outcome.
 */
const openSelection = async (options: Options) => {
  const { scenario, offered, isOnboarded = false, level = 'SelectAccount', params } = options;
  const { foundBy = ['PlaidLink'] } = options;
  const { failing, unanswered, get, sent, hold, release } = await startSession({ scenario });
  // When skipped, the backend has the accounts linked before, while the store has not heard of
  // them.
  if (options.isKnown !== false) await dispatch(fetchPlaidAccountInfo());
  dispatch(setLevelReached(isOnboarded ? ['tabBarScreens'] : ['SelectAccount']));
  if (offered) {
    // The default bank stands before the spread, so a test that passes its own institution
    // replaces it.
    await postPlaidDetails({
      institution: { institution_id: 'ins_5', name: 'Citibank' },
      ...offered,
    });
  }

  // SelectAccount lies on top of the home and of the screens that found the accounts. The names
  // under others get no component here; they are destinations whose name and params are checked.
  const { route } = renderLevels({
    start: level,
    routes: [
      ...['tabBarScreens', ...foundBy].map((name) => ({ name })),
      { name: 'SelectAccount', params },
    ],
    screens: {
      SelectAccount: SelectAccountFC,
      SelectCardUseType: SelectCardUseTypeFC,
      LinkMoreAccounts: LinkMoreAccountsFC,
    },
    others: [
      'tabBarScreens',
      'PlaidLink',
      'PreFinicity',
      'MyCards',
      'EditMortgagePlaid',
      'FetchingExpenses',
    ],
  });
  // The pending accounts arrive after the first render, as an update to a mounted screen. The pass
  // of 0 ms lets timers that are already due run.
  await act(() => dispatch(fetchPendingAccountInfo()));
  await pass(0);
  return {
    failing,
    unanswered,
    // Asks the backend and not the store, so it also shows accounts whose saving the app never
    // heard about.
    linked: async () => {
      const accounts = await get<LinkedAccount[]>('/plaid_account/');
      return accounts.map(({ mask, unlinked }) => (unlinked ? `${mask} unlinked` : mask));
    },
    hold,
    release,
    route,
    // One entry for each request, each a list of mask and use, such as [['1111', 'BU']]. Attempts
    // are counted whether or not they succeeded.
    saved: () =>
      sent
        .filter(({ method, url }) => method === 'POST' && url.endsWith('/plaid_account/'))
        .map(({ data }) =>
          (data.accounts as PendingAccount[]).map((one) => [one.mask, one.card_usage_type]),
        ),
  };
};

/**
 * Advancing inside act lets the updates caused by timers and promises render before the next
 * check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The lowest one: the arrow in the corner is called "Back" too. */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
/**
 * The default second leaves time for a transition to finish. A shorter wait, such as 100, puts the
 * next action in the middle of it.
 */
const press = async (name: string, milliseconds = 1000) => {
  fireEvent.press(button(name));
  await pass(milliseconds);
};
/**
 * Toggles: a second call for the same mask ticks the account again.
 */
const tick = async (mask: string) => {
  fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(mask) }));
  await pass(600);
};
const choose = (use: string) => fireEvent.press(screen.getByRole('radio', { name: use }));

const BUSINESS = 'Business expenses only';
const PERSONAL = 'Personal expenses only';
const BOTH = 'Business and personal expenses';

// pass moves the fake clock, so it has to be installed before a test opens the screens.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a new user chooses accounts, says what they are used for, and sees them linked', async () => {
  const accounts = [account('1111'), account('2222'), account('3333', 'mortgage'), account('4444')];
  const { route, saved, failing } = await openSelection({ offered: { accounts } });
  // Found accounts start out ticked, so four are selected before anything is pressed.
  expect(screen.getByText('4 selected')).toBeTruthy();
  await tick('4444');
  expect(screen.getByText('3 selected')).toBeTruthy();
  await press('Next');

  // Three accounts are still ticked, but the mortgage is not asked about, which leaves two
  // questions.
  expect(screen.getByText('Account: 1/2')).toBeTruthy();
  expect(button('Next')).toBeDisabled();
  choose(BUSINESS);
  await press('Next');
  expect(screen.getByText('Account: 2/2')).toBeTruthy();
  choose(BOTH);

  // The first attempt to save fails: the screen must stay and keep the answer, so that a second
  // press is enough.
  failing.add('POST /api/plaid_account/');
  await press('Next');
  expect(route()?.name).toBe('SelectCardUseType');
  expect(screen.getByRole('radio', { name: BOTH })).toBeChecked();
  failing.clear();
  await press('Next');

  // The last request is the one that succeeded. The mortgage went along as 'PL' without a
  // question, and the unticked 4444 is missing.
  expect(saved().at(-1)).toEqual([
    ['1111', 'BU'],
    ['2222', 'PL_BU'],
    ['3333', 'PL'],
  ]);
  expect(route()?.name).toBe('LinkMoreAccounts');
  expect(screen.getByText('Total added so far (3)')).toBeTruthy();
  expect(screen.getByText('Business only')).toBeTruthy();
  // The hardware back has no effect here: the accounts are linked, and the way on is by the
  // buttons.
  act(() => void runHandlers());
  expect(route()?.name).toBe('LinkMoreAccounts');
  await press('Link another account');
  expect(route()).toMatchObject({ name: 'PlaidLink', params: { prevState: 'LinkMoreAccounts' } });
});

test.each([false, true])(
  'a step back while the accounts are being saved ends at the linked ones all the same (onboarded: %s)',
  async (isOnboarded) => {
    const accounts = [account('1111')];
    const { hold, release, route } = await openSelection({ isOnboarded, offered: { accounts } });
    await press('Next');
    choose(BUSINESS);
    // Keeps the answer back until release, which leaves room to step back while the request is
    // under way.
    hold('/plaid_account/');
    await press('Next');
    act(() => void runHandlers());
    await pass(1000);
    expect(route()?.name).toBe('SelectAccount');
    // What is on its way can no longer be unticked.
    await tick('1111');
    expect(screen.getByRole('checkbox', { name: /1111/ })).toBeChecked();
    release();
    await waitFor(() => expect(route()?.name).toBe('LinkMoreAccounts'));
  },
);

describe('after an answer was lost', () => {
  // Brings about a save that the backend has carried out and the app takes for failed, then steps
  // back. The caller goes on from there with another choice.
  const openAfterLoss = async () => {
    const accounts = [account('1111'), account('2222')];
    const { unanswered, linked, route } = await openSelection({ offered: { accounts } });
    await press('Next');
    choose(BUSINESS);
    await press('Next');
    choose(BUSINESS);
    unanswered.add('/plaid_account/');
    await press('Next');
    expect(route()?.name).toBe('SelectCardUseType');
    // Both accounts are linked although the screen did not move on; that mismatch is what the
    // tests below depend on.
    expect(await linked()).toEqual(['1111', '2222']);
    unanswered.clear();
    act(() => void runHandlers());
    await pass(1000);
    return { linked, arrive: () => waitFor(() => expect(route()?.name).toBe('LinkMoreAccounts')) };
  };

  test('an account that is unticked does not stay linked', async () => {
    const { linked, arrive } = await openAfterLoss();
    await tick('2222');
    // The use of 1111 is remembered from before, so two presses lead through both screens without
    // a new choice.
    await press('Next');
    await press('Next');
    await arrive();
    // The second save has to undo the link of 2222 as well, since the first one had already
    // reached the backend.
    expect(await linked()).toEqual(['1111']);
  });

  test('another bank that is linked later takes no account away', async () => {
    const { linked, arrive } = await openAfterLoss();
    const institution = { institution_id: 'ins_3', name: 'Chase' };
    // This time the accounts that are absent from the new offer belong to another bank, so their
    // absence must not be read as unticking.
    await postPlaidDetails({ institution, accounts: [account('3333')] });
    await act(() => dispatch(fetchPendingAccountInfo()));
    await press('Next');
    choose(BUSINESS);
    await press('Next');
    await arrive();
    expect(await linked()).toEqual(['1111', '2222', '3333']);
  });
});

test('a use chosen while the cards move never lands on another account', async () => {
  const accounts = [account('1111'), account('2222'), account('3333')];
  const { saved } = await openSelection({ offered: { accounts } });
  await press('Next');
  // Reads the uses from the store in the order of the accounts; undefined stands for a question
  // not yet answered.
  const uses = () => getState().pendingAccountInfo.new_accounts.map((one) => one.card_usage_type);
  choose(BUSINESS);
  await press('Next');
  choose(PERSONAL);
  // After 100 ms the cards are still moving to the third account. The choice and the step back
  // that follow must both be ignored.
  await press('Next', 100);
  choose(BOTH);
  await press('Back', 100);
  await pass(1000);
  expect(screen.getByText('Account: 3/3')).toBeTruthy();
  // The BOTH pressed during the movement has reached neither the second account nor the third.
  expect(uses()).toEqual(['BU', 'PL', undefined]);
  choose(BOTH);
  // Now the step back counts, and the Next pressed while the cards move does not: otherwise the
  // position would be 3/3 again.
  await press('Back', 100);
  await press('Next');
  expect(saved()).toEqual([]);
  expect(screen.getByText('Account: 2/3')).toBeTruthy();
  expect(screen.getByRole('radio', { name: PERSONAL })).toBeChecked();
});

describe('with nothing to choose', () => {
  test('no account ticked: the button waits for a choice', async () => {
    await openSelection({ offered: { accounts: [account('1111')] } });
    await tick('1111');
    expect(button('Next')).toBeDisabled();
    // Ticking the account again brings the button back, so the empty choice is not a dead end.
    await tick('1111');
    expect(button('Next')).toBeEnabled();
  });

  test('accounts saved before a restart: onboarding goes on, also when only the backend knows them', async () => {
    // With isKnown false the store starts without the linked accounts, and the screen has to learn
    // of them from the backend. Each round opens its own session, hence the unmount.
    for (const isKnown of [true, false]) {
      const { route } = await openSelection({ scenario: 'returning', isKnown });
      expect(route()?.name).toBe('LinkMoreAccounts');
      screen.unmount();
    }
  });

  test('no account at all: a bank can be connected', async () => {
    const { route } = await openSelection({});
    await press('Connect your account');
    // The bank connection is told a different previous state here than after an expired link,
    // where it is 'SelectAccount'.
    const params = { prevState: 'ConnectStatementsIntro' };
    expect(route()).toMatchObject({ name: 'PlaidLink', params });
  });

  test('after onboarding nothing is lost, so nothing is asked on leaving', async () => {
    const { route } = await openSelection({ scenario: 'returning', isOnboarded: true });
    // The accounts of this scenario are linked already, yet an onboarded user stays on the screen
    // and may add a bank instead of being moved on.
    expect(button('Connect your account')).toBeEnabled();
    await press('Back');
    expect(route()?.name).toBe('tabBarScreens');
  });
});

test('a link that opens the choice in another level leads back to that', async () => {
  // Nothing is offered and the level is not the one of the choice, so the screen gives way to
  // PlaidLink without a press.
  const { route } = await openSelection({ level: 'LinkMoreAccounts' });
  expect(route()?.name).toBe('PlaidLink');
});

describe('accounts without a question about their use', () => {
  const PNC = { institution_id: 'ins_13', name: 'PNC' };
  const mortgage = account('3333', 'mortgage');

  // Each row holds a title, the accounts offered, the pairs expected in the request, and the route
  // after onboarding. In the first row 6052 is saved though the bank did not offer it: it comes
  // from the scenario and keeps its use, 'PL_BU'.
  test.each([
    [
      'mortgages and unlinked accounts',
      [mortgage],
      [
        ['3333', 'PL'],
        ['6052', 'PL_BU'],
      ],
      'LinkMoreAccounts',
    ],
    ['only unlinked accounts', [account('6052')], [['6052', 'PL_BU']], 'MyCards'],
  ])('%s are saved at once', async (_, accounts, expected, routeAfter) => {
    const offered = { accounts, institution: PNC };
    const during = await openSelection({ scenario: 'expired-bank', offered });
    // The label depends on the row: with a mortgage in the offer it is the usual Next, with
    // nothing but unlinked accounts it speaks of relinking.
    await press(accounts[0] === mortgage ? 'Next' : 'Relink accounts');
    expect(during.saved()).toEqual([expected]);
    // During onboarding both rows end at the same page; the route of the row applies to the second
    // run alone.
    expect(during.route()?.name).toBe('LinkMoreAccounts');
    screen.unmount();

    const after = await openSelection({ scenario: 'expired-bank', offered, isOnboarded: true });
    await press(accounts[0] === mortgage ? 'Next' : 'Relink accounts');
    expect(after.route()?.name).toBe(routeAfter);
  });

  test('mortgages linked for a deduction lead back to it', async () => {
    const { route, saved } = await openSelection({
      scenario: 'returning',
      isOnboarded: true,
      params: { from_mortgage: true, APP_FLOW: 'MyMortgage' },
      offered: { accounts: [mortgage, account('1111')] },
    });
    // Coming from the deduction, the checking account 1111 is not asked about either and is saved
    // as 'PL' like the mortgage.
    await press('Continue');
    expect(saved()).toEqual([
      [
        ['3333', 'PL'],
        ['1111', 'PL'],
      ],
    ]);
    // The ids are known once the accounts are linked, so they are looked up by mask after saving.
    const ids = getState()
      .plaidAccountInfo.plaidAccounts.filter(({ mask }) => mask === '3333')
      .map(({ id }) => id);
    expect(ids).toHaveLength(1);
    // Just the mortgage is handed back to the deduction; 1111 is linked but not among the ids.
    expect(route()).toMatchObject({
      name: 'EditMortgagePlaid',
      params: { APP_FLOW: 'MyMortgage', mortgage_acc_ids: ids },
    });
  });
});

test('leaving asks first, and skipping forgets the found accounts', async () => {
  expectReports('ClearPendingAccountsApiFailed');
  const { route, failing } = await openSelection({
    scenario: 'returning',
    isOnboarded: true,
    offered: { accounts: [account('1111')] },
  });
  // The hardware back opens the question instead of leaving. Finishing the linking closes it and
  // stays on the screen.
  act(() => void runHandlers());
  await press('Finish account linking');
  expect(screen.queryByText('Skip')).toBeNull();
  expect(route()?.name).toBe('SelectAccount');

  act(() => void runHandlers());
  // The accounts must be forgotten by the backend before the screen is left, so a failure shows an
  // error page, and going back from it finds the selection unchanged.
  failing.add('/clear_pending_account/');
  await press('Skip');
  expect(screen.getByText('An Error Occurred')).toBeTruthy();
  failing.clear();
  await press('Go back');
  expect(screen.getByText('1 selected')).toBeTruthy();

  act(() => void runHandlers());
  await press('Skip');
  expect(route()?.name).toBe('tabBarScreens');
  // Fetched again to show that the backend has dropped the accounts, not merely the store.
  await act(() => dispatch(fetchPendingAccountInfo()));
  expect(getState().pendingAccountInfo.new_accounts).toEqual([]);
});

// Each row has one argument that is itself a list, hence the double brackets: first no screen
// between home and the choice, then two.
test.each([[[]], [['PlaidLink', 'PreFinicity']]])(
  'the page of an error is left at once, with the link that lies below: %s',
  async (foundBy) => {
    expectReports('ClearPendingAccountsApiFailed');
    const { route, failing } = await openSelection({
      scenario: 'returning',
      isOnboarded: true,
      offered: { accounts: [account('1111')] },
      foundBy,
    });
    failing.add('/clear_pending_account/');
    act(() => void runHandlers());
    await press('Skip');
    expect(screen.getByText('An Error Occurred')).toBeTruthy();
    // On the error page the hardware back asks nothing more, and the screens that found the
    // accounts are left along with it.
    act(() => void runHandlers());
    await pass(1000);
    expect(route()?.name).toBe('tabBarScreens');
  },
);

// The offered account 8888 does not lead to a choice here: the page names the bank whose
// connection timed out, and its button leads to connecting again, with SelectAccount as the
// previous state.
test('a link that has expired can only be connected again', async () => {
  const { route } = await openSelection({
    scenario: 'expired-bank',
    offered: {
      accounts: [account('8888')],
      institution: { institution_id: 'ins_4', name: 'Wells Fargo' },
    },
  });
  expect(screen.getByText('Your connection to Wells Fargo has timed out')).toBeTruthy();
  await press('Connect your account');
  expect(route()).toMatchObject({ name: 'PlaidLink', params: { prevState: 'SelectAccount' } });
});
