import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { expenses } from '@/services/transactions/testing';
import { getState } from '@/store/storeRef';

jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('instead of the pending expenses, deductions are entered at once or by category', async () => {
  const app = await openScreen('QtcFlow', { screen: 'QtcReviewExpenseOptions' });
  const press = async (...button: Parameters<typeof app.press>) => {
    // A button ignores a second press for a moment.
    act(() => jest.advanceTimersByTime(1000));
    await app.press(...button);
  };
  const pending = expenses().filter(({ classification_status }) => classification_status === 'PS');
  screen.getByText(`(${pending.length} of ${expenses().length} pending)`);
  await press(/Manually enter/, 'radio');
  await press('Next');

  const isReady = () =>
    !screen.getByRole('button', { name: 'Continue' }).props.accessibilityState.disabled;
  expect(isReady()).toBe(false);
  const single = screen.getByLabelText('Estimated annual business deductions');
  fireEvent.changeText(single, '0.01');
  expect(isReady()).toBe(true);
  await press(/Enter deductions based on IRS/, 'switch');
  expect(isReady()).toBe(false);
  fireEvent.changeText(screen.getByLabelText('Taxi'), '250.5');
  fireEvent.changeText(screen.getByLabelText('Rent'), '1000');
  screen.getByText('$1,250.50');
  await press('Continue');
  expect(getState().qtcFlow).toMatchObject({
    qtcFlowType: 'MANUAL_DEDUCTION',
    estimatedBusinessDeductions: 1250.5,
    categoryWiseExpenses: { TAXI: '250.5', RENT: '1000', FLIGHTS: '' },
  });
});
