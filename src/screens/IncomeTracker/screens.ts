/*
 * Maps route names to the components of the income screens. The key is the name to navigate by,
 * which differs from the component for IncomeRemindersList. The routes are imported as a type
 * only.
 */
import type { ScreensOf } from '@/common/navigation/types';
import { DepositDetail } from './DepositDetail/DepositDetail';
import { AddManualIncome } from './ManualIncome/AddManualIncome';
import { ReviewAddedIncome } from './ManualIncome/ReviewAddedIncome';
import { PossibleIncomeCards } from './PossibleIncome/PossibleIncomeCards';
import { IncomeReminders } from './Reminders/IncomeReminders';
import { CongratsReviewIncome } from './ReviewComplete/CongratsReviewIncome';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  PossibleIncomeCards,
  CongratsReviewIncome,
  AddManualIncome,
  ReviewAddedIncome,
  DepositDetail,
  IncomeRemindersList: IncomeReminders,
};
