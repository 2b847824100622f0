/**
 * Numbers two versions separately and names the two required completion fields.
 */
export const TAX_PROFILE_VERSION = 2;
export const TAX_PROFILE_COMPLETION_PCT_VERSION = 2;
export const TAX_PROFILE_COMPLETION_REQUIRED_FIELDS = {
  COMPLETION_PERCENTAGE: 'completion_percentage',
  MISSING_FIELDS: 'missing_fields_data',
} as const;
