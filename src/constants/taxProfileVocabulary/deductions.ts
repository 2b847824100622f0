/** Review lists of expenses. */
export const BUCKET_ID = {
  PS: 'PS',
  DE: 'DE',
  ND: 'ND',
} as const;
/**
 * Equals the union of the keys, since each key repeats its value.
 */
export type BucketId = (typeof BUCKET_ID)[keyof typeof BUCKET_ID];

/**
 * Texts to show; the keys stay stable when a label is reworded.
 */
export const itemizedDeductions = {
  CHARITABLE_CONTRIBUTION: 'Charitable contributions',
  MEDICAL_AND_DENTAL: 'Medical & dental',
  MORTGAGE_INTEREST: 'Home mortgage interest',
  STATE_AND_LOCAL_PERSONAL_PROPERTY_TAX: 'State and local personal property tax',
  STATE_AND_LOCAL_REAL_ESTATE_TAX: 'State and local real estate tax',
  STATE_AND_LOCAL_INCOME_TAX: 'State and local income tax',
} as const;

/**
 * Keys, not labels: SCH_A_DEDUCTIONS shortens to 'sch_a_deductions', so use the constant.
 */
export const itemizedDeductionsKeys = {
  SCH_A_DEDUCTIONS: 'sch_a_deductions',
  STANDARD_DEDUCTIONS: 'standard_deductions',
  TOTAL_DEDUCTIONS: 'total_deductions',
  BUSINESS_DEDUCTIONS: 'business_deductions',
} as const;

export const EXPENSE_PCT_TYPE = {
  BIZ_USAGE_PCT: 'BIZ_USAGE_PCT',
  INTEREST_PCT: 'INTEREST_PCT',
} as const;
/**
 * Accepts 'BIZ_USAGE_PCT' or 'INTEREST_PCT', not any string.
 */
export type ExpensePctType = (typeof EXPENSE_PCT_TYPE)[keyof typeof EXPENSE_PCT_TYPE];
