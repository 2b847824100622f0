import { endOfDay, isPast } from 'date-fns';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { QTC_FLOW_TYPE } from '@/constants/quarterlyTax';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { RootState } from '@/store/rootState';
import type { EstimateBasis } from '@/store/slices/qtcFlow';
import { getQtcResult } from './figures';

const { DEDUCTION, INCOME } = CLASSIFICATION_STATUS;

/** What was decided comes to these amounts, whatever the order of the records. */
const describeAmounts = (records: readonly TransactionRecord[]): string => {
  const cents = new Map<string, number>();
  for (const record of records) {
    const { classification_status: status, irs_category, l2, tax_deductible_amount } = record;
    if (status !== DEDUCTION && status !== INCOME) continue;
    const kind = [status, irs_category, l2].join();
    const amount = status === INCOME ? record.current_amount : tax_deductible_amount;
    cents.set(kind, (cents.get(kind) ?? 0) + Math.round((amount ?? 0) * 100));
  }
  return JSON.stringify([...cents].sort());
};

const getYearFigures = ({ appYear, taxProfile, transactionsData }: RootState) => ({
  answers: taxProfile[appYear]?.details ?? {},
  amounts: describeAmounts([
    ...(transactionsData.allYearsExpenses[appYear] ?? []),
    ...Object.values(transactionsData.allYearsDeposits[appYear] ?? {}),
  ]),
});

/** What an estimate for the selected year goes by now; null if by last year's taxes. */
export const getEstimateBasis = (state: RootState): EstimateBasis | null => {
  const method = state.qtcFlow.qtcFlowType;
  return method === QTC_FLOW_TYPE.LAST_YEAR_TAX ? null : { method, ...getYearFigures(state) };
};

/** Whether the stored estimate would be another one by now. */
export const isEstimateOutdated = (state: RootState): boolean => {
  const basis = state.qtcFlow.qtcResultBasis;
  if (!basis) return false;
  const { answers, amounts } = getYearFigures(state);
  return (
    amounts !== basis.amounts ||
    (answers !== basis.answers && JSON.stringify(answers) !== JSON.stringify(basis.answers))
  );
};

/** Whether the stored estimate was for a quarter whose payment is over. */
export const isQuarterOver = (state: RootState): boolean => {
  const deadline = getQtcResult(state)?.quarter_info.payment_deadline;
  return deadline !== undefined && isPast(endOfDay(getDateFromYYYYMMDD(deadline)));
};
