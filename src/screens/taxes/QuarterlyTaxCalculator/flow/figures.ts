/*
 * Works out from the store what the calculator's steps and result go by: what is left to review in
 * a year's expenses, which estimate may be shown, and whether it comes to any tax. Nothing here
 * changes the state. An estimate without any fields counts as none, just as one of another year
 * does.
 */
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { doesConsistNonDeductionCategory } from '@/services/transactions/categories';
import { oncePer } from '@/services/transactions/memo';
import {
  getTotalAndDeductionAmountFromExpenses,
  isFinishReviewShown,
} from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';

/** What the calculator has to know of a year's expenses. */
export const getReviewFigures = oncePer(
  (expenses: RootState['transactionsData']['allYearsExpenses'][number]) => ({
    showFinishReview: isFinishReviewShown(expenses),
    showConfirmCategory: doesConsistNonDeductionCategory(expenses),
    totalDeductionsAmount: getTotalAndDeductionAmountFromExpenses(
      expenses.filter(
        ({ classification_status }) => classification_status === CLASSIFICATION_STATUS.DEDUCTION,
      ),
    ).deductionAmount,
  }),
);

/** The stored estimate, unless it is one of another year. */
export const getQtcResult = ({
  qtcFlow: { qtcResult, qtcResultYear },
  appYear,
}: Pick<RootState, 'qtcFlow' | 'appYear'>): QtcResult | null =>
  qtcResult && qtcResultYear === appYear && Object.keys(qtcResult).length > 0 ? qtcResult : null;

/**
 * Missing amounts count like 0, so null gives true; 0 federal with 120 state tax gives false.
 */
export const isWithoutTaxes = (result: QtcResult | null): boolean =>
  !result?.federal_quarterly_tax && !result?.state_quarterly_tax;
