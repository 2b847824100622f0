/*
 * Works out last year's filing deadline once, when the module loads, and lists the steps of an
 * extension and the states counted as free of income tax.
 */
import { format } from 'date-fns';
import { getFilingDeadlineOf } from '../helpers/taxDeadlines';
import { APP_PREV_YEAR } from '../years';

/** The last day for last year's return, as yyyyMMdd. */
export const TAX_FILING_END_DATE = format(getFilingDeadlineOf(APP_PREV_YEAR), 'yyyyMMdd');

export const TAX_EXTENSION_STATUS = {
  REQUEST: 'REQUEST',
  AWAITING_DETAILS: 'AWAITING_DETAILS',
  FILED: 'FILED',
} as const;

/**
 * Full names, so a code such as "TX" does not match.
 */
export const noIncomeTaxStates: readonly string[] = [
  'Alaska',
  'Florida',
  'South Dakota',
  'Nevada',
  'Texas',
  'Washington',
  'Wyoming',
  'New Hampshire',
  'Tennessee',
];
