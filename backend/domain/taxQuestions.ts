// Questions of the tax profile whose answers more than one part of the backend goes by.

export const HOME_ADDRESS = 3;
export const DEPENDENTS = 9;
export const EARNING_STATES = 10;
export const INCOME_SOURCES = 11;
export const FREELANCE_INCOME = 13;
/** `SCHEDULE_A` for the itemized deductions; the standard one otherwise. */
export const DEDUCTION_METHOD = 15;
export const WORKS_AT_HOME = 23;
export const TRAVEL = 27;
export const MILES = 28;
/** What was paid to the IRS and, state by state, to the others for each quarter. */
export const FEDERAL_PAYMENTS = 31;
export const STATE_PAYMENTS = 32;
/** The fields of both. */
export const QUARTERS = [
  'first_quarter_tax',
  'second_quarter_tax',
  'third_quarter_tax',
  'fourth_quarter_tax',
];
export const FILED_TAXES = 39;
/** Whether somebody has asked for more time before they came to us. */
export const FILED_EXTENSION = 42;
export const W2_INCOME = 44;
/** By an employer, state by state and month by month. */
export const STATE_WITHHELD = 65;
/** Whether anything was paid in quarters, to the IRS and, state by state, to the others. */
export const FEDERAL_PAID = 66;
export const STATE_PAID = 67;
