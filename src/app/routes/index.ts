import type { RouteRegistration } from '@/common/navigation/types';
import { routes as accountLinkingRoutes } from '@/screens/AccountLinking/routes';
import { routes as allowNotificationsRoutes } from '@/screens/AllowNotifications/routes';
import { routes as finicityRoutes } from '@/screens/BankLinking/Finicity/routes';
import { routes as linkingIntroRoutes } from '@/screens/BankLinking/introRoutes';
import { routes as plaidLinkRoutes } from '@/screens/BankLinking/PlaidLink/routes';
import { routes as categoryPickerRoutes } from '@/screens/EditExpenseIrsCategory/routes';
import { routes as expenseAnalysisRoutes } from '@/screens/ExpenseAnalysis/routes';
import { routes as homeScreenRoutes } from '@/screens/Home/routes';
import { routes as legalRoutes } from '@/screens/Legal/routes';
import { routes as codeSignInRoutes } from '@/screens/Login/code/routes';
import { routes as signUpRoutes } from '@/screens/Login/routes';
import { routes as placeholderRoutes } from '@/screens/Placeholder/routes';
import { routes as possibleExpensesRoutes } from '@/screens/PossibleExpenses/routes';
import { routes as questionFlowRoutes } from '@/screens/Questions/routes';
import { routes as statementScreenRoutes } from '@/screens/Statements/routes';
import { routes as swipeTutorialRoutes } from '@/screens/SwipeTutorial/routes';
import { routes as welcomeRoutes } from '@/screens/Welcome/routes';

import { accountRoutes } from './account';
import { accountSelectionRoutes } from './accountSelection';
import { appShellRoutes } from './appShell';
import { bankLinkingRoutes } from './bankLinking';
import { cpaCenterRoutes } from './cpaCenter';
import { cpaHelpRoutes } from './cpaHelp';
import { deductionsRoutes } from './deductions';
import { expenseEditingRoutes } from './expenseEditing';
import { financialTrackerRoutes } from './financialTracker';
import { homeRoutes } from './home';
import { incomeRoutes } from './income';
import { loginRoutes } from './login';
import { onboardingRoutes } from './onboarding';
import { possibleReviewRoutes } from './possibleReview';
import { quarterlyTaxRoutes } from './quarterlyTax';
import { questionsRoutes } from './questions';
import { recommendationsRoutes } from './recommendations';
import { remindersRoutes } from './reminders';
import { sharingRoutes } from './sharing';
import { statementsRoutes } from './statements';
import { taxFilingRoutes } from './taxFiling';
import { taxProfileRoutes } from './taxProfile';
import { transactionsRoutes } from './transactions';

/** What is known of every route. Until a feature brings its screen, a placeholder stands there. */
const planned: RouteRegistration[] = [
  ...appShellRoutes,
  ...onboardingRoutes,
  ...loginRoutes,
  ...bankLinkingRoutes,
  ...accountSelectionRoutes,
  ...statementsRoutes,
  ...transactionsRoutes,
  ...possibleReviewRoutes,
  ...expenseEditingRoutes,
  ...deductionsRoutes,
  ...recommendationsRoutes,
  ...homeRoutes,
  ...incomeRoutes,
  ...taxProfileRoutes,
  ...questionsRoutes,
  ...quarterlyTaxRoutes,
  ...taxFilingRoutes,
  ...cpaCenterRoutes,
  ...cpaHelpRoutes,
  ...financialTrackerRoutes,
  ...remindersRoutes,
  ...accountRoutes,
  ...sharingRoutes,
];

/** The lists of the features; what they say of a route holds. */
const built: RouteRegistration[] = [
  ...accountLinkingRoutes,
  ...allowNotificationsRoutes,
  ...categoryPickerRoutes,
  ...codeSignInRoutes,
  ...expenseAnalysisRoutes,
  ...finicityRoutes,
  ...homeScreenRoutes,
  ...legalRoutes,
  ...linkingIntroRoutes,
  ...plaidLinkRoutes,
  ...placeholderRoutes,
  ...possibleExpensesRoutes,
  ...questionFlowRoutes,
  ...signUpRoutes,
  ...statementScreenRoutes,
  ...swipeTutorialRoutes,
  ...welcomeRoutes,
];

const byName = new Map<string, RouteRegistration>();
for (const route of [...planned, ...built]) {
  byName.set(route.name, { ...byName.get(route.name), ...route });
}

/** Every route of the root stack. */
export const registrations: readonly RouteRegistration[] = [...byName.values()];
