/*
 * Derives from a list of transactions the options by which it can be sorted and filtered.
 * Accounts, categories and statuses come from the values found in the rows, the hybrid filters
 * from tests run on each row, and the sort orders and type groups are fixed. The result has
 * nothing chosen except "All" in the two type groups. Choosing, carrying over and applying options
 * happen elsewhere, on copies of these objects.
 */
import {
  AI_CLASSIFIED_FILTER,
  BUCKET,
  CLASSIFICATION_STATUS,
  CPA_FILTER,
  LATER_FILTER,
  TXN_STATE,
} from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { oncePer } from '@/services/transactions/memo';

/**
 * Account keys can be numbers, and lookups compare with ===, so 2 and "2" are different keys.
 */
export type FilterKey = string | number;

export type FilterOption = {
  key: FilterKey;
  isSelected: boolean;
  /** Whether it can match anything in the list of the moment. */
  isValid: boolean;
  /** It looks at more than the classification status. */
  isHybridFilter?: boolean;
  icon?: string;
  /** Of an account: institution and kind. */
  accountName?: string;
};

/**
 * The loops that rebuild a whole filter walk this array, and the FilterGroup type is derived from
 * it, so a new group has to be entered here.
 */
export const FILTER_GROUPS = [
  'sort',
  'accounts',
  'irs_categories',
  'classification',
  'deposit_type',
  'transaction_type',
] as const;
export type FilterGroup = (typeof FILTER_GROUPS)[number];

/** How a list can be sorted and filtered, and what of it is chosen. */
export type FilterDetails = Record<FilterGroup, readonly FilterOption[]>;

type Rows = readonly TransactionRecord[];

/**
 * The texts are both option key and visible title, and the sorters are looked up by them. "Newest"
 * has no sorter: it leaves the rows in the order in which they came.
 */
export const SORT = {
  NEWEST: 'Newest',
  OLDEST: 'Oldest',
  HIGHEST: 'Highest amount',
  LOWEST: 'Lowest amount',
} as const;

const { POSSIBLE } = CLASSIFICATION_STATUS;

/** Filters that one classification status does not tell. */
export const HYBRID_FILTERS: Record<string, (expense: TransactionRecord) => boolean> = {
  // Needs a status other than the possible one and a state that is still READY; a row with the
  // state "USER_ACCEPTED" does not match, whatever its status.
  [AI_CLASSIFIED_FILTER]: ({ classification_status, state }) =>
    classification_status !== POSSIBLE && state === TXN_STATE.READY,
  [CPA_FILTER]: ({ classification_status, bucket }) =>
    classification_status === POSSIBLE && bucket === BUCKET.CPA,
  [LATER_FILTER]: ({ classification_status, bucket }) =>
    classification_status === POSSIBLE && bucket === BUCKET.LATER,
};

/**
 * The extra fields are spread last so that they can override the defaults, as "All" does with
 * isSelected.
 */
const option = (key: FilterKey, more?: Partial<FilterOption>): FilterOption => ({
  key,
  isSelected: false,
  isValid: true,
  ...more,
});

/**
 * A Set keeps the order of first appearance, which becomes the order of the options. Null and
 * undefined are dropped, but 0 and an empty string would stay: null, "Software", "Advertising",
 * "Software" gives "Software", "Advertising".
 */
const distinct = <Value>(rows: Rows, read: (row: TransactionRecord) => Value | null | undefined) =>
  [...new Set(rows.map(read))].filter(
    (value): value is Value & {} => value !== null && value !== undefined,
  );

export const getAccountsList = oncePer((rows: Rows) =>
  distinct(rows, ({ plaid_account_id }) => plaid_account_id),
);
export const getIRSCategoryList = (rows: Rows) =>
  distinct(rows, ({ irs_category }) => irs_category);
export const getClassificationList = (rows: Rows) =>
  distinct(rows, ({ classification_status }) => classification_status);

/** In the order in which the list first meets them. */
const getHybridOptions = (rows: Rows): FilterOption[] => {
  // Holds the filters for which no matching row has been met yet. Each leaves the map at its first
  // match, so it is offered once at most, and the loop can stop early when the map is empty.
  const missing = new Map(Object.entries(HYBRID_FILTERS));
  const found: FilterOption[] = [];
  for (const row of rows) {
    if (missing.size === 0) break;
    // One row may settle several filters. Deleting the current entry while iterating over a Map is
    // allowed and skips none of the others.
    for (const [key, includes] of missing) {
      if (!includes(row)) continue;
      missing.delete(key);
      const icon = key === AI_CLASSIFIED_FILTER ? { icon: 'AI_STAR' } : undefined;
      found.push(option(key, { isHybridFilter: true, ...icon }));
    }
  }
  return found;
};

/**
 * One object stands in both type groups and in the result for every list, so a change of its
 * selection must go into a copy.
 */
const ALL = option('All', { isSelected: true });

/** All that a list of expenses can be filtered by, with nothing chosen. */
export const getFilterDetails = oncePer(
  (rows: Rows): FilterDetails => ({
    sort: Object.values(SORT).map((key) => option(key)),
    accounts: getAccountsList(rows).map((key) => option(key)),
    irs_categories: getIRSCategoryList(rows).map((key) => option(key)),
    classification: [
      ...getClassificationList(rows).map((key) => option(key, { isHybridFilter: false })),
      ...getHybridOptions(rows),
    ],
    deposit_type: [
      ALL,
      option('Income', { icon: 'income' }),
      option('Non-income', { icon: 'non_income' }),
      option('Unclassified', { icon: 'unclassified' }),
    ],
    transaction_type: [
      ALL,
      option('Deposits', { icon: 'deposits' }),
      option('Expenses', { icon: 'expenses' }),
    ],
  }),
);
