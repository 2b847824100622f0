// Questions of the tax profile whose answers more than one part of the backend goes by.

export const HOME_ADDRESS = 3;
export const EARNING_STATES = 10;
/** `SCHEDULE_A` for the itemized deductions; the standard one otherwise. */
export const DEDUCTION_METHOD = 15;
/** The fields of the questions after the payments of each quarter. */
export const QUARTERS = [
  'first_quarter_tax',
  'second_quarter_tax',
  'third_quarter_tax',
  'fourth_quarter_tax',
];
/** What was paid to the IRS for each quarter. */
export const FEDERAL_PAYMENTS = 31;
export const FILED_TAXES = 39;
