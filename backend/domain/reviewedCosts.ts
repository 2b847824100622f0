import { type SharedThing, sharedThingOf } from '../../src/contract/shares';
import { DEDUCTION_CATEGORIES } from './taxonomy/deductions';
import { counts, sum, transactionsOfYear } from './transactions';
import type { Transaction, User } from './types';

const deducted = (list: Transaction[]) => sum(list, (item) => item.tax_deductible_amount);

/** The business deductions of a year so far, and the parts of them that home and car make. */
export const reviewedCosts = (user: User, year: number) => {
  const expenses = transactionsOfYear(user, year)
    .filter(counts)
    .filter(
      ({ classification_status, irs_category }) =>
        classification_status === 'DE' && !DEDUCTION_CATEGORIES[irs_category ?? '']?.isPersonal,
    );
  const partFor = (thing: SharedThing) =>
    deducted(expenses.filter((expense) => sharedThingOf(expense) === thing));
  return { total: deducted(expenses), home: partFor('home'), car: partFor('vehicle') };
};
