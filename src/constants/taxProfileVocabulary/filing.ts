import { APP_CURR_YEAR } from '../years';

/** 18 April of the current year, as yyyyMMdd. */
export const TAX_FILING_END_DATE = `${APP_CURR_YEAR}0418`;

export const TAX_EXTENSION_STATUS = {
  REQUEST: 'REQUEST',
  AWAITING_DETAILS: 'AWAITING_DETAILS',
  FILED: 'FILED',
} as const;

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
