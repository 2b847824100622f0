import type { ScreensOf } from '@/common/navigation/types';
import { DepositDetail } from './DepositDetail/DepositDetail';
import { PossibleIncomeCards } from './PossibleIncome/PossibleIncomeCards';
import { CongratsReviewIncome } from './ReviewComplete/CongratsReviewIncome';
import type { routes } from './routes';

export const screens: ScreensOf<typeof routes> = {
  PossibleIncomeCards,
  CongratsReviewIncome,
  DepositDetail,
};
