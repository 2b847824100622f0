import { useCallback, useEffect, useRef } from 'react';

/**
 * For a button that all steps share: it waits for what a press has begun no longer than the step
 * stays, so that it is free for the next one, and for who goes back.
 */
export const useWithinStep = (step: number) => {
  const leave = useRef<() => void>(undefined);
  // The next step ends the wait of the last.
  useEffect(() => () => leave.current?.(), [step]);
  return useCallback((begun: unknown) => {
    if (!(begun instanceof Promise)) return begun;
    const left = new Promise<void>((resolve) => {
      leave.current = resolve;
    });
    return Promise.race([begun, left]);
  }, []);
};
