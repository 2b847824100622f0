import type { CardUsageType, LinkedInstitution } from './linkedAccount';

/** An account which the current linking session found and the user has not confirmed yet. */
export type PendingAccount = {
  id: number;
  name?: string;
  subtype: string;
  mask: string;
  balance?: number | null;
  card_usage_type?: CardUsageType | null;
  isSelected?: boolean;
};

export type PendingAccountsMoreInfo = {
  error_code?: string | null;
  plaid_item_ids?: number[];
  detail_msg?: string | null;
};

export type PendingAccountInfo = {
  new_accounts: PendingAccount[];
  unlinked_accounts: PendingAccount[];
  institution: Partial<Pick<LinkedInstitution, 'institution_id' | 'name' | 'logo_base64_encoded'>>;
  more_info: PendingAccountsMoreInfo;
};
