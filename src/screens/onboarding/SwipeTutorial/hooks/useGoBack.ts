import { useBackHandler } from '@/kit/hooks';
import type { AppNavigation } from '@/kit/navigation/types';

export type TutorialNavigation = Pick<AppNavigation, 'canGoBack' | 'goBack' | 'navigate' | 'reset'>;

/** One screen back, also by the hardware button. On the first screen that button leaves the app. */
export const useGoBack = (navigation: TutorialNavigation) => {
  const goBack = () => {
    if (!navigation.canGoBack()) return false;
    navigation.goBack();
    return true;
  };
  useBackHandler(goBack);
  return goBack;
};
