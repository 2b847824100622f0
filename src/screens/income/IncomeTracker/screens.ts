/*
 * Ties each route name of the income tracker to the component that draws it. The routes are
 * imported as a type only, so nothing here loads routes.ts in turn at run time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { DepositDetail } from './DepositDetail/DepositDetail';
import { IncomeModuleIntro } from './Intro/IncomeModuleIntro';
import { AddManualIncome } from './ManualIncome/AddManualIncome';
import { ReviewAddedIncome } from './ManualIncome/ReviewAddedIncome';
import { PossibleIncomeCards } from './PossibleIncome/PossibleIncomeCards';
import { IncomeReminders } from './Reminders/IncomeReminders';
import { CongratsReviewIncome } from './ReviewComplete/CongratsReviewIncome';
import type { routes } from './routes';
import { IncomeTracker } from './Summary/IncomeTracker';
import { PossibleIncomeCardsIntro } from './Tutorial/PossibleIncomeCardsIntro';

/**
 * The keys are route names. IncomeRemindersList is written out because its component has another
 * name.
 */
export const screens: ScreensOf<typeof routes> = {
  IncomeModuleIntro,
  IncomeTracker,
  PossibleIncomeCardsIntro,
  PossibleIncomeCards,
  CongratsReviewIncome,
  AddManualIncome,
  ReviewAddedIncome,
  DepositDetail,
  IncomeRemindersList: IncomeReminders,
};
