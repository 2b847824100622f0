import { useRef } from 'react';

/**
 * For presses that lead on only once something is saved. Each call is a step of the person, back or
 * forth; what it returns tells whether they have taken no other since.
 */
export const useSteps = () => {
  const steps = useRef(0);
  return () => {
    steps.current += 1;
    const own = steps.current;
    return () => own === steps.current;
  };
};
