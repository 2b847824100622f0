import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { setMachineRestartTime } from '@/services/actions/bookkeeping';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { dispatch } from '@/store/storeRef';

/** A link can open a screen early: then the way home leads back into onboarding, which the home ends. */
export const leaveForHome = (navigation: Parameters<typeof goBackToHome>[0]) => {
  if (isOnboardingComplete()) goBackToHome(navigation);
  else dispatch(setMachineRestartTime());
};
