import { format, parseISO } from 'date-fns';
import { CPAQuestionType } from '@/constants/cpa';
import type { CpaCallData } from '@/contract/records/cpa';

const { GENERAL, TXN_RELATED } = CPAQuestionType;

/** When a call takes place, such as "Mar 05, 02:30 pm - 03:00 pm". */
export const getFormattedDateTime = (start: string | undefined, end: string | undefined) =>
  start && end
    ? `${format(parseISO(start), 'MMM dd, hh:mm aaa')} - ${format(parseISO(end), 'hh:mm aaa')}`
    : '';

export const getCallDate = (start: string | undefined) =>
  start ? format(parseISO(start), 'MMM dd') : '';

/** Whether the CPA questions flow shows the question; the others belong to the CPA centre. */
export const isInAppCPATypeQuery = (type: string | undefined) =>
  type === GENERAL || type === TXN_RELATED;

export const isCallKnown = (call: CpaCallData) => Object.keys(call).length > 0;
