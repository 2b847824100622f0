/*
 * Pairs each route name with its component; SwipeLearn serves two names, and routes is imported
 * for its type alone.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { ExpenseCardTutorial } from './ExpenseCardTutorial';
import { JourneySetup } from './JourneySetup';
import type { routes } from './routes';
import { SwipeLearn } from './SwipeLearn';

export const screens: ScreensOf<typeof routes> = {
  JourneySetup,
  ExpenseCardTutorial,
  SwipeLearnComp: SwipeLearn,
  SampleTutorial: SwipeLearn,
};
