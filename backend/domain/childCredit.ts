import { type FilingStatus, tablesOf } from './taxTables';

export type Dependents = {
  /** Those who are under 17 at the end of the year. */
  children: number;
  /** Everybody else, and who has no birthday in the tax profile yet. */
  others: number;
};

export const NO_DEPENDENTS: Dependents = { children: 0, others: 0 };

/** The law names these amounts; they do not follow the prices. */
export const FOR_OTHERS = 500;
const SHRINKING = { by: 50, forEach: 1000 };
const EARNINGS = { above: 2500, share: 0.15 };

/** The income from which on the credit shrinks. */
export const fullCreditUpTo = (status: FilingStatus) =>
  status === 'married_filing_jointly' ? 400_000 : 200_000;

/** The credit for children and other dependents. */
export const childCreditOf = (
  { year, status, dependents }: { year: number; status: FilingStatus; dependents: Dependents },
  { adjustedIncome, tax, earned }: { adjustedIncome: number; tax: number; earned: number },
) => {
  const { children, others } = dependents;
  const { credit, refund } = tablesOf(year).child;
  const above = Math.max(adjustedIncome - fullCreditUpTo(status), 0);
  const lost = Math.ceil(above / SHRINKING.forEach) * SHRINKING.by;
  const whole = Math.max(children * credit + others * FOR_OTHERS - lost, 0);
  const ofTax = Math.min(whole, tax);
  const ofEarnings = Math.round(Math.max(earned - EARNINGS.above, 0) * EARNINGS.share);
  return {
    /** What it takes off the income tax. */
    childCredit: ofTax,
    /** What counts beyond that tax, and comes back where nothing else is owed. */
    childRefund: Math.min(whole - ofTax, children * refund, ofEarnings),
  };
};
