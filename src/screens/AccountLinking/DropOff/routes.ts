/*
 * Lists the screens of a sequence as registrations, each joining a route name with a `screenView`
 * label and a loader. The imports sit inside functions, so reading the list loads no screen.
 */
import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const names = APP_ROUTE_NAMES.ImprovingAccountLink;

/** In the order in which they follow one another. */
export const routes: RouteRegistration[] = [
  {
    name: names.NotComfortableConnectingAccounts,
    // The path is written out in each entry because bundlers resolve `import()` from literal text.
    load: () => import('./NotComfortableConnectingAccounts'),
    screenView: 'PlaidDropv3',
  },
  {
    name: names.StaticExpenseAnalysis,
    load: () => import('./StaticExpenseAnalysis'),
    screenView: 'PlaidDropv3Intro',
  },
  {
    name: names.PossibleCardsOverview,
    load: () => import('./PossibleCardsOverview'),
    screenView: 'PlaidDropv3Lottie1',
  },
  {
    name: names.FinancesOverview,
    load: () => import('./FinancesOverview'),
    screenView: 'PlaidDropv3Lottie2',
  },
  {
    name: names.TaxRecommendationOverview,
    // The module's name has a plural that the route's name lacks, so one cannot be derived from
    // the other.
    load: () => import('./TaxRecommendationsOverview'),
    screenView: 'PlaidDropv3Lottie3',
  },
  {
    name: names.StaticDeductionSummary,
    load: () => import('./StaticDeductionSummary'),
    screenView: 'PlaidDropv3Deductions',
  },
];
