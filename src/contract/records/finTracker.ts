/** A month or a quarter, in positive dollars. */
export type FinTrackerPeriod = {
  income_amount: number;
  expense_amount: number;
  total_tax: number;
};

export type FinTrackerDetails = {
  ytd: FinTrackerPeriod & {
    deductions: number;
    federal_income_tax: number;
    se_tax: number;
    state_tax: number;
  };
  /** "NO_STATE" while the user has no state of residence. */
  state_tax_case: string;
  monthly: FinTrackerPeriod[];
  quarterly: FinTrackerPeriod[];
  irs_quarterly: FinTrackerPeriod[];
};
