import type { CARD_USAGE_TYPE, TXN_SOURCE } from '@/constants/categories';

export type CardUsageType = (typeof CARD_USAGE_TYPE)[keyof typeof CARD_USAGE_TYPE];
export type AccountSource = (typeof TXN_SOURCE)[keyof typeof TXN_SOURCE];

export type LinkedInstitution = {
  institution_id: string;
  name: string;
  logo_base64_encoded?: string | null;
  is_problematic?: boolean;
  /** "YYYY-MM-DD" */
  date_of_resolution?: string | null;
};

export type LinkedAccount = {
  id: number;
  name?: string;
  /** One login at one institution, shared by all its accounts. */
  plaid_item_id: number;
  plaid_institution: LinkedInstitution;
  mask: string;
  subtype: string;
  balance?: number | null;
  /** Seconds since the epoch. */
  last_updated_at: number;
  card_usage_type: CardUsageType;
  source: AccountSource;
  inactive: boolean;
  unlinked: boolean;
  auth_refresh_needed: boolean;
  historical_txns_synced: boolean;
  webhook_state: string;
  is_user_onboarding_complete: boolean;
  /** Set by the app: the past transactions arrived since it last looked. */
  should_show_popup?: boolean;
  /** Set by the app: reopens the bank connection of the account's item. */
  public_token?: string;
};
