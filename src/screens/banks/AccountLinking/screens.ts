/*
 * Gives each account-linking route the component that shows it. The load function in routes.ts
 * imports this module dynamically, so the components are not pulled in with the route table, and
 * the table is imported here as a type only, which keeps the two from depending on each other at
 * load time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { SelectCardUseTypeFC as SelectCardUseType } from './CardUseType/SelectCardUseType';
import { FinancesOverview } from './DropOff/FinancesOverview';
import { NotComfortableConnectingAccounts } from './DropOff/NotComfortableConnectingAccounts';
import { PossibleCardsOverview } from './DropOff/PossibleCardsOverview';
import { StaticDeductionSummary } from './DropOff/StaticDeductionSummary';
import { StaticExpenseAnalysis } from './DropOff/StaticExpenseAnalysis';
import { TaxRecommendationsOverview as TaxRecommendationOverview } from './DropOff/TaxRecommendationsOverview';
import { ExpiredAccountIntervention } from './Interventions/ExpiredAccountIntervention';
import { OauthDropIntervention } from './Interventions/OauthDropIntervention';
import { PlaidDropOffErrorScreen } from './LinkError/PlaidDropOffErrorScreen';
import { LinkMoreAccountsFC as LinkMoreAccounts } from './LinkMoreAccounts/LinkMoreAccounts';
import type { routes } from './routes';
import { SelectAccountFC as SelectAccount } from './SelectAccount/SelectAccount';

/**
 * The shorthand keys must equal the route names, which is why some components are renamed on
 * import, such as TaxRecommendationsOverview to TaxRecommendationOverview.
 */
export const screens: ScreensOf<typeof routes> = {
  SelectAccount,
  SelectCardUseType,
  LinkMoreAccounts,
  PlaidDropOffErrorScreen,
  OauthDropIntervention,
  ExpiredAccountIntervention,
  NotComfortableConnectingAccounts,
  StaticExpenseAnalysis,
  PossibleCardsOverview,
  FinancesOverview,
  TaxRecommendationOverview,
  StaticDeductionSummary,
};
