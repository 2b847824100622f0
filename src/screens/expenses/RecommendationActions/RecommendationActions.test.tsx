/*
 * Drives the recommendation screens through the whole app: from a card to the banks and back,
 * through removal, and through the announcement and the closing screen. Each test opens a route
 * with `openScreen`, presses what a user would see, and then checks the stack of route names. The
 * removal test also checks what was sent to the backend.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { openScreen } from '@/app/testing';
import { PRESS_LOCK_MS } from '@/kit/Buttons/pressLock';
import { recommendationsReceived } from '@/services/transactions/recommendations';
import { dispatch } from '@/store/storeRef';
import { TODAY } from '../../../../scripts/jest/today';

/**
 * The stack when the list of recommendations is on top.
 */
const CARDS = ['tabBarScreens', 'RecommendationEngine'];

// Menus open below their button.
beforeEach(() => {
  // The clock stands at a fixed day and moves only when told to. The three exceptions stay real,
  // so that awaited work can still finish.
  jest.useFakeTimers({ now: TODAY, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  // Answers at once with a button at x 300, y 10, 52 wide and 40 high.
  jest
    .spyOn(View.prototype as never, 'measureInWindow')
    .mockImplementation(((done: (...place: number[]) => void) => done(300, 10, 52, 40)) as never);
});

test.each([
  ['Add expenses', 'Connect statements'],
  ['Link your credit card', 'Link Credit Card'],
])('"%s" leads to the banks, or to the end of the recommendation', async (card, button) => {
  const { press, pressBack, routes, sent, settled } = await openScreen(
    'RecommendationEngine',
    undefined,
    {
      scenario: 'linked-accounts',
    },
  );
  // Several cards may carry the same button name; the first is enough.
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name: card })[0]));
  await settled();
  await press(button);
  expect(routes().at(-1)).toBe('PlaidLink');
  await pressBack();

  const remove = async () => {
    await press('More options');
    await press('Remove recommendation');
  };
  await remove();
  await press('Close');
  // Tabs, cards and the open recommendation: closing the menu leaves the screen where it was.
  expect(routes()).toHaveLength(3);
  // Lets the lock on repeated presses run out before the same button is pressed again.
  await act(async () => void jest.advanceTimersByTime(PRESS_LOCK_MS));
  await remove();
  await press('Not useful to me', 'radio');
  // Emptied in place, so that only what "Submit" sends is counted.
  sent.length = 0;
  await press('Submit');
  expect(routes()).toEqual(CARDS);
  expect(sent.map(({ data }) => data)).toEqual([
    { mark_as_reviewed: false, can_show: false, remove_reason: 'Not useful to me' },
  ]);
});

test.each(['AddExpenseScreen', 'LinkCreditCard', 'ReviewRecommendedExpenses'] as const)(
  '%s goes back when its recommendation is gone',
  async (name) => {
    // An id that no recommendation has.
    const { routes } = await openScreen(name, { id: 999, onDone: () => {} });
    expect(routes()).toEqual(['tabBarScreens']);
  },
);

test('new recommendations are announced once: the way back from them leads home', async () => {
  const { press, pressBack, routes } = await openScreen('RecommendationEngineEntryPoint');
  screen.getByText('You have 4 new tax recommendations');
  // The new savings of 1099.6 must appear rounded, as $1,100.
  await act(
    async () => void dispatch(recommendationsReceived({ count: 0, total_savings: 1099.6 })),
  );
  screen.getByText('You have 0 new tax recommendations');
  screen.getByText('They can save you up to $1,100.');
  await press('View tax recommendations');
  expect(routes()).toEqual(CARDS);
  await pressBack();
  expect(routes()).toEqual(['tabBarScreens']);
});

test('a review that began at the deduction summary ends there', async () => {
  const options = { below: 'DeductionSummary' } as const;
  const { press, routes } = await openScreen('ReviewedSuccessfully', undefined, options);
  // Others are left.
  screen.getByText("You've reviewed this recommendation.");
  await press('Done');
  expect(routes()).toEqual(['DeductionSummary']);
});
