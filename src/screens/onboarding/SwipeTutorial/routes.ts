/*
 * Declares the four routes of this part of onboarding, two of which accept an optional flow, and a
 * loader for their screens.
 */
import type { SwipeLearnFlow } from '@/constants/classification';
import { route } from '@/kit/navigation/route';

type LessonParams = { flow?: SwipeLearnFlow } | undefined;

/** From the end of onboarding to the first real card. */
export const routes = {
  JourneySetup: route({ screenView: 'JourneySetup' }),
  ExpenseCardTutorial: route({ screenView: 'ExpenseCardTutorial' }),
  SwipeLearnComp: route<LessonParams>({ screenView: 'SwipeLearnComp' }),
  SampleTutorial: route<LessonParams>({ screenView: 'SampleTutorial' }),
};

/**
 * The dynamic import defers the screen modules until load is called.
 */
export const load = () => import('./screens');
