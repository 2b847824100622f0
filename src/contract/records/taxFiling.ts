/** A step of the filing, or a part of one. */
export type FileTaxStatusEntry = { id: number; display_name: string };

export type TaxFilingStatusData = {
  status_data: {
    completed_status_list: FileTaxStatusEntry[];
    in_progress_status_data: {
      status: FileTaxStatusEntry;
      sub_status_data: {
        completed_sub_status_list: FileTaxStatusEntry[];
        in_progress_sub_status: FileTaxStatusEntry | null;
        not_initiated_sub_status_list: FileTaxStatusEntry[];
      } | null;
    } | null;
    not_initiated_status_list: FileTaxStatusEntry[];
  };
  tax_extension_data: { status: 'REQUEST' | 'AWAITING_DETAILS' | 'FILED' | null };
  /** 0 and more is a refund, less is due. States go by their abbreviations. */
  file_tax_return_data: {
    federal_returns: number | string | null;
    state_returns: Record<string, number | string | null> | null;
  };
  /** Names of the documents that the user must provide. */
  required_docs: string[];
};

export type EsignReviewData = {
  doc_link: string;
  esign_link: string;
  status:
    | 'READY_TO_REVIEW'
    | 'VIEW_RETURNS'
    | 'VIEW_FINAL_RETURNS'
    | 'E_SIGN'
    | 'APPROVED'
    | 'ACCEPTED';
  total_queries: number;
  resolved_queries: number;
  cpa_responded_queries: number;
};

export type TaxReturnSummaryCategory =
  | 'agi'
  | 'standard_deduction'
  | 'itemized_deduction'
  | 'taxable_income'
  | 'self_employment_tax'
  | 'income_tax'
  | 'income_tax_withheld'
  | 'tax_due_amount'
  | 'tax_refund_amount';

/** One entry for "federal" and for each state's abbreviation, in the order in which they show. */
export type TaxReturnSummaryData = Record<
  string,
  Partial<Record<TaxReturnSummaryCategory, number | null>>
>;

export type BankAccountDetails = {
  routing_number: string;
  account_number: string;
  phone_number: string;
  account_type: string;
  year: number;
};

/** As the backend keeps it, perhaps without saying for which year. */
export type StoredBankAccount = Omit<BankAccountDetails, 'year'> & { year?: number | null };
