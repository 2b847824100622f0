export type MortgageRecord = {
  id: number;
  title: string;
  interest_amount: number;
  /** Months. */
  loan_term: number;
  /** "yyyy-MM-dd" */
  start_date: string;
  year: number;
  mortgage_type: 'HOME' | 'OFFICE';
  /** Found on a linked account. */
  from_plaid: boolean;
  is_mortgage_active: boolean;
};
