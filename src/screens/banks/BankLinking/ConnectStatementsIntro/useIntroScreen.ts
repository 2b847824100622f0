import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { SKIP_LINKING_ACCOUNTS } from '@/flows/levels/events';
import { useBackHandler } from '@/kit/hooks';
import { trackScreenOpen } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';

/**
 * What every form of the introduction does. It is the first screen, so back leaves the app, unless
 * the person has looked around without a bank before.
 */
export const useIntroScreen = (screenView: string) => {
  const [isSheetShown, setIsSheetShown] = useState(false);
  const { send } = useLevelsSubscriber();
  const hasHome = useSelector(({ levelsReached }) =>
    Boolean(levelsReached.levelsReached?.includes('LinkLater')),
  );
  const goBack = hasHome ? () => send(SKIP_LINKING_ACCOUNTS) : undefined;
  useBackHandler(goBack, !hasHome);
  useFocusEffect(useCallback(() => trackScreenOpen(screenView), [screenView]));
  return {
    /** Back to the home without a bank; undefined where there is none. */
    goBack,
    isSheetShown,
    showSheet: () => setIsSheetShown(true),
    hideSheet: () => setIsSheetShown(false),
  };
};
