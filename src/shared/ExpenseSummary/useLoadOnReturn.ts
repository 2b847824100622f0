import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Loads anew whenever people come back to a screen, whose opening has its own load. */
export const useLoadOnReturn = (loadData: () => Promise<void>) => {
  const hasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasOpened.current) void loadData();
      hasOpened.current = true;
    }, [loadData]),
  );
};
