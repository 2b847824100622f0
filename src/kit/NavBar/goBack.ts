import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { captureSentryEvent } from '@/services/analytics/sinks';

type Navigation = Parameters<typeof goBackToHome>[0] & {
  canGoBack(): boolean;
  goBack(): void;
};

/** One step back; from the first screen of an onboarded user, to the home tab. */
export const goBack = (navigation?: Navigation, routeName?: string) => {
  if (navigation?.canGoBack()) navigation.goBack();
  else if (navigation && isOnboardingComplete()) goBackToHome(navigation);
  else captureSentryEvent('NoDefaultBackHandler', { screen: routeName ?? null });
};
