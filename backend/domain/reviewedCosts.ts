import { type SharedThing, sharedThingOf } from '../../src/contract/shares';
import { DEDUCTION_CATEGORIES, STUDENT_LOAN } from './taxonomy/deductions';
import { counts, sum, transactionsOfYear } from './transactions';
import type { Transaction, User } from './types';

export const deductionsOf = (user: User, year: number) =>
  transactionsOfYear(user, year)
    .filter(counts)
    .filter(({ classification_status }) => classification_status === 'DE');

export const isPersonal = ({ irs_category }: Transaction) =>
  DEDUCTION_CATEGORIES[irs_category ?? '']?.isPersonal === true;

export const isStudentLoan = ({ irs_category }: Transaction) => irs_category === STUDENT_LOAN;

export const deductedOf = (list: Transaction[]) =>
  sum(list, ({ tax_deductible_amount }) => tax_deductible_amount);

/** The business deductions of a year so far, and the parts of them that home and car make. */
export const reviewedCosts = (user: User, year: number) => {
  const expenses = deductionsOf(user, year).filter((expense) => !isPersonal(expense));
  const partFor = (thing: SharedThing) =>
    deductedOf(expenses.filter((expense) => sharedThingOf(expense) === thing));
  return { total: deductedOf(expenses), home: partFor('home'), car: partFor('vehicle') };
};

export const studentLoanInterest = (user: User, year: number) =>
  deductedOf(deductionsOf(user, year).filter(isStudentLoan));
