import type { MortgageRecord } from '../../src/contract/records/mortgages';
import type { User } from './types';
import { userState } from './userState';

interface Mortgages {
  mortgages: MortgageRecord[];
  /** Linked account to the mortgage that was found on it. */
  mortgageOfAccount: Record<string, number>;
}

export const mortgagesOf = userState((): Mortgages => ({ mortgages: [], mortgageOfAccount: {} }));

/** What a bank asks for a loan in a year: to the cent, and the same at each visit. */
export const loanInterestOf = ({ mask }: { mask: string | null }) =>
  9_000 + ((Number(mask) || 1) * 137) / 100;

/** What the user pays for the mortgages of homes that still run; an office is a business cost. */
export const mortgageInterest = (user: User, year: number): number =>
  mortgagesOf(user)
    .mortgages.filter(
      (one) => one.is_mortgage_active && one.mortgage_type === 'HOME' && one.year === year,
    )
    .reduce((sum, { interest_amount }) => sum + interest_amount, 0);
