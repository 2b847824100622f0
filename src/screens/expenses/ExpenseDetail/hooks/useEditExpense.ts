import { useState } from 'react';
import type { TransactionRecord } from '@/contract/records/transactions';
import { updateExpense } from '@/services/transactions/changes';
import { dispatch } from '@/store/storeRef';
import { businessTextOf, pctOfText, textOfPct, typedBusinessAmount } from '../data/businessUse';

/** The business share of an expense while it is chosen, as an amount or as a percentage. */
export const useEditExpense = ({ expense }: { expense: TransactionRecord }) => {
  const [bizUsageTextValue, setText] = useState(() => businessTextOf(expense));
  const bizUsagePct = pctOfText(bizUsageTextValue, expense);
  return {
    currentAmount: expense.current_amount,
    bizUsageTextValue,
    onChangeBizUsageTextValue: (typed: string) =>
      setText((before) => typedBusinessAmount(typed, before, expense)),
    bizUsagePct,
    onChangeBizUsagePct: (pct: number) => setText(textOfPct(pct, expense)),
    // The store takes 0 for "not set", which would deduct all of the expense.
    isBizUsageNextBtnDisabled: bizUsagePct === 0,
    onBizUsageNextBtnPress: () =>
      void dispatch(updateExpense([expense.id], { biz_usage_pct: bizUsagePct })),
  };
};
