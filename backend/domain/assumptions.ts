import type { TaxCase } from './incomeTax';

/** The taxes of a couple are worked out as if only the spouse were employed. */
export const hasSpouseWages = ({ status, wages = 0 }: Pick<TaxCase, 'status' | 'wages'>) =>
  status === 'married_filing_jointly' && wages > 0;

export const SPOUSE_WAGES =
  'Your W-2 income counts as your spouse’s: each of you has a social security limit of your own.';

export const LEFT_OUT =
  'Left out: the earned income credit, other tax credits, and the lower rates for capital gains.';
