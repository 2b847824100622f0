import { sortInputFirst } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

export type SearchBy = 'merchant' | 'category';
type ReviewSearch = { searchTerm: string; searchBy: SearchBy };

const FIELDS = { merchant: 'merchant_name', category: 'txn_category' } as const;

export const narrow = (rows: TransactionRecord[], { searchTerm, searchBy }: ReviewSearch) =>
  searchTerm ? rows.filter((row) => row[FIELDS[searchBy]] === searchTerm) : rows;

const compare = (one: string, other: string) => Number(one > other) - Number(one < other);

/** By merchant; then the largest deduction first, then the latest. */
export const inReviewOrder = oncePer((rows: readonly TransactionRecord[]) =>
  [...rows].sort(
    (one, other) =>
      compare(one.merchant_name, other.merchant_name) ||
      other.tax_deductible_amount - one.tax_deductible_amount ||
      compare(other.txn_date, one.txn_date),
  ),
);

const namesIn = (searchBy: SearchBy) =>
  oncePer((rows: readonly TransactionRecord[]) => [
    ...new Set(rows.flatMap((row) => row[FIELDS[searchBy]] || [])),
  ]);
const NAMES = { merchant: namesIn('merchant'), category: namesIn('category') };

/** Names in the year's expenses that the typed text may mean: all of them while it is blank. */
export const getSuggestions = (
  typed: string,
  searchBy: SearchBy,
  expenses: readonly TransactionRecord[],
) => sortInputFirst(typed.trim(), NAMES[searchBy](expenses));
