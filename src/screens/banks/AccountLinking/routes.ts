import { route } from '@/kit/navigation/route';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import type { ExpiredAccountInterventionParams } from './Interventions/hooks/useExpiredAccounts';
import type { OauthDropInterventionParams } from './Interventions/hooks/useOauthDropIntervention';

export const routes = {
  SelectAccount: route<{ from_mortgage?: boolean; APP_FLOW?: string } | undefined>({
    screenView: 'SelectAccount',
  }),
  SelectCardUseType: route({ screenView: 'SelectCardUseType' }),
  LinkMoreAccounts: route({ screenView: 'LinkMoreAccounts' }),
  // The screen tells by itself which error was shown.
  PlaidDropOffErrorScreen: route<PlaidDropErrorParams | undefined>(),
  OauthDropIntervention: route<OauthDropInterventionParams>({
    screenView: 'OAuthPlaidIntervention',
  }),
  ExpiredAccountIntervention: route<ExpiredAccountInterventionParams>({
    screenView: 'ExpiredAccountsList',
  }),

  // For those who do not want to link a bank, in the order in which they follow one another.
  NotComfortableConnectingAccounts: route({ screenView: 'PlaidDropv3' }),
  StaticExpenseAnalysis: route({ screenView: 'PlaidDropv3Intro' }),
  PossibleCardsOverview: route({ screenView: 'PlaidDropv3Lottie1' }),
  FinancesOverview: route({ screenView: 'PlaidDropv3Lottie2' }),
  TaxRecommendationOverview: route({ screenView: 'PlaidDropv3Lottie3' }),
  StaticDeductionSummary: route({ screenView: 'PlaidDropv3Deductions' }),
};

export const load = () => import('./screens');
