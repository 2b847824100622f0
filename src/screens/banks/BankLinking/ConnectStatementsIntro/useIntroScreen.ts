import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useBackHandler } from '@/kit/hooks';
import { trackScreenOpen } from '@/services/analytics/events';

/** What every form of the introduction does: it is the first screen, so back leaves the app. */
export const useIntroScreen = (screenView: string) => {
  const [isSheetShown, setIsSheetShown] = useState(false);
  useBackHandler(undefined, true);
  useFocusEffect(useCallback(() => trackScreenOpen(screenView), [screenView]));
  return {
    isSheetShown,
    showSheet: () => setIsSheetShown(true),
    hideSheet: () => setIsSheetShown(false),
  };
};
