/** A payment that the user expects. */
export type IncomeReminder = {
  id: number;
  status: 'ACTIVE' | 'RECEIVED_ON_TIME' | 'RECEIVED_LATE';
  amount_received_from: string;
  amount_to_receive: number;
  /** "yyyy-MM-dd" */
  expected_date: string;
};

/** When and how often the user reviews expenses. */
export type ExpenseReminderPayload = {
  frequency: 'WEEKLY' | 'TWICE_A_MONTH' | 'MONTHLY';
  type: 'REVIEW_EXPENSES';
  /** "HH:mm:ss" in UTC */
  time: string;
  habit: string;
  week?: 'FIRST' | 'SECOND' | 'THIRD' | 'FOURTH';
  week_day?: 'SUN' | 'MON' | 'TUE' | 'WED' | 'THU' | 'FRI' | 'SAT';
  month_day?: number;
};
