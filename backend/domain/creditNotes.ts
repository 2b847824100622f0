/*
 * Explains the credits for dependents in sentences, from a tax case and figures already worked out
 * for it. Each candidate is a sentence or `false`, and those whose conditions hold keep their
 * fixed order, so without dependents the list is empty.
 */
import { FOR_OTHERS, fullCreditUpTo, NO_DEPENDENTS } from './childCredit';
import type { TaxCase, taxesOf } from './incomeTax';
import { dollars } from './quarterlySteps';
import { tablesOf } from './taxTables';

/** How the credits for dependents come about. */
export const creditNotes = (
  { year, status, dependents = NO_DEPENDENTS }: TaxCase,
  { adjustedIncome, income, childCredit }: ReturnType<typeof taxesOf>,
): string[] => {
  const { children, others } = dependents;
  const { credit, refund } = tablesOf(year).child;
  const fullUpTo = fullCreditUpTo(status);
  const notes = [
    children > 0 &&
      `The child tax credit is ${dollars(credit)} for each child who is under 17 at the end of ${year}.`,
    others > 0 &&
      `Dependents who are 17 or older, or have no birthday in your tax profile, count with ${dollars(FOR_OTHERS)} each.`,
    children + others > 0 &&
      adjustedIncome > fullUpTo &&
      `For each $1,000 of adjusted income above ${dollars(fullUpTo)}, the credits for dependents are $50 less.`,
    children > 0 &&
      childCredit === income &&
      `Beyond the income tax, up to ${dollars(refund)} a child counts, but at most 15% of what is earned above $2,500.`,
  ];
  // The conditions are comparisons, so a note that does not apply is exactly `false`; a bare count
  // of 0 would pass this filter.
  return notes.filter((note) => note !== false);
};
