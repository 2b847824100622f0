/*
 * Describes the routes around choosing and linking accounts as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * Most `screenView` values differ from the route name, as with `FinancesOverview` and
 * `PlaidDropv3Lottie2`, so neither can be derived from the other. `PlaidDropOffErrorScreen` sets
 * none.
 */
export const accountSelectionRoutes: RouteRegistration[] = [
  { name: 'LinkMoreAccounts', screenView: 'LinkMoreAccounts' },
  { name: 'OauthDropIntervention', screenView: 'OAuthPlaidIntervention' },
  { name: 'ExpiredAccountIntervention', screenView: 'ExpiredAccountsList' },
  { name: 'SelectAccount', screenView: 'SelectAccount' },
  { name: 'PlaidDropOffErrorScreen' },
  { name: 'NotComfortableConnectingAccounts', screenView: 'PlaidDropv3' },
  { name: 'StaticExpenseAnalysis', screenView: 'PlaidDropv3Intro' },
  { name: 'PossibleCardsOverview', screenView: 'PlaidDropv3Lottie1' },
  { name: 'FinancesOverview', screenView: 'PlaidDropv3Lottie2' },
  { name: 'TaxRecommendationOverview', screenView: 'PlaidDropv3Lottie3' },
  { name: 'StaticDeductionSummary', screenView: 'PlaidDropv3Deductions' },
];
