/*
 * Works out what the percentage screen shows: the expenses in question, their total, the deducted
 * part and the share between them. Expenses come from the year's list, picked by id or by
 * category, and a caller may replace the way they are summed. The hook also logs each visit and
 * gives one way to leave, shared by the screen and the back handler, which reports the percentage
 * to the opener.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { EXPENSE_PCT_TYPE, itemizedDeductions } from '@/constants/taxProfileVocabulary';
import { useBackHandler } from '@/kit/hooks';
import { useStable } from '@/kit/hooks/useStable';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logInfoEvent, trackScreenOpen } from '@/services/analytics/events';
import {
  filterDeductionExpensesByCategory,
  filterExpensesByTaxIds,
  getTotalAndDeductionAmountFromExpenses,
} from '@/services/transactions/selectors';
import type { GetTotalAndDeductionAmount, ModifyPercentageParams } from '../data/params';
import { percentageOf } from '../data/percentages';
import { useYearDeductions } from './useYearDeductions';

export const SCREEN = 'modify_deductions_screen';

/**
 * Used when the opener passes no sum of its own; it looks at the expenses alone and ignores the
 * deduction data and category.
 */
const sumOfExpenses: GetTotalAndDeductionAmount = ({ expenses }) =>
  getTotalAndDeductionAmountFromExpenses(expenses);

export const useModifyPercentage = (params: ModifyPercentageParams) => {
  const { txnIds, category = '', expensePctType, flow = '', onPressBack } = params;
  const { getTotalAndDeductionAmount = sumOfExpenses } = params;
  const navigation = useAppNavigation();
  const { expenses: all, deductionData, hasLoaded, ...year } = useYearDeductions();
  // Mortgages tell of their interest, and no review finds it.
  const isMortgage = category === itemizedDeductions.MORTGAGE_INTEREST;
  const pendingAmount = isMortgage ? 0 : year.pendingAmount;

  // An empty txnIds array still counts as given, so it selects by id and does not fall back to the
  // whole category.
  const expenses = txnIds
    ? filterExpensesByTaxIds(all, txnIds)
    : filterDeductionExpensesByCategory(all, category);
  const amounts = getTotalAndDeductionAmount({ expenses, deductionData, category });
  const { totalAmount, deductionAmount } = amounts;
  const percentage = percentageOf(deductionAmount, totalAmount);

  // Both callbacks need the amounts of the latest render, yet must keep their identity for the
  // focus effect below.
  const { logVisit, leave } = useStable({
    logVisit: () => {
      const { BIZ_USAGE_PCT, INTEREST_PCT } = EXPENSE_PCT_TYPE;
      trackScreenOpen(SCREEN);
      // At most one of the two rates is filled: a business use of 40 is logged as business_usage
      // 40 and interest_rate null.
      logInfoEvent({
        short_desc: 'screen_view',
        extraParams: {
          screen_name: SCREEN,
          deduction_category: category,
          total_expenses: totalAmount,
          total_deduction: deductionAmount,
          business_usage: expensePctType === BIZ_USAGE_PCT ? percentage : null,
          interest_rate: expensePctType === INTEREST_PCT ? percentage : null,
          flow,
        },
      });
    },
    // Navigation goes first, then the opener hears the percentage that was on display.
    leave: () => {
      goBack(navigation, 'ModifyPercentage');
      onPressBack?.({ percentage });
    },
  });
  // If logVisit changed its identity on a render, the effect would run again while the screen is
  // in focus and log the same visit twice.
  useFocusEffect(useCallback(() => logVisit(), [logVisit]));
  useBackHandler(leave);

  return {
    expenses,
    totalAmount,
    deductionAmount,
    percentage,
    hasLoaded,
    pendingAmount,
    isMortgage,
    leave,
  };
};
