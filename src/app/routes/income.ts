/*
 * Describes the income routes as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * Some pairs differ in little but case, such as `IncomeTracker` and `Incometracker`; both are
 * exact strings. `PossibleIncomeCards` alone sets `isRecorded`.
 */
export const incomeRoutes: RouteRegistration[] = [
  { name: 'IncomeModuleIntro', screenView: 'Introducingincometrackers' },
  { name: 'PossibleIncomeCardsIntro', screenView: 'PossibleIncomeCardsIntro' },
  { name: 'PossibleIncomeCards', screenView: 'income_review_started', isRecorded: true },
  { name: 'IncomeTracker', screenView: 'Incometracker' },
  { name: 'AddManualIncome', screenView: 'Addmanualincome' },
  { name: 'ReviewAddedIncome', screenView: 'reviewmanualincome' },
  { name: 'CongratsReviewIncome', screenView: 'manualincomesuccess' },
  { name: 'DepositDetail', screenView: 'DepositDetail' },
  { name: 'IncomeRemindersList', screenView: 'IncomeRemindersList' },
];
