/** What may come between a category and the expenses that get it. */
export const TXN_CLASSIFICATION_INTERVENTION_TYPE = {
  MORTGAGE_PAYMENT: 'MORTGAGE_PAYMENT',
  BUSINESS_PERCENT_USAGE: 'BUSINESS_PERCENT_USAGE',
  HOME_OFFICE_BUSINESS_TRAVEL: 'HOME_OFFICE_BUSINESS_TRAVEL',
} as const;
export type InterventionType = keyof typeof TXN_CLASSIFICATION_INTERVENTION_TYPE;

/** Each is asked about until it has been answered or put off. */
export const BUSINESS_USAGE_TYPES = {
  PHONE: 'PHONE',
  INTERNET: 'INTERNET',
  BUSINESS_TRAVEL: 'BUSINESS_TRAVEL',
  HOME_OFFICE: 'HOME_OFFICE',
} as const;
export type BusinessUsageType = keyof typeof BUSINESS_USAGE_TYPES;
