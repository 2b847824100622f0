import type { TaxCase } from './incomeTax';

/** The taxes of a couple are worked out as if only the spouse were employed. */
export const hasSpouseWages = ({ status, wages = 0 }: Pick<TaxCase, 'status' | 'wages'>) =>
  status === 'married_filing_jointly' && wages > 0;

export const SPOUSE_WAGES =
  'Your W-2 income counts as your spouse’s: each of you has a social security limit of your own.';

export const LEFT_OUT =
  'Left out: the earned income credit and other tax credits, the special rates for investments, and what comes off for your own health insurance, for retirement savings and from the age of 65 on.';
