import type {
  TaxFilingStatusData,
  TaxReturnSummaryData,
} from '../../../src/contract/records/taxFiling';
import { filingPlaceOf } from '../../domain/filing';
import type { User } from '../../domain/types';
import { userState } from '../../domain/userState';
import { type WrittenReturn, writeReturn } from './writeReturn';

const REVIEW = 7;

const returnsOf = userState(
  (): {
    taxReturns: Record<string, WrittenReturn['summary']>;
    returnDetails: Record<string, WrittenReturn['details']>;
  } => ({ taxReturns: {}, returnDetails: {} }),
);

/** Once written it stays, whatever is changed in the app afterwards; empty until then. */
export const taxReturnOf = (user: User, year: number): TaxReturnSummaryData => {
  const place = filingPlaceOf(user, year);
  const isWritten = place === null || (place !== undefined && place[0] >= REVIEW);
  if (!isWritten) return {};
  const { taxReturns, returnDetails } = returnsOf(user);
  const written = taxReturns[year];
  if (written) return written;
  const { summary, details } = writeReturn(user, year);
  taxReturns[year] = summary;
  returnDetails[year] = details;
  return summary;
};

export const returnDetailsOf = (user: User, year: number): WrittenReturn['details'] =>
  returnsOf(user).returnDetails[year] ?? {};

const balance = ({ tax_due_amount, tax_refund_amount }: TaxReturnSummaryData[string] = {}) =>
  (tax_refund_amount ?? 0) - (tax_due_amount ?? 0);

/** What comes back, or with a minus what is due. */
export const balancesOf = (
  user: User,
  year: number,
): TaxFilingStatusData['file_tax_return_data'] => {
  const { federal, ...states } = taxReturnOf(user, year);
  if (!federal) return { federal_returns: null, state_returns: null };
  return {
    federal_returns: balance(federal),
    state_returns: Object.fromEntries(
      Object.entries(states).map(([letters, one]) => [letters, balance(one)]),
    ),
  };
};

/** Of the country and the states; one may ask for something while another gives back. */
export const openBalancesOf = (user: User, year: number) => {
  const { federal_returns, state_returns } = balancesOf(user, year);
  const balances = [federal_returns, ...Object.values(state_returns ?? {})].map(Number);
  return {
    isAnythingDue: balances.some((one) => one < 0),
    isAnythingRefunded: balances.some((one) => one > 0),
  };
};
