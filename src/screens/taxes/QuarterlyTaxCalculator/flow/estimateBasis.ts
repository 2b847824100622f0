import { endOfDay, isPast } from 'date-fns';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { getDateFromYYYYMMDD } from '@/constants/helpers/dates';
import { toCents } from '@/constants/helpers/money';
import { QTC_FLOW_TYPE, type QtcFlowType } from '@/constants/quarterlyTax';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { RootState } from '@/store/rootState';
import type { EstimateBasis } from '@/store/slices/qtcFlow';
import { dispatch, getState } from '@/store/storeRef';
import { setQtcResult } from './actions';
import { getQtcResult } from './figures';

const { DEDUCTION, INCOME } = CLASSIFICATION_STATUS;
const { LAST_YEAR_TAX } = QTC_FLOW_TYPE;
/** All that changes a payment by last year's taxes. */
const PAYMENTS = [Q.FEDERAL_TAX_PAID, Q.FEDERAL_TAX, Q.STATE_TAX_PAID, Q.STATE_TAX];

/** What was decided comes to these amounts, whatever the order of the records. */
const describeAmounts = (records: readonly TransactionRecord[]): string => {
  const cents = new Map<string, number>();
  for (const record of records) {
    const { classification_status: status, irs_category, l2, tax_deductible_amount } = record;
    if (status !== DEDUCTION && status !== INCOME) continue;
    const kind = [status, irs_category, l2].join();
    const amount = status === INCOME ? record.current_amount : tax_deductible_amount;
    cents.set(kind, (cents.get(kind) ?? 0) + toCents(amount ?? 0));
  }
  return JSON.stringify([...cents].sort());
};

const getYearFigures = (
  { appYear, taxProfile, transactionsData }: RootState,
  method: QtcFlowType,
): Omit<EstimateBasis, 'method'> => {
  const answers = taxProfile[appYear]?.details ?? {};
  if (method === LAST_YEAR_TAX)
    return { answers: Object.fromEntries(PAYMENTS.map((id) => [id, answers[id]])), amounts: '' };
  const records = [
    ...(transactionsData.allYearsExpenses[appYear] ?? []),
    ...Object.values(transactionsData.allYearsDeposits[appYear] ?? {}),
  ];
  return { answers, amounts: describeAmounts(records) };
};

/** What an estimate for the selected year goes by now. */
export const getEstimateBasis = (state: RootState): EstimateBasis => {
  const method = state.qtcFlow.qtcFlowType;
  return { method, ...getYearFigures(state, method) };
};

/** Whether the stored estimate would be another one by now. */
export const isEstimateOutdated = (state: RootState): boolean => {
  const basis = state.qtcFlow.qtcResultBasis;
  if (!basis) return false;
  const { answers, amounts } = getYearFigures(state, basis.method);
  return (
    amounts !== basis.amounts ||
    (answers !== basis.answers && JSON.stringify(answers) !== JSON.stringify(basis.answers))
  );
};

/**
 * Drops the stored estimate once the payment is over, or when nobody but the person can make it anew:
 * last year's taxes are not kept.
 */
export const dropFinishedEstimate = () => {
  const state = getState();
  const result = getQtcResult(state);
  if (!result) return;
  const deadline = getDateFromYYYYMMDD(result.quarter_info.payment_deadline);
  const isByLastYear = state.qtcFlow.qtcResultBasis?.method === LAST_YEAR_TAX;
  if (isPast(endOfDay(deadline)) || (isByLastYear && isEstimateOutdated(state)))
    dispatch(setQtcResult(null));
};
