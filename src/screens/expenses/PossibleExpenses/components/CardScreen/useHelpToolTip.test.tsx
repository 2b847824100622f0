/*
 * Walks one mounted hook through both help tips, using the real store and fake timers. The steps
 * build on each other: the persisted flags and the counted cards left by one step decide what the
 * next request shows.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { store } from '@/store';
import { useHelpToolTip } from './useHelpToolTip';

// The hook reads this flag into its state on the first render, so it must be on before mounting.
jest.mock('@/shared/hooks/experimentFlags', () => ({ useIsAskAIFeatureEnabled: () => true }));

const navigation = {
  // Listeners are called while they subscribe, so the test has no navigation event to wait for.
  addListener: (_: string, onEnd: () => void) => {
    onEnd();
    return () => {};
  },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
);

const shownTips = () => {
  const { isNewUserAskHelpShown, isAskHelpTipShown } = store.getState().persistedUserData;
  return { isNewUserAskHelpShown, isAskHelpTipShown };
};

test('the news shows once, and five cards later a reminder', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(
    ({ card, isCovered = false }: { card: number; isCovered?: boolean }) =>
      useHelpToolTip(card, isCovered),
    { wrapper, initialProps: { card: 1, isCovered: true } },
  );
  const ask = () => act(() => result.current.actions.showHelpButtonToolTip());
  // An overlay covers the card here, so the request is dropped without using up the introduction.
  ask();
  expect(result.current.helpTip).toBeUndefined();

  rerender({ card: 1 });
  ask();
  expect(result.current.helpTip).toBe('introduction');
  // Card 1 was counted on mount, so cards 2 to 5 bring the count to the five that the hint needs.
  for (const card of [2, 3, 4, 5]) rerender({ card });
  act(() => result.current.actions.hideHelpButtonToolTip());
  expect(result.current.helpTip).toBeUndefined();
  // The end of its time must not use up the reminder.
  act(() => jest.advanceTimersByTime(3000));
  // The timer of the introduction was still running after the tip was hidden by hand. It saves the
  // introduction flag again and leaves the hint flag alone.
  expect(shownTips()).toEqual({ isNewUserAskHelpShown: true, isAskHelpTipShown: false });

  ask();
  expect(result.current.helpTip).toBe('hint');
  act(() => jest.advanceTimersByTime(3000));
  expect(shownTips().isAskHelpTipShown).toBe(true);
  // Both flags are saved by now, so a further request finds nothing left to show.
  ask();
  expect(result.current.helpTip).toBeUndefined();
});
