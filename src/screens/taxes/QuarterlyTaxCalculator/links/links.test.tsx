/*
 * Covers two screens reached by links: the one that switches the tax year and moves on, and the
 * list of payment pages. The first group steps a faked clock through the waiting times and reads
 * the route stack after each step. The second holds back or fails replies to check that the list
 * matches the selected year.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { expectReports } from '@/platform/crashReporting/testing';
import { openLink } from '@/platform/links';
import { setCurrentYear } from '@/services/actions/session';
import { dispatch, getState } from '@/store/storeRef';

// Only openLink is replaced, so no page really opens and its calls can be checked; the rest of the
// module stays real.
jest.mock('@/platform/links', () => ({
  ...jest.requireActual('@/platform/links'),
  openLink: jest.fn(async () => {}),
}));

afterEach(() => jest.useRealTimers());

describe('a switch of the year', () => {
  const open = async (
    switchToYear: number,
    nextScreenDeepLink: string,
    options: Parameters<typeof openScreen>[2] = {},
  ) => {
    // Faked before the screen opens, because its timers start as soon as it is in focus.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    const app = await openScreen(
      'SwitchYearScreen',
      { switchToYear, nextScreenDeepLink },
      { before: () => dispatch(setCurrentYear(APP_CURR_YEAR)), ...options },
    );
    // Letting the app settle after the clock has moved gives the navigation it set off time to
    // finish.
    const pass = async (milliseconds: number) => {
      await act(async () => jest.advanceTimersByTime(milliseconds));
      await app.settled();
    };
    return { ...app, pass };
  };

  test('opens the next screen in that year, and does not stay below it', async () => {
    const { pass, routes } = await open(APP_PREV_YEAR, '/TaxPaymentLinks');
    expect(getState().appYear).toBe(APP_PREV_YEAR);
    screen.getByText(`Switching to tax year ${APP_PREV_YEAR}`);
    // After 2000 ms the next screen lies on top with this one still below; the further 500 ms take
    // this one out.
    await pass(2000);
    expect(routes()).toEqual(['tabBarScreens', 'SwitchYearScreen', 'TaxPaymentLinks']);
    await pass(500);
    expect(routes()).toEqual(['tabBarScreens', 'TaxPaymentLinks']);
  });

  test('opens nothing once it was left', async () => {
    const { pass, press, routes } = await open(APP_PREV_YEAR, '/TaxPaymentLinks');
    await press('Back');
    // Longer than both waits together, 2000 and 500 ms, so a timer left running would have shown
    // itself.
    await pass(3000);
    expect(routes()).toEqual(['tabBarScreens']);
    // Leaving early stops the navigation but does not undo the switch.
    expect(getState().appYear).toBe(APP_PREV_YEAR);
  });

  test.each(['', '/SwitchYearScreen'])('goes home when "%s" opens nothing', async (path) => {
    // Nothing lies below the screen here, so the tab bar can only come from going home.
    const { pass, routes } = await open(APP_PREV_YEAR, path, { below: null });
    await pass(2500);
    expect(routes()).toEqual(['tabBarScreens']);
  });

  test('says when the year is not available, and goes on', async () => {
    expectReports('YEAR_NOT_SUPPORTED');
    const { pass, route } = await open(2019, '/TaxPaymentLinks');
    await pass(100);
    screen.getByText('The tax year 2019 is not available.');
    expect(screen.queryByText(/Switching to/)).toBeNull();
    // A refused year does not stop the link: the path still opens, in the year that was set
    // before.
    await pass(2500);
    expect(route()?.name).toBe('TaxPaymentLinks');
    expect(getState().appYear).toBe(APP_CURR_YEAR);
  });
});

describe('the pages on which to pay', () => {
  test('follow the year, whichever answer comes last', async () => {
    const { hold, press, release, settled, session } = await openScreen('TaxPaymentLinks');
    await press(/^Oregon state taxes/, 'link');
    expect(openLink).toHaveBeenCalledWith('https://www.oregon.gov/dor');

    const other = getState().appYear === APP_CURR_YEAR ? APP_PREV_YEAR : APP_CURR_YEAR;
    const before = getState().appYear;
    // Gives the other year a different state, so the rows tell which year's reply is shown.
    await session.send('POST', '/tax_engine/save_tax_profile_question_v2/', {
      question_id: 10,
      answer: ['Utah'],
      years: [other],
    });
    // The reply for the other year is held until the app has switched there and back, and so
    // arrives last, for a year no longer selected.
    hold(`get_tax_payment_info/?year=${other}`);
    await act(async () => dispatch(setCurrentYear(other)));
    await settled();
    await act(async () => dispatch(setCurrentYear(before)));
    await settled();
    await act(async () => release());
    await settled();
    screen.getByText('Oregon state taxes');
    await act(async () => dispatch(setCurrentYear(other)));
    await settled();
    screen.getByText('Utah state taxes');
    expect(screen.queryByText('Oregon state taxes')).toBeNull();
  });

  test('say when they cannot be loaded, and can be asked for again', async () => {
    const { failing, press } = await openScreen('TaxPaymentLinks', undefined, {
      // Set before opening, as the very first load has to fail.
      before: ({ failing }) => failing.add('get_tax_payment_info'),
    });
    await screen.findByText('The payment links could not be loaded. Please try again.');
    expect(screen.queryByText('Federal taxes')).toBeNull();
    failing.clear();
    await press('Retry');
    screen.getByText('Federal taxes');
    expect(screen.queryByText(/could not be loaded/)).toBeNull();
  });
});
