/*
 * Runs the PreFinicity screen inside the levels flow with the app's store, while a stub stands in
 * for the web view and lets a test speak as the page. openScreen prepares a user during or after
 * onboarding and returns the means to open the screen, make requests fail and count them. The
 * tests check where the user ends up, what is stored and how often a bank is created. Timers are
 * fake throughout, so time passes only when a test advances it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { addMultiplePlaidAccounts, postPlaidDetails } from '@/services/api/accounts';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { PreFinicityContainerFC } from './PreFinicity';

/**
 * Filled when the web view renders; until then say is undefined and a message goes nowhere.
 */
const mockPage: { say?: (message: string) => void } = {};
jest.mock('@/platform/webView', () => ({
  WebView: ({ onMessage }: { onMessage: (message: string) => void }) => {
    mockPage.say = onMessage;
    return null;
  },
}));

const { dispatch, getState } = store;
const CREATE = '/plaid_item/create_v2/';
const ADDRESS = '/finicity/gen_connect_lite_link/';

type Phase = 'onboarding' | 'onboarded';

/** As it opens after the bank was chosen in the usual link, or by a link from outside. */
const openScreen = async (
  phase: Phase,
  options: { isOpenedByLink?: boolean; prevState?: string } = {},
) => {
  const { failing, unanswered, sent } = await startSession();
  dispatch(setLevelReached(phase === 'onboarded' ? ['tabBarScreens'] : ['ConnectStatementsIntro']));
  // Forgotten after the setup, so that calls made while starting the session do not count.
  forgetRecordedCalls();
  const { container, send, routes } = renderLevels({
    start: 'ConnectStatementsIntro',
    routes: [{ name: phase === 'onboarded' ? 'MyCards' : 'ConnectStatementsIntro' }],
    screens: { PreFinicity: PreFinicityContainerFC },
    others: ['ConnectStatementsIntro', 'LinkMoreAccounts', 'MyCards', 'PlaidLink', 'SelectAccount'],
  });
  return {
    failing,
    unanswered,
    routes,
    open: async () => {
      // During onboarding the flow's own events lead to the screen; in the other cases the test
      // navigates there directly.
      if (phase === 'onboarding' && !options.isOpenedByLink) {
        await send('NEXT');
        // The prevState given here settles where Back leads later, as the last test shows.
        await send('LINK_VIA_FINICITY', { prevState: options.prevState });
        return;
      }
      await act(async () => {
        // After onboarding PlaidLink lies between the opener and this screen, and leaving has to
        // pass over it. A link from outside opens the screen right on the opener.
        if (!options.isOpenedByLink) container.navigate('PlaidLink');
        container.navigate('PreFinicity');
      });
    },
    // Counts requests by the end of their address, whatever the host.
    posts: (end: string) => sent.filter(({ url }) => url.endsWith(end)).length,
  };
};

const press = async (name: string) => {
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
};
const say = (type: string) => act(async () => mockPage.say?.(JSON.stringify({ type, code: 200 })));
/**
 * The Close button belongs to the overlay around the page, so it is there only while the page is
 * open.
 */
const isPageOpen = () => screen.queryByRole('button', { name: 'Close' }) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The remaining timers run while they are still fake, and inside act because they may set state.
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test.each<[Phase, boolean]>([
  ['onboarding', true],
  ['onboarded', false],
])('a finished link leads to the choice of its accounts: %s', async (phase, isFirstLink) => {
  const { open, routes, posts } = await openScreen(phase);
  await open();
  await press('Continue');
  // Both messages arrive within one act, before the first has been dealt with to the end; still
  // only one bank may be created.
  await act(async () => {
    mockPage.say?.('{"type":"done"}');
    mockPage.say?.('{"type":"success"}');
  });
  expect(routes().at(-1)).toBe('SelectAccount');
  expect(posts(CREATE)).toBe(1);
  expect(getState().pendingAccountInfo.new_accounts).toMatchObject([{ mask: '2290' }]);
  expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('READY');
  // Such calls are expected for the first link during onboarding and not for a later one.
  expect(recordedCalls('facebook').length > 0).toBe(isFirstLink);
});

test.each<[Phase, string, string]>([
  ['onboarding', 'refused', 'ConnectStatementsIntro'],
  ['onboarding', 'not saved', 'ConnectStatementsIntro'],
  ['onboarded', 'refused', 'MyCards'],
])('%s: a link that was %s is told, and leads back', async (phase, reason, opener) => {
  const { open, routes, failing } = await openScreen(phase);
  // For a refusal the same kind of bank is linked beforehand, with its accounts added; otherwise
  // the create request itself fails.
  if (reason === 'refused') {
    const { data } = await postPlaidDetails(null, { source: 'FINICITY' });
    await addMultiplePlaidAccounts(data.new_accounts);
  } else failing.add(CREATE);
  await open();
  await press('Continue');
  await say('done');
  expect(isPageOpen()).toBe(false);
  // A failed link must leave nothing pending, neither accounts nor a READY status.
  expect(getState().pendingAccountInfo.new_accounts).toEqual([]);
  expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('IDLE');
  await press('Go back');
  // The whole list is compared, so neither PlaidLink nor PreFinicity may remain on the stack.
  expect(routes()).toEqual([opener]);
});

test('a bank that was linked although the answer was lost is not linked again', async () => {
  const { open, routes, unanswered, posts } = await openScreen('onboarded');
  // The bank is created but the answer gets lost. The count of one below shows that the screen
  // finds it without a second request.
  unanswered.add(CREATE);
  await open();
  await press('Continue');
  await say('done');
  expect(routes().at(-1)).toBe('SelectAccount');
  expect(posts(CREATE)).toBe(1);
});

test('a cancelled page can be opened again', async () => {
  const { open, routes } = await openScreen('onboarding');
  await open();
  // Two rounds, because a state left over from the first cancel would show only at the second
  // opening.
  for (const _ of [1, 2]) {
    await press('Continue');
    expect(isPageOpen()).toBe(true);
    await say('cancel');
    expect(isPageOpen()).toBe(false);
    act(() => jest.advanceTimersByTime(600));
  }
  expect(routes().at(-1)).toBe('PreFinicity');
});

test('without an address the page is asked for once more', async () => {
  const { open, failing, routes } = await openScreen('onboarding');
  // With no address there is no page to show, and the screen offers the way back instead.
  failing.add(ADDRESS);
  await open();
  await press('Continue');
  await press('Go back');
  expect(routes()).toEqual(['ConnectStatementsIntro']);

  await open();
  // The request still fails while the screen opens again, so the page can appear only if the
  // address is requested after this point.
  failing.clear();
  await press('Continue');
  expect(isPageOpen()).toBe(true);
});

// Each row gives a name, the phase, whether a link opened the screen, and the one route that must
// remain.
test.each<[string, Phase, boolean, string]>([
  ['during onboarding', 'onboarding', false, 'ConnectStatementsIntro'],
  ['after it, past the closed link', 'onboarded', false, 'MyCards'],
  ['when a link has opened the screen', 'onboarding', true, 'ConnectStatementsIntro'],
  ['when a link has opened it later', 'onboarded', true, 'MyCards'],
])('the back key leaves %s', async (_, phase, isOpenedByLink, opener) => {
  const { open, routes } = await openScreen(phase, { isOpenedByLink });
  await open();
  await act(async () => {
    // Calls the registered back handlers directly, in place of a key press on the device.
    runHandlers();
  });
  expect(routes()).toEqual([opener]);
});

test('someone with linked accounts is not sent back to the start', async () => {
  const { open, routes } = await openScreen('onboarding', { prevState: 'LinkMoreAccounts' });
  await open();
  await press('Back');
  // The default way back during onboarding is the introduction; here the screen the user came from
  // takes its place.
  expect(routes().at(-1)).toBe('LinkMoreAccounts');
});
