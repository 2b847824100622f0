import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A function for effects that sees the newest props without being one of their dependencies. React
 * has the same, but until 19.3 its own keeps the first props in components around which `memo` or
 * `forwardRef` stands.
 */
export const useEffectEvent = <Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
) => {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
};
