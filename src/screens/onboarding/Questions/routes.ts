/*
 * Declares the routes of the question flows and loads their screens only when `load` is called.
 * The tax flow alone has its own transition, a slow rise from below.
 */
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { route } from '@/kit/navigation/route';

/**
 * `as const` keeps 'timing' a literal, as the type of the transition spec requires.
 */
const in800ms = { animation: 'timing', config: { duration: 800 } } as const;
const risesSlowly: StackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
  transitionSpec: { open: in800ms, close: in800ms },
};

/** Which question the levels machine has opened. */
type QuestionParams = { screen?: string } | undefined;

/** The flows that ask a newcomer. */
export const routes = {
  OnboardingQuestions: route<QuestionParams>(),
  PostSignUpQuestions: route<QuestionParams>(),
  TaxInfoQuestions: route<QuestionParams>({ options: risesSlowly }),
};

export const load = () => import('./screens');
