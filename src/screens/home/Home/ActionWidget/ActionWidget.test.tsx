/*
 * Drives the bar through the whole home screen, as a user would, and looks it up by its role and
 * title. Each test opens the tab screens, changes the selected year or the data behind the
 * session, and then lets requests and animations finish before it looks again. Leaving for
 * Expenses and returning to Home is what makes the bar ask for its next step again, so changes
 * sent through the session show up after that round trip.
 */
import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { expenses } from '@/services/transactions/testing';
import { getFiledTaxesAnswerForPrevYear } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { returnToPrevYear } from '@/taxProfile/returnToPrevYear';

// The three exceptions stay real because promise callbacks and the waiting for them rely on them;
// only the clock that animations and timeouts use stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const openHome = () => openScreen('tabBarScreens', undefined, { below: null });
const FIND_MORE = 'Find more deductions before you pay Q2';
const bar = (name: string) => screen.queryByRole('link', { name });

test('the bar belongs to the selected year, and disappears with it', async () => {
  const { settled } = await openHome();
  const switchTo = async (year: number) => {
    act(() => dispatch(setCurrentYear(year)));
    await settled();
  };
  expect(bar(FIND_MORE)).toBeOnTheScreen();
  await switchTo(APP_PREV_YEAR);
  expect(bar(FIND_MORE)).toBeNull();
  await switchTo(APP_CURR_YEAR);
  expect(bar(FIND_MORE)).toBeOnTheScreen();
});

test('another step takes the place of one that is done', async () => {
  const { press, session, settled } = await openHome();
  // Moves every expense that is still PS to DE, so that the step FIND_MORE stands for has nothing
  // left to do.
  const ids = expenses()
    .filter(({ classification_status }) => classification_status === 'PS')
    .map(({ id }) => id);
  const patch_data = { classification_status: 'DE', state: 'USER_ACCEPTED' };
  await session.send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data });
  await press('Expenses', 'tab');
  await press('Home', 'tab');
  // The change of titles takes 500 ms, and the new record replaces the old one only after it; 600
  // ms is past that point.
  await act(async () => jest.advanceTimersByTime(600));
  await settled();
  expect(bar('Review your tax profile')).toBeOnTheScreen();
  expect(bar(FIND_MORE)).toBeNull();
});

test('the year turns while the app is open, once the return is approved', async () => {
  const { session, pass, press, settled } = await openScreen('tabBarScreens', undefined, {
    below: null,
    scenario: 'tax-return',
  });
  act(() => dispatch(setCurrentYear(APP_PREV_YEAR)));
  await settled();
  expect(bar(`Review and sign your ${APP_PREV_YEAR} tax return`)).toBeOnTheScreen();

  const { esign_link } = await session.get<{ esign_link: string }>(
    `/tax_docs/tag/returns_esign_docs_v2/?year=${APP_PREV_YEAR}`,
  );
  await session.visit(esign_link, 'POST');
  await session.send('PATCH', '/tax_engine/tax_filing/update_tax_payment_details/', {
    year: APP_PREV_YEAR,
    tax_payment_method: 'OTHER',
  });
  pass(3_600_000);
  await press('Expenses', 'tab');
  await press('Home', 'tab');
  expect(getState().appYear).toBe(APP_CURR_YEAR);
  expect(getFiledTaxesAnswerForPrevYear(getState())).toBe(true);

  // Whoever looks back at the filed year stays there.
  await act(async () => void (await dispatch(returnToPrevYear())));
  await settled();
  await press('Expenses', 'tab');
  await press('Home', 'tab');
  // The answer for the previous year is already true by now, so the approval found on this visit
  // to Home does not turn the year a second time.
  expect(getState().appYear).toBe(APP_PREV_YEAR);
  expect(bar(`The IRS approved your ${APP_PREV_YEAR} tax return`)).toBeOnTheScreen();
});
