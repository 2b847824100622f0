import type { ClassificationTriple } from '@/constants/classification';

export type BreakdownEntry = ClassificationTriple & { total: number; count: number };

export type MerchantRow = { merchant_name: string; amount: number };

/** One year's counts and sums as the backend sends them. */
export type TxnSummaryReply = {
  year?: number;
  /** Of the expenses. */
  count?: number;
  buggy_txns_count?: number;
  /** An ISO date, or a date with its time. */
  last_user_modification_time?: string | null;
  breakdown?: BreakdownEntry[];
  /** Deductions, the largest first. */
  merchant_breakdown?: MerchantRow[];
  /** The same for each month, January first. */
  merchant_breakdown_monthly?: MerchantRow[][];
};

/** The same as the store keeps it: a missing breakdown entry counts as total 0 and count 0. */
export type TxnSummary = Omit<TxnSummaryReply, 'breakdown'> & {
  breakdown?: Record<string, BreakdownEntry>;
};

/** Average shares over the expenses of a row, in percent; one that plays no part is missing. */
export type AverageShares = {
  avg_home_pct?: number;
  avg_vehicle_pct?: number;
  avg_interest_pct?: number;
  avg_phone_pct?: number;
  avg_internet_pct?: number;
};

export type ItemizedDeductionRow = AverageShares & {
  category_display_name: string;
  amount: number;
  /** What its expenses come to; of some, less counts when deductions are itemized. */
  whole_amount?: number;
  /** How the deduction was worked out; null when it is simply what was spent. */
  formula?: string | null;
  image_url?: string;
  txn_ids?: number[];
  /** What there is to know of the category. */
  info?: string | null;
  /** Of schedule A: whether the row is listed. */
  should_show?: boolean;
  l2_wise?: (Omit<ItemizedDeductionRow, 'category_display_name' | 'l2_wise'> & {
    l2_name: string;
  })[];
};

/** One year's deductions: schedule C is the business, schedule A the person. */
export type ItemizedDeductionSummary = {
  sch_c_category_wise_data: ItemizedDeductionRow[];
  sch_c_category_wise_data_monthly: ItemizedDeductionRow[][];
  sch_a_category_wise_data: ItemizedDeductionRow[];
  sch_a_deductions?: number | null;
  standard_deductions?: number;
  total_deductions?: number;
  business_deductions?: number;
  tax_deductions?: number;
  charity_cap?: number;
};
