import { useRef } from 'react';
import { shallowEqual } from 'react-redux';
import type { RootState } from '@/store/rootState';
import { useSelector } from '@/store/useSelector';

/**
 * Reads the store only while the screen is in front. Under the review cards the home would otherwise
 * be worked out and drawn anew with every decision.
 */
export const useWhileFocused = <T>(selector: (state: RootState) => T, isFocused: boolean): T => {
  const last = useRef<{ value: T }>(undefined);
  const value = useSelector(
    (state) => (isFocused || !last.current ? selector(state) : last.current.value),
    shallowEqual,
  );
  last.current = { value };
  return value;
};
