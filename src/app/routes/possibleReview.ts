/*
 * Describes the routes for reviewing possible deductions. Besides names and options, one entry
 * reacts to focus and one starts with a default parameter.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * `LaterCardScreen` supplies the bucket LATER as an initial parameter, so callers may open it
 * without one.
 */
export const possibleReviewRoutes: RouteRegistration[] = [
  { name: 'JourneySetup', screenView: 'JourneySetup' },
  { name: 'ExpenseCardTutorial', screenView: 'ExpenseCardTutorial' },
  { name: 'SwipeLearnComp', screenView: 'SwipeLearnComp' },
  { name: 'SampleTutorial', screenView: 'SampleTutorial' },
  {
    name: 'PossibleCards',
    screenView: 'PossibleCards',
    options: commonNavigationScreenOptions,
    // Calls the setter without an argument when the hook runs.
    onFocus: ({ setImageRewardValue }) => setImageRewardValue(),
  },
  { name: 'LaterScreen', screenView: 'LaterScreen' },
  { name: 'StandardDeduction', screenView: 'standdeduction' },
  { name: 'ItemizedScreen', screenView: 'schadedscreen' },
  { name: 'BusinessDeductionSummary', screenView: 'BusinessDeductionSummary' },
  { name: 'LaterCardScreen', screenView: 'LaterCardScreen', initialParams: { bucket: 'LATER' } },
];
