/*
 * Opens the tab screens and checks when the home makes its loads and which answers may reach the
 * screen or the store. The tests steer time with fake timers, make chosen requests fail or wait,
 * and let outstanding work settle before they look.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { setNetworkStatus } from '@/services/actions/bookkeeping';
import { setCurrentYear } from '@/services/actions/session';
import { SET_TAX_PROFILE_FAILED } from '@/store/actionTypes';
import { dispatch, getState } from '@/store/storeRef';

// These three stay real, so that asynchronous work relying on them goes on while the timeouts
// stand still until a test advances them.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test("the CPA row counts the selected year's answers, also when another year's come late", async () => {
  const { session, press, pass, hold, release, settled } = await openScreen(
    'tabBarScreens',
    undefined,
    { below: null },
  );
  const answer = () => screen.queryByText('1 response from the CPA team.');
  const switchTo = async (year: number) => {
    act(() => dispatch(setCurrentYear(year)));
    await settled();
  };
  // The row leads to the questions about expenses, and counts no others.
  for (const type of ['TXN_RELATED', 'GENERAL'])
    await session.send('POST', '/cpa_question/', {
      query: 'Is my desk deductible?',
      app_year: APP_CURR_YEAR,
      type,
    });
  pass(60_000);
  // Reaches the timer after which the home asks for the CPA counts. Of the two questions sent
  // above only the one about expenses may count, hence one response.
  await act(async () => jest.advanceTimersByTime(3000));
  await settled();
  expect(answer()).toBeOnTheScreen();

  // Held back until the current year is selected again, so that this answer arrives for a year
  // that is no longer shown and has to be dropped.
  hold(`/cpa_question/list_questions/?app_year=${APP_PREV_YEAR}`);
  await switchTo(APP_PREV_YEAR);
  // The switch sets the unread count to zero at once, without waiting for the held answer.
  expect(answer()).toBeNull();

  // Other screens switch the year as well.
  await press('More', 'tab');
  await switchTo(APP_CURR_YEAR);
  release();
  await settled();
  await press('Home', 'tab');
  expect(answer()).toBeOnTheScreen();
});

test('the link for invitations is asked for once, at the sign-in or by the home', async () => {
  const { sent } = await openScreen('tabBarScreens', undefined, { below: null });
  expect(sent.filter(({ url }) => url.includes('get_referral_link'))).toHaveLength(1);
});

test('the tax year is chosen as soon as a tax profile comes that could not be loaded at first', async () => {
  const { failing, settled } = await openScreen('tabBarScreens', undefined, {
    below: null,
    before: ({ failing }) => {
      // With both the request and the stored status failed, there is no profile from which a year
      // could be chosen.
      failing.add('get_tax_profile_v2');
      dispatch({ type: SET_TAX_PROFILE_FAILED });
      dispatch(setCurrentYear(APP_PREV_YEAR));
    },
  });
  const wait = async () => {
    await act(async () => jest.advanceTimersByTime(5000));
    await settled();
  };
  await wait();
  // Retries that keep failing must leave the selected year alone.
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  failing.clear();
  // Nothing is pressed in between: the home has to ask again by itself within these five seconds.
  await wait();
  expect(getState().appYear).toBe(APP_CURR_YEAR);
});

test('what the home could not load without a connection comes as soon as it is back', async () => {
  // The failed load of the cards reports an error under this name, so the test announces it
  // beforehand.
  expectReports('Error_Fetch_Recommended_Action_Cards');
  const { failing, settled } = await openScreen('tabBarScreens', undefined, {
    below: null,
    before: ({ failing }) => {
      for (const part of ['action_cards', 'completion_details']) failing.add(part);
    },
  });
  act(() => dispatch(setNetworkStatus(false)));
  // Cleared while still offline, so that the return of the connection is what triggers the retry,
  // and the check below shows that nothing came before it.
  failing.clear();
  expect(screen.queryByText(/expenses to review$/)).toBeNull();
  act(() => dispatch(setNetworkStatus(true)));
  await settled();
  screen.getByText(/expenses to review$/);
  screen.getByRole('button', { name: /% complete$/ });
});
