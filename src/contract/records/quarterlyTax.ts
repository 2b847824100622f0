/**
 * Describes one quarter's tax estimate as nested data for display: the result holds the quarter's
 * dates and the steps of its breakdown, and each step has a table and perhaps a box with a federal
 * and a state column.
 */
export type QtcQuarterInfo = {
  /**
   * Both numbers are optional, so readers must cope with either one or neither.
   */
  number?: number;
  quarter_number?: number;
  start_date: string;
  end_date: string;
  payment_deadline: string;
};

export type QtcResultColumn = {
  title: string;
  amount?: number;
  secondary_text?: string;
  is_approximate_amount?: boolean;
};

export type QtcResultBoxData = {
  federal_data: QtcResultColumn;
  state_data: QtcResultColumn;
  show_quarter_info?: boolean;
};

export type QtcBreakdownStep = {
  table_title: string;
  table_data: {
    rows: { detail: string; amount: number; negative_amount?: boolean }[];
    footer?: { detail: string; amount: number } | null;
  };
  calculations_steps?: string[];
  result_box?: QtcResultBoxData | null;
};

/** The backend's estimate of one quarter's tax. */
export type QtcResult = {
  federal_quarterly_tax?: number | null;
  state_quarterly_tax?: number | null;
  state_abbreviation?: string;
  federal_tax_payment_url?: string;
  state_tax_payment_url?: string;
  usa_illustration?: string;
  state_illustration?: string;
  quarter_info: QtcQuarterInfo;
  tax_breakdown?: QtcBreakdownStep[] | null;
};
