/*
 * Tests the root stack together with the real onboarding machine, store and navigation container.
 * The screens are replaced by a probe that draws nothing and hands out the machine's subscription.
 * A test opens the app, then sends events or navigates through helpers that let timers and lazy
 * loads finish, and finally compares the routes in the container. What the app hands out, such as
 * the container and restartMachine, is kept in module variables that the helpers read.
 */
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useLevelsSubscriber } from '@/flows/levels';
import type { LevelsSubscription } from '@/flows/levels/context';
import type { NavigationHandle } from '@/flows/levels/navigation';
import type { FlowEventName } from '@/flows/levels/types';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { persistor, store } from '@/store';

import { HomeScreenStack } from '.';

/**
 * Set again on each render of a probe, so send uses the latest subscription. The mock prefix
 * matters: Jest lifts jest.mock above the imports and lets its factory refer only to outer
 * variables named that way.
 */
let mockLevels: LevelsSubscription;
const mockProbe = () => {
  mockLevels = useLevelsSubscriber();
  return null;
};

/**
 * A function declaration, so it already exists when the lifted factory runs. mockProbe is read
 * later, when a route is loaded.
 */
function mockLoad() {
  return Promise.resolve({ default: mockProbe });
}
// Names, options and initial parameters stay real; only the loading of the components is replaced.
jest.mock('../routes', () => ({
  registrations: jest
    .requireActual('../routes')
    .registrations.map((route: object) => ({ ...route, load: mockLoad })),
}));

type Container = NavigationContainerRef<ReactNavigation.RootParamList>;
let container: Container;
let restartMachine: (machineState: string) => void;
const openFirstLink = jest.fn();
const setImageRewardValue = jest.fn();

type Props = { userType: string; levelsReached: string[]; restartedAt?: number };
const App = ({ userType, levelsReached, restartedAt }: Props) => {
  // Empty until the container is ready, which is the state HomeScreenStack has to cope with at
  // first.
  const [handle, setHandle] = useState<NavigationHandle>({});
  return (
    <NavigationContainer
      ref={(ref) => {
        // The inline ref is new on each render, so React calls the old one with null first; the
        // check keeps the last real container.
        if (ref) container = ref;
      }}
      onReady={() => setHandle(container as unknown as NavigationHandle)}
    >
      <HomeScreenStack
        key={restartedAt}
        userType={userType}
        levelsReached={levelsReached}
        navigationRef={handle}
        setState={(state) => {
          restartMachine = state.restartMachine;
        }}
        initialURLPromiseResolve={openFirstLink}
        setImageRewardValue={setImageRewardValue}
      />
    </NavigationContainer>
  );
};

/**
 * Advancing the fake clock asynchronously also lets promises settle, which the lazily loaded
 * screens need before a probe can render.
 */
const openApp = async (userType = 'none', levelsReached: string[] = []) => {
  render(<App userType={userType} levelsReached={levelsReached} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
/**
 * The change runs in its own act, so its effects have started before the clock moves on by a
 * second.
 */
const settle = async (change: () => void) => {
  act(change);
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const open = (name: string, params?: object) =>
  settle(() => (container.navigate as (name: string, params?: object) => void)(name, params));
const send = (event: FlowEventName, fields?: object) =>
  settle(() => mockLevels.send(event, { ...fields }));

const routes = () => container.getRootState()?.routes ?? [];
const names = () => routes().map(({ name }) => name);
/**
 * Arguments are compared as JSON text, so a test looks for a name with its quotes and does not
 * match a longer name by accident.
 */
const screenViews = () =>
  recordedCalls()
    .filter(({ operation }) => operation === 'logScreenView')
    .flatMap(({ args }) => JSON.stringify(args));

// Waits for the saved state with real timers, as the fake ones come in only before each test.
beforeAll(() => persistor.restored);
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  forgetRecordedCalls();
});
afterEach(() => jest.useRealTimers());

// Two steps forward and two back end on the first screen, so the questions inside
// OnboardingQuestions are walked back singly too.
test('a new user is walked forth and back, one question a screen', async () => {
  await openApp();
  expect(openFirstLink).toHaveBeenCalled();
  expect(names()).toEqual(['Welcome']);

  await send('NEXT');
  expect(routes().at(-1)).toMatchObject({
    name: 'OnboardingQuestions',
    params: { screen: 'IntentQuestion' },
  });
  await send('NEXT');
  expect(routes().at(-1)?.params).toMatchObject({ screen: 'QuestionNewWorkType' });
  expect(store.getState().initialOnboardingQuestions.currentQuestionId).toBe(21);
  await send('PREV');
  await send('PREV');
  expect(names()).toEqual(['Welcome']);
});

// The type of the event travels in the parameters next to its fields.
test('the sign-in leaves no way back, and hands its fields to the next screen', async () => {
  await openApp('real');
  expect(names()).toEqual(['LandingLogin']);
  await send('LOGIN_SUCCESS', { firstName: 'Ann' });
  expect(routes()).toMatchObject([
    { name: 'EnterName', params: { type: 'LOGIN_SUCCESS', firstName: 'Ann' } },
  ]);
  expect(container.canGoBack()).toBe(false);
});

// With merge, the parameters from the first visit survive and only type is replaced; without it,
// type is all that remains. Either way the existing EnterEmail is returned to, and merge itself
// does not end up in the parameters.
test('a way back replaces the parameters of the screen, or adds to them', async () => {
  await openApp('real');
  await send('LOGIN_VIA_EMAIL', { screen: 'LandingLogin', firstName: 'Ann' });
  await send('NO_ACCOUNT_FOUND', { email: 'ann@example.com' });
  expect(names()).toEqual(['LandingLogin', 'EnterEmail', 'AccountNotExist']);

  await send('BACK_TO_ENTEREMAIL', { merge: true });
  expect(names()).toEqual(['LandingLogin', 'EnterEmail']);
  expect(routes()[1].params).toEqual({
    type: 'BACK_TO_ENTEREMAIL',
    screen: 'LandingLogin',
    firstName: 'Ann',
  });

  await send('NO_ACCOUNT_FOUND');
  await send('BACK_TO_ENTEREMAIL');
  expect(routes()[1].params).toEqual({ type: 'BACK_TO_ENTEREMAIL' });
});

// The target equals the initial route, a case where a reset could pass for no change; ContactUs
// has to go all the same.
test('a restart of the machine resets the stack, also to the route it began with', async () => {
  await openApp('real', ['EnterName']);
  await open('ContactUs');
  await settle(() => restartMachine('EnterName'));
  expect(names()).toEqual(['EnterName']);
});

// The new restartedAt changes the key, so React mounts a fresh stack. LINK_MORE then shows that
// the machine is new as well and starts from the new level.
test('a stack mounted anew has nothing of the old one', async () => {
  await openApp('real', ['ConnectStatementsIntro']);
  await open('ContactUs');
  await settle(() => {
    screen.rerender(<App userType="real" levelsReached={['LinkMoreAccounts']} restartedAt={1} />);
  });
  expect(names()).toEqual(['LinkMoreAccounts']);
  await send('LINK_MORE');
  expect(names()).toEqual(['LinkMoreAccounts', 'PlaidLink']);
});

// Four calls give three screens: [1], [2, 1] and [2] count as different, and the repeated [2, 1]
// adds none.
test('another expense opens on top, the same one is gone back to', async () => {
  await openApp('real', ['tabBarScreens']);
  await open('ExpenseDetail', { expenseIds: [1] });
  await open('ExpenseDetail', { expenseIds: [2, 1] });
  await open('ExpenseDetail', { expenseIds: [2, 1] });
  await open('ExpenseDetail', { expenseIds: [2] });
  expect(names()).toEqual(['tabBarScreens', ...Array(3).fill('ExpenseDetail')]);
});

// PossibleCards gets the focus twice, on opening and on the way back, so its view is recorded
// twice. AllTransactions shows the merge: type comes from the caller, screen from the initial
// parameters.
test('each focus is noted, and initial parameters give way to those of the caller', async () => {
  await openApp('real', ['tabBarScreens']);
  await open('PossibleCards');
  await open('ReviewTransactionsDeductions');
  expect(routes().at(-1)?.params).toEqual({ classificationStatus: 'DE' });
  await settle(() => container.goBack());
  expect(setImageRewardValue).toHaveBeenCalledTimes(2);
  expect(screenViews().filter((call) => call.includes('"PossibleCards"'))).toHaveLength(2);
  await open('AllTransactions', { type: 'deposit' });
  expect(routes().at(-1)?.params).toEqual({ type: 'deposit', screen: 'Alltransactions' });
});
