import { useCallback, useEffect, useState } from 'react';

/** A phone opens no window while another one is still fading away. */
const FADING_TIME = 400;

/**
 * Gives one pop-up at a time its turn: the one that has it keeps it for as long as it wishes, then
 * comes the first in the order that wishes.
 */
export const useTurns = (order: readonly string[]) => {
  const [wishes, setWishes] = useState<readonly string[]>([]);
  const [shown, setShown] = useState<string>();
  const isWished = (popUpId: string) => wishes.includes(popUpId);
  const next = shown !== undefined && isWished(shown) ? shown : order.find(isWished);

  useEffect(() => {
    setShown(undefined);
    if (next === undefined) return;
    const timer = setTimeout(() => setShown(next), FADING_TIME);
    return () => clearTimeout(timer);
  }, [next]);

  const setVisible = useCallback((popUpId: string, wish: boolean) => {
    setWishes((before) => {
      if (before.includes(popUpId) === wish) return before;
      return wish ? [...before, popUpId] : before.filter((id) => id !== popUpId);
    });
  }, []);

  return { shown: shown === next ? shown : undefined, setVisible };
};
