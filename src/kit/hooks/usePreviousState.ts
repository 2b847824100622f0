import { useEffect, useRef } from 'react';

/** The value with which the component was drawn the time before. */
export const usePreviousState = <T>(value: T): T | undefined => {
  const previous = useRef<T | undefined>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
