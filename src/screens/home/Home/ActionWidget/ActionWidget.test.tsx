import { act, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { setCurrentYear } from '@/services/actions/session';
import { expenses } from '@/services/transactions/testing';
import { dispatch } from '@/store/storeRef';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const openHome = () => openScreen('tabBarScreens', undefined, { below: null });
const bar = (name: string) => screen.queryByRole('link', { name });

test('the bar belongs to the selected year, and disappears with it', async () => {
  const { settled } = await openHome();
  const switchTo = async (year: number) => {
    act(() => dispatch(setCurrentYear(year)));
    await settled();
  };
  expect(bar('Find more deductions')).toBeOnTheScreen();
  await switchTo(APP_PREV_YEAR);
  expect(bar('Find more deductions')).toBeNull();
  await switchTo(APP_CURR_YEAR);
  expect(bar('Find more deductions')).toBeOnTheScreen();
});

test('another step takes the place of one that is done', async () => {
  const { press, session, settled } = await openHome();
  const ids = expenses()
    .filter(({ classification_status }) => classification_status === 'PS')
    .map(({ id }) => id);
  const patch_data = { classification_status: 'DE', state: 'USER_ACCEPTED' };
  await session.send('PATCH', '/transaction/bulk_partial_update/', { ids, patch_data });
  await press('Expenses', 'tab');
  await press('Home', 'tab');
  await act(async () => jest.advanceTimersByTime(600));
  await settled();
  expect(bar('Review your tax profile')).toBeOnTheScreen();
  expect(bar('Find more deductions')).toBeNull();
});
