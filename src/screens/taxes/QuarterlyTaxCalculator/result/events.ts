/*
 * Logs how an estimate ended and builds the parameters that clicks on the result screens send
 * along, so that they all name the method and the amounts alike.
 */
import { getQTCFailCaseEvents } from '@/constants/helpers/errors';
import { QTC_FLOW_TYPE, type QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import { logInfoEvent } from '@/services/analytics/events';

const screen = 'qtc_result_screen';

type QtcOutcome = {
  result: Pick<QtcResult, 'federal_quarterly_tax' | 'state_quarterly_tax'> | null;
  qtcFlowType: QtcFlowType;
};

/**
 * Whatever is neither last year's taxes nor typed in by hand counts as precise.
 */
const getQtcFlowEventName = (method: QtcFlowType): string => {
  if (method === QTC_FLOW_TYPE.LAST_YEAR_TAX) return 'last_year_taxes';
  return method === QTC_FLOW_TYPE.MANUAL_DEDUCTION
    ? 'incomes_and_deductions_estimates'
    : 'incomes_and_deductions_precise';
};

/**
 * A missing estimate or amount is sent as 0, so these events do not tell it from a tax that is
 * really zero.
 */
export const getQtcResultScreenExtraParams = ({ result, qtcFlowType }: QtcOutcome) => ({
  qtc_method: getQtcFlowEventName(qtcFlowType),
  federal_quarterly_tax: result?.federal_quarterly_tax || 0,
  state_quarterly_tax: result?.state_quarterly_tax || 0,
});

export const logQtcResultEvent = (outcome: QtcOutcome) =>
  logInfoEvent({
    short_desc: screen,
    screen,
    extraParams: getQtcResultScreenExtraParams(outcome),
  });

/**
 * The event's name depends on the message; there are no amounts to send, as there is no estimate.
 */
export const logQtcResultErrorEvent = (message: string, qtcFlowType: QtcFlowType) =>
  logInfoEvent({
    short_desc: getQTCFailCaseEvents(message),
    screen,
    extraParams: { error_msg: message, qtc_method: getQtcFlowEventName(qtcFlowType) },
  });
