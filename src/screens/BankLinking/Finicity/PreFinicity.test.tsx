/*
 * Runs the Finicity screen with the real store, a levels service and a backend started in the
 * test, while the web page and the source of back key presses are replaced. openScreen prepares
 * all of this and returns handles; a test then calls open, presses buttons by their label and
 * speaks for the page through say. The results are read from the route stack, the store and the
 * requests sent.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/common/navigation/testing';
import { LevelsMachineContext, type LevelsMachineContextValue } from '@/flows/levels/context';
import { allBucketIdSelectors, experimentConfigGenerator } from '@/flows/levels/machine';
import { type NavigationHandle, updateNavigation } from '@/flows/levels/navigation';
import { createLevelsService } from '@/flows/levels/service';
import { runHandlers } from '@/platform/hardwareBack/handlers';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { setLevelReached } from '@/services/actions/bookkeeping';
import { addMultiplePlaidAccounts, postPlaidDetails } from '@/services/api/accounts';
import { talkTo } from '@/services/api/testing';
import { verifyOtp } from '@/services/api/users';
import { setAuthToken } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';
import { KNOWN_USER } from '../../../../backend/scenarios';
import { startBackend } from '../../../../backend/testing';
import { PreFinicityContainerFC } from './PreFinicity';

/**
 * Holds the message callback of the page rendered last. The name has to begin with mock, because
 * jest lifts mock factories to the top and lets them refer only to outer variables named so.
 */
const mockPage: { say?: (message: string) => void } = {};
jest.mock('@/platform/webView', () => ({
  WebView: ({ onMessage }: { onMessage: (message: string) => void }) => {
    mockPage.say = onMessage;
    return null;
  },
}));
// Handlers go into the plain list that runHandlers calls, so a test can press the back key; those
// registered inside a modal are dropped.
jest.mock('@/platform/hardwareBack', () => ({
  onHardwareBack: jest.requireActual('@/platform/hardwareBack/handlers').addHandler,
  onHardwareBackInModal: () => () => {},
}));

const { dispatch, getState } = store;
const Stack = createPlainStack();
const Other = () => null;
/**
 * Neighbours of the tested screen; they draw nothing, since just their names in the route stack
 * matter.
 */
const OTHERS = ['ConnectStatementsIntro', 'MyCards', 'PlaidLink', 'SelectAccount'];
const CREATE = '/plaid_item/create_v2/';
const ADDRESS = '/finicity/gen_connect_lite_link/';

type Phase = 'onboarding' | 'onboarded';

/** As it opens after the bank was chosen in the usual link, or by a link from outside. */
const openScreen = async (phase: Phase, options: { isOpenedByLink?: boolean } = {}) => {
  // The logout has to follow the restoring, so that it also resets what was restored.
  await persistor.restored;
  dispatch({ type: USER_LOGOUT });
  // Path endings that answer with status 500. The set is read at each request, so a test may fill
  // or clear it after the screen is set up.
  const failing = new Set<string>();
  const { app } = startBackend({ scenario: 'onboarding' });
  const sent = talkTo({
    request: (path, init) =>
      [...failing].some((end) => path.endsWith(end))
        ? Response.json({}, { status: 500 })
        : app.request(path, init),
  });
  const { headers } = await verifyOtp({ to: KNOWN_USER, otp: '123456', new_user: true });
  await setAuthToken(headers.authorization);
  dispatch(setLevelReached(phase === 'onboarded' ? ['tabBarScreens'] : ['ConnectStatementsIntro']));
  // Forgets what the setup itself recorded, so that later checks see the calls of the test alone.
  forgetRecordedCalls();

  const service = createLevelsService(
    (state) => experimentConfigGenerator(allBucketIdSelectors(getState()), state),
    'ConnectStatementsIntro',
  );
  service.start();
  const container = createNavigationContainerRef<ParamListBase>();
  // The state in this tuple is the one at the start and is not renewed as the machine moves;
  // whoever needs the current state must ask the service.
  const value = {
    levelsMachine: [service.getState(), service.send, service],
  } as unknown as LevelsMachineContextValue;
  const start = phase === 'onboarded' ? 'MyCards' : 'ConnectStatementsIntro';
  render(
    <Provider store={store}>
      <LevelsMachineContext.Provider value={value}>
        <NavigationContainer ref={container} initialState={{ routes: [{ name: start }] }}>
          <Stack.Navigator>
            {OTHERS.map((name) => (
              <Stack.Screen key={name} name={name} component={Other} />
            ))}
            <Stack.Screen name="PreFinicity" component={PreFinicityContainerFC} />
          </Stack.Navigator>
        </NavigationContainer>
      </LevelsMachineContext.Provider>
    </Provider>,
  );
  // Only during onboarding does the machine move the navigator. The subscription comes after
  // render, because the container ref needs a mounted navigator.
  if (phase === 'onboarding') {
    act(() => {
      service.subscribe((state) =>
        updateNavigation(container as unknown as NavigationHandle, dispatch, state),
      );
    });
  }
  // There are three ways in: two machine events during onboarding, PlaidLink and then PreFinicity
  // afterwards, or PreFinicity alone when a link opened it.
  const open = () =>
    act(async () => {
      if (phase === 'onboarding' && !options.isOpenedByLink) {
        service.send('NEXT');
        service.send('LINK_VIA_FINICITY');
        return;
      }
      if (!options.isOpenedByLink) container.navigate('PlaidLink');
      container.navigate('PreFinicity');
    });
  return {
    failing,
    open,
    routes: () => (container.getRootState()?.routes ?? []).map(({ name }) => name),
    posts: (end: string) => sent.filter(({ url }) => url.endsWith(end)).length,
  };
};

const press = async (name: string) => {
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
};
/**
 * Needs a page that has been rendered: before the first one there is no callback, and the message
 * is dropped.
 */
const say = (type: string) => act(async () => mockPage.say?.(JSON.stringify({ type, code: 200 })));
const isPageOpen = () => screen.queryByRole('button', { name: 'Close' }) !== null;

beforeEach(() => jest.useFakeTimers());
// Pending timers must run while the fake clock is still in place, since the real one knows nothing
// of them.
afterEach(async () => {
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
  // The page reports its end twice within one act, and the single post checked below shows that
  // both messages count as one link.
  await act(async () => {
    mockPage.say?.('{"type":"done"}');
    mockPage.say?.('{"type":"success"}');
  });
  expect(routes().at(-1)).toBe('SelectAccount');
  expect(posts(CREATE)).toBe(1);
  expect(getState().pendingAccountInfo.new_accounts).toMatchObject([{ mask: '2290' }]);
  expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('READY');
  expect(recordedCalls('facebook').length > 0).toBe(isFirstLink);
});

test.each<[Phase, string, string]>([
  ['onboarding', 'refused', 'ConnectStatementsIntro'],
  ['onboarding', 'not saved', 'ConnectStatementsIntro'],
  ['onboarded', 'refused', 'MyCards'],
])('%s: a link that was %s is told, and leads back', async (phase, reason, opener) => {
  const { open, routes, failing } = await openScreen(phase);
  // Linking the same accounts beforehand makes the backend refuse them later; in the other case
  // the request itself fails.
  if (reason === 'refused') {
    const { data } = await postPlaidDetails(null, { source: 'FINICITY' });
    await addMultiplePlaidAccounts(data.new_accounts);
  } else failing.add(CREATE);
  await open();
  await press('Continue');
  await say('done');
  expect(isPageOpen()).toBe(false);
  expect(getState().pendingAccountInfo.new_accounts).toEqual([]);
  expect(getState().persistedUserData.finishAccountLinkBottomSheetStatus).toBe('IDLE');
  await press('Go back');
  expect(routes()).toEqual([opener]);
});

test('a cancelled page can be opened again', async () => {
  const { open, routes } = await openScreen('onboarding');
  await open();
  for (const _ of [1, 2]) {
    await press('Continue');
    expect(isPageOpen()).toBe(true);
    await say('cancel');
    expect(isPageOpen()).toBe(false);
    // The fake clock stands still by itself, so timers due after the cancel have to be run before
    // the next press.
    act(() => jest.advanceTimersByTime(600));
  }
  expect(routes().at(-1)).toBe('PreFinicity');
});

test('without an address the page is asked for once more', async () => {
  const { open, failing, routes } = await openScreen('onboarding');
  failing.add(ADDRESS);
  await open();
  await press('Continue');
  await press('Go back');
  expect(routes()).toEqual(['ConnectStatementsIntro']);

  // The failure still holds while the screen opens and ends only before the press, so the page's
  // address must come from a request made by the press.
  await open();
  failing.clear();
  await press('Continue');
  expect(isPageOpen()).toBe(true);
});

// In the second case PlaidLink lies beneath the screen, and one press has to leave both: MyCards,
// PlaidLink, PreFinicity becomes MyCards.
test.each<[string, Phase, boolean, string]>([
  ['during onboarding', 'onboarding', false, 'ConnectStatementsIntro'],
  ['after it, past the closed link', 'onboarded', false, 'MyCards'],
  ['when a link has opened the screen', 'onboarding', true, 'ConnectStatementsIntro'],
  ['when a link has opened it later', 'onboarded', true, 'MyCards'],
])('the back key leaves %s', async (_, phase, isOpenedByLink, opener) => {
  const { open, routes } = await openScreen(phase, { isOpenedByLink });
  await open();
  await act(async () => {
    runHandlers();
  });
  expect(routes()).toEqual([opener]);
});
