export interface UserRecord {
  id: number;
  first_name: string | null;
  last_name: string | null;
  email: string | null;
  secondary_email: string | null;
  is_secondary_email_verified: boolean;
  phone_number: string | null;
  timezone_name: string | null;
}

export interface Institution {
  institution_id: string;
  name: string;
  logo_base64_encoded?: string;
  is_problematic?: boolean;
  date_of_resolution?: string;
}

export type CardUsageType = 'PL_BU' | 'BU' | 'PL';
export type Source = 'PLAID' | 'FINICITY' | 'VM_DUMMY';

export interface LinkedAccount {
  id: number;
  name: string;
  plaid_item_id: number;
  plaid_institution: Institution;
  mask: string;
  subtype: string;
  balance?: number;
  last_updated_at: number;
  card_usage_type: CardUsageType;
  source: Source;
  inactive: boolean;
  unlinked: boolean;
  auth_refresh_needed: boolean;
  historical_txns_synced: boolean;
  webhook_state: 'NONE' | 'INIT_RECV' | 'HIST_RECV';
  is_user_onboarding_complete: boolean;
}

export interface PendingAccount {
  id: number;
  name: string;
  subtype: string;
  mask: string;
  balance?: number;
  /** Nobody has said yet what a new account is used for. */
  card_usage_type?: CardUsageType;
  plaid_item_id: number;
}

export interface PendingAccountInfo {
  new_accounts: PendingAccount[];
  unlinked_accounts: PendingAccount[];
  institution: Partial<Institution>;
  more_info: { error_code?: string; plaid_item_ids?: number[]; detail_msg?: string };
}

export type ClassificationStatus = 'PS' | 'DE' | 'ND' | 'PI' | 'NI' | 'IN';
export type TransactionState = 'READY' | 'USER_ACCEPTED';
export type Bucket = 'NORMAL' | 'LATER' | 'CPA';

export interface Transaction {
  id: number;
  merchant_name: string;
  plaid_dirty_name: string;
  details: string;
  city: string;
  account: string;
  plaid_account_id: number | null;
  txn_date: string;
  original_amount: number;
  current_amount: number;
  tax_deductible_amount: number;
  biz_usage_pct?: number | null;
  interest_pct?: number | null;
  classification_status: ClassificationStatus;
  state: TransactionState;
  bucket: Bucket;
  recommended_classification_status: 'DE' | 'ND';
  irs_category: string | null;
  txn_category: string;
  l2?: string | null;
  expense_sub_category: string;
  suggested_categories: string[];
  note: string;
  manually_added: boolean;
  child_expense_ids: number[];
  parent_expense_id?: number | null;
  last_modified_by: 'AL' | 'EU';
}

export type StatementStatus = 'UPLOADED' | 'SUBMITTED' | 'PARSED' | 'ERROR';

export interface Statement {
  id: number;
  name: string;
  status: StatementStatus;
  error_code?: string;
  is_user_onboarding_complete: boolean;
}

export interface CpaQuestion {
  id: number;
  query: string;
  app_year: number;
  type: string;
  sub_type?: string;
  extra_data?: { doc_type?: string };
  txn_ids: number[] | null;
  status: string;
  is_reopened: boolean;
  created_at: string;
  messages: CpaMessage[];
}

export interface CpaMessage {
  id: number;
  message: string;
  author_name?: string;
  author_type: 'CPA' | 'END_USER';
  type: string;
  created_at: string;
}

/** What several features read; each keeps its other fields itself (see userState.ts). */
export interface User {
  record: UserRecord;
  channel_id: string | null;
  experiment_buckets: Record<string, unknown>;
  /** Year, then question id, then the answer as the app sent it. */
  taxAnswers: Record<string, Record<string, unknown>>;
  accounts: LinkedAccount[];
  statements: Statement[];
  transactions: Transaction[];
  transactionsUpdatedAt: number;
  /** The day of the user's last decision. */
  lastUserChange: string | null;
  cpaQuestions: CpaQuestion[];
  upcoming: Upcoming[];
}

/** Something that will happen to a user (see time.ts). */
export interface Upcoming {
  name: string;
  data: unknown;
  since: number;
  dueAt: number;
}

export interface Database {
  version: number;
  nextId: number;
  users: User[];
  /** Session token to user id. */
  sessions: Record<string, number>;
}
