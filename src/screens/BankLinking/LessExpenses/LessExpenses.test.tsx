/*
 * Renders the screen with expense totals that found has put into the store, presses its buttons
 * and checks the events it sends. Each test starts from a logged-out store, a new onboarding
 * backend and fake timers, so found belongs in the test itself, ahead of renderScreen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { renderScreen, talkToBackend } from '@/screens/Login/testing';
import { store } from '@/store';
import { SET_HISTORICAL_TXNS, USER_LOGOUT } from '@/store/actionTypes';
import { LessExpensesFC } from './LessExpensesFC';

jest.mock('@gorhom/bottom-sheet', () => require('@/common/BottomSheet/kitForTests'));

/**
 * Sets the totals of both years and keeps the other historical fields. The screen shows their sum:
 * 7 and 5 are told as 12 expenses.
 */
const found = (previous: number, current: number) =>
  store.dispatch({
    type: SET_HISTORICAL_TXNS,
    payload: {
      ...store.getState().historicalTransactions,
      total_expenses: { [APP_PREV_YEAR]: previous, [APP_CURR_YEAR]: current },
    },
  });

const press = async (name: string) => {
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: USER_LOGOUT });
  talkToBackend({ scenario: 'onboarding' });
});

afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

test.each(['GO_TO_TAX_INFO', 'GO_TO_ANALYZING', 'DONE'])(
  'with a few expenses the user may go on: %s',
  async (linkItLaterAction) => {
    found(7, 5);
    const send = renderScreen('LessExpenses', LessExpensesFC, { linkItLaterAction });
    expect(screen.getByText(/found only\s12 expenses/)).toBeTruthy();
    await press('Link it later');
    // Looks at the last call only, so events sent before the press do not matter.
    expect(send.mock.calls.at(-1)?.[0]).toBe(linkItLaterAction);
  },
);

test('without any expenses only another account helps', async () => {
  found(0, 0);
  const send = renderScreen('LessExpenses', LessExpensesFC, {});
  expect(screen.queryByRole('button', { name: 'Link it later' })).toBeNull();
  await press('Connect another account');
  expect(send).toHaveBeenCalledWith('NEXT', {
    invokeKey: 'LessExpenses',
    prevState: 'LessExpenses',
  });
});
