import { DEDUCTION_CATEGORIES } from './taxonomy/deductions';
import { counts, sum, transactionsOfYear } from './transactions';
import type { Transaction, User } from './types';

const CAR_COSTS = [
  'Gas & vehicle services',
  'Vehicle insurance',
  'Vehicle rent/lease',
  'Vehicle purchase',
];
const isOfCar = ({ irs_category }: Transaction) => CAR_COSTS.includes(irs_category ?? '');
const isOfHome = ({ irs_category, l2 }: Transaction) =>
  l2 === 'Home' && DEDUCTION_CATEGORIES[irs_category ?? '']?.l2?.includes(l2) === true;

const deducted = (list: Transaction[]) => sum(list, (item) => item.tax_deductible_amount);

/** The business deductions of a year so far, and the parts of them that home and car make. */
export const reviewedCosts = (user: User, year: number) => {
  const expenses = transactionsOfYear(user, year)
    .filter(counts)
    .filter(
      ({ classification_status, irs_category }) =>
        classification_status === 'DE' && !DEDUCTION_CATEGORIES[irs_category ?? '']?.isPersonal,
    );
  return {
    total: deducted(expenses),
    home: deducted(expenses.filter(isOfHome)),
    car: deducted(expenses.filter(isOfCar)),
  };
};
