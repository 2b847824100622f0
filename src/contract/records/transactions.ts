import type { ClassificationTriple } from '@/constants/classification';

export type TransactionId = number;

/** One expense or deposit as the backend lists it. Amounts are dollars, dates "yyyy-MM-dd". */
export type TransactionRecord = ClassificationTriple & {
  id: TransactionId;
  /** The name that the backend made out of the bank's text. */
  merchant_name: string;
  /** The bank's own text. */
  plaid_dirty_name?: string | null;
  details?: string | null;
  city?: string | null;
  account?: string | null;
  plaid_account_id?: number | null;
  txn_date: string;
  original_amount: number;
  current_amount: number;
  tax_deductible_amount: number;
  /** 0 to 100; 0 and absent both mean that nobody set it. */
  biz_usage_pct?: number | null;
  /** The interest part of a payment, 0 to 100; 0 and absent both mean that nobody set it. */
  interest_pct?: number | null;
  recommended_classification_status?: 'DE' | 'ND' | null;
  irs_category?: string | null;
  txn_category?: string | null;
  l2?: string | null;
  expense_sub_category?: string | null;
  suggested_categories?: string[] | null;
  note?: string | null;
  /** Names of what there is to learn about this kind of expense. */
  tips?: string[] | null;
  manually_added?: boolean;
  /** Not empty on an expense that was split. */
  child_expense_ids?: TransactionId[] | null;
  /** On each part of a split expense. */
  parent_expense_id?: TransactionId | null;
  /** "AL": the backend's algorithm; "EU": the user. */
  last_modified_by?: string | null;
  /** Set by the app, never sent. */
  isDeposit?: boolean;
  /** Set by lists on their own copy while the row animates out. */
  isExiting?: boolean;
};

/** What an edit writes over the records that it names. */
export type ClassificationPatch = Partial<
  Pick<
    TransactionRecord,
    | keyof ClassificationTriple
    | 'irs_category'
    | 'txn_category'
    | 'l2'
    | 'biz_usage_pct'
    | 'interest_pct'
    | 'note'
    | 'txn_date'
    | 'current_amount'
    | 'child_expense_ids'
  >
>;

type OwnValues = {
  bucket?: TransactionRecord['bucket'];
  /** Of a record whose category the action took away or replaced, as long as it has the new one. */
  category?: {
    now: string | null;
    before: Pick<ClassificationPatch, 'irs_category' | 'l2' | 'biz_usage_pct' | 'interest_pct'>;
  };
};

/** One card action that can be taken back by writing `prevData` over the records again. */
export type UndoStackEntry = {
  ids: TransactionId[];
  /** `queryId` is the CPA question that the action created. */
  prevData: ClassificationPatch & { queryId?: number };
  /** What each record had before the action and does not share with the others. */
  own?: Record<TransactionId, OwnValues>;
  /** The action's change, by its number, if the backend had not accepted it yet. */
  change?: number;
};

/** The order in which the review presents one year's undecided transactions. */
export type PossibleToShow = {
  lc_grouped_txns?: Record<string, TransactionId[][]>;
  income_txns?: TransactionId[][];
};

/** An expense or income that the user enters by hand. */
export type ManualTransactionRequest = {
  merchant_name: string;
  /** Income is sent with a minus. */
  amount: number;
  /** "yyyy-MM-dd" */
  start_date: string;
  classification_status: 'DE' | 'ND' | 'PS' | 'IN';
  irs_category: string | null;
  l2?: string;
  txn_category?: string;
  note?: string;
  /** With a question for the CPA team: */
  bucket?: 'CPA';
  create_query?: true;
  query?: string;
  app_year?: number;
  type?: 'TXN_RELATED';
};
