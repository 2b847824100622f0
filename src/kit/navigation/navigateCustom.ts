/**
 * During onboarding the levels machine decides which screen follows; afterwards the same screens
 * simply navigate.
 */
export const navigateCustom = (
  isOnboardingComplete: boolean,
  duringOnboarding: () => void,
  afterOnboarding: () => void,
): void => {
  if (isOnboardingComplete) afterOnboarding();
  else duringOnboarding();
};
