import type { AppNavigation } from '@/common/navigation/types';
import { goBackToHome } from '@/constants/helpers/swipe';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';

/** The home of the mode in which the person uses the app; nothing stays open. */
export const goToHome = (navigation: AppNavigation) => {
  if (isOnboardingComplete()) goBackToHome(navigation);
  else navigation.reset({ index: 0, routes: [{ name: 'LinkLater' }] });
};
