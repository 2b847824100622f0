/*
 * Registers the screens of the tutorial with dynamic imports, so that a screen's module is loaded
 * when its `load` is called. Two route names lead to the same `SwipeLearn` module.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { ExpenseCardTutorial, JourneySetup, Levels } = APP_ROUTE_NAMES;

/** From the end of onboarding to the first real card. */
export const routes: RouteRegistration[] = [
  { name: JourneySetup, load: () => import('./JourneySetup') },
  { name: ExpenseCardTutorial, load: () => import('./ExpenseCardTutorial') },
  { name: 'SwipeLearnComp', load: () => import('./SwipeLearn') },
  { name: Levels.SampleTutorial, load: () => import('./SwipeLearn') },
];
