import { goBackToHome } from '@/constants/helpers/swipe';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { dispatch } from '@/store/storeRef';
import type { AppNavigation } from './types';

/** A link can open a screen early: then the way home leads back into onboarding, which the home ends. */
export const leaveForHome = (navigation: AppNavigation) => {
  if (isOnboardingComplete()) goBackToHome(navigation);
  else dispatch(setMachineRestartTime());
};
