/**
 * Pairs each account with its missing months, under one upload status for all accounts.
 */
export type MissingExpensesAccount = {
  bank_name: string;
  mask: string;
  missing_months: string[];
};

export type MissingExpensesInfo = {
  eligible_for_intervention: boolean;
  accounts: MissingExpensesAccount[];
  upload_status: 'NOT_INITIATED' | 'AWAITING' | 'ALL_RECEIVED';
};
