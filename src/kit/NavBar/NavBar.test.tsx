/*
 * Checks the bar from outside: where the back button leads, what a press logs and which element
 * stands at the left. The bar gets a fake navigation object and a route through the contexts,
 * while the onboarding check and both reporting functions are mocks.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { NavBar, type NavBarProps } from '.';

jest.mock('@/services/actions/levelsConditions', () => ({ isOnboardingComplete: jest.fn() }));
jest.mock('@/services/analytics/events', () => ({ logClickEvent: jest.fn() }));
jest.mock('@/services/analytics/sinks', () => ({ captureSentryEvent: jest.fn() }));

/**
 * `goBackToHome` is not mocked; its work shows in the calls of `reset`.
 */
const navigation = { canGoBack: jest.fn(), goBack: jest.fn(), reset: jest.fn() };

const show = (props: NavBarProps) =>
  render(
    <NavigationContext.Provider value={navigation as never}>
      <NavigationRouteContext.Provider value={{ key: 'a', name: 'Income' }}>
        <NavBar {...props} />
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>,
  );

const pressBack = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));

// Clears the recorded calls but keeps return values, so a test that depends on `canGoBack` sets it
// itself.
beforeEach(() => jest.clearAllMocks());

// The last three numbers are the expected calls of `goBack`, `reset` and `captureSentryEvent`.
// Exactly one is 1 in each row: a press takes a single way.
test.each([
  ['one step back', { canGoBack: true, isOnboarded: false }, [1, 0, 0]],
  ['home from the first screen', { canGoBack: false, isOnboarded: true }, [0, 1, 0]],
  ['nowhere during onboarding', { canGoBack: false, isOnboarded: false }, [0, 0, 1]],
])('back leads %s', (_name, { canGoBack, isOnboarded }, [steps, resets, reports]) => {
  navigation.canGoBack.mockReturnValue(canGoBack);
  jest.mocked(isOnboardingComplete).mockReturnValue(isOnboarded);
  show({ withBack: true });
  pressBack();
  expect(navigation.goBack).toHaveBeenCalledTimes(steps);
  expect(navigation.reset).toHaveBeenCalledTimes(resets);
  expect(jest.mocked(captureSentryEvent).mock.calls).toEqual(
    reports ? [['NoDefaultBackHandler', { screen: 'Income' }]] : [],
  );
});

test('a described press is logged with all its fields, then runs the own handler alone', () => {
  const onBackPress = jest.fn();
  const logEvent = { shortDesc: 'Tracker', screen: 'T', year: 2025, extraParams: { tab: 'all' } };
  show({ variant: 'BACK', onBackPress, logEvent });
  pressBack();
  // The description gains the ending `_back`, and `year` moves into `extraParams` beside `tab`.
  expect(logClickEvent).toHaveBeenCalledWith({
    short_desc: 'Tracker_back',
    type: 'BACK',
    screen: 'T',
    text: '',
    extraParams: { year: 2025, tab: 'all' },
  });
  expect(onBackPress).toHaveBeenCalledTimes(1);
  // The default way begins by asking `canGoBack`, so no call here means that it was not taken.
  expect(navigation.canGoBack).not.toHaveBeenCalled();
});

// `withBack` is set both times, yet neither bar shows the back button.
test('the variant chooses the left element, whatever else is asked for', () => {
  show({ variant: 'DEFAULT', withBack: true });
  expect(screen.queryByRole('button')).toBeNull();
  screen.unmount();
  show({ variant: 'HOME', withBack: true });
  screen.getByRole('button', { name: 'Home' });
});
