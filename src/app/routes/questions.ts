/*
 * Describes three question routes, one of which has its own slow vertical transition.
 */
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';

import type { RouteRegistration } from '@/common/navigation/types';

/**
 * `as const` keeps "timing" a literal type, which the transition settings require.
 */
const in800ms = { animation: 'timing', config: { duration: 800 } } as const;
/**
 * The gesture runs vertically to match the card, which moves up from the bottom.
 */
const risesSlowly: StackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  transitionSpec: { open: in800ms, close: in800ms },
};

export const questionsRoutes: RouteRegistration[] = [
  { name: 'OnboardingQuestions' },
  { name: 'PostSignUpQuestions' },
  { name: 'TaxInfoQuestions', options: risesSlowly },
];
