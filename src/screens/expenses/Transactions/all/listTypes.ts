/*
 * Defines the chips of the lists that hold deposits, and works out which rows to show. The filter
 * is plain data: chooseChip returns a changed copy, chosenChip reads the name of the selected
 * chip, and filterByChip runs the test that CHIPS keeps under that name. So a name used in a group
 * must also be a key of CHIPS.
 */
import { ALL_TRANSACTION_TYPE, BUCKET, CLASSIFICATION_STATUS } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import type { FilterDetails, FilterOption } from '../filters/filterDetails';
import type { FilterChange } from '../filters/filterRules';

/** The lists that hold deposits. */
export type ListType = typeof ALL_TRANSACTION_TYPE.all | typeof ALL_TRANSACTION_TYPE.deposit;

export const CHIP_GROUP = { all: 'transaction_type', deposit: 'deposit_type' } as const;

const { INCOME, NOT_INCOME, POSSIBLE_INCOME } = CLASSIFICATION_STATUS;

const CHIPS: Record<string, { icon?: string; includes: (row: TransactionRecord) => boolean }> = {
  All: { includes: () => true },
  Income: { icon: 'income', includes: (row) => row.classification_status === INCOME },
  'Non-income': { icon: 'non_income', includes: (row) => row.classification_status === NOT_INCOME },
  Unclassified: {
    icon: 'unclassified',
    // The status alone is not enough: a possible income in the later bucket belongs under "Later".
    includes: ({ classification_status, bucket }) =>
      classification_status === POSSIBLE_INCOME && bucket === BUCKET.NORMAL,
  },
  Later: { icon: 'later', includes: ({ bucket }) => bucket === BUCKET.LATER },
  Deposits: { icon: 'deposits', includes: ({ isDeposit }) => isDeposit === true },
  Expenses: { icon: 'expenses', includes: ({ isDeposit }) => isDeposit !== true },
};

/**
 * The first key begins as the selected one, and chooseChip falls back on the same place, so "All"
 * has to come first.
 */
const chips = (...keys: string[]): FilterOption[] =>
  keys.map((key, index) => ({
    key,
    isSelected: index === 0,
    isValid: true,
    icon: CHIPS[key].icon,
  }));

export const INITIAL_FILTER: FilterDetails = {
  sort: [],
  accounts: [],
  irs_categories: [],
  classification: [],
  deposit_type: chips('All', 'Income', 'Non-income', 'Unclassified', 'Later'),
  transaction_type: chips('All', 'Deposits', 'Expenses'),
};

/** One chip at a time; the chosen one leads back to "All". */
export const chooseChip = (
  filter: FilterDetails,
  ...[group, key]: Parameters<FilterChange>
): FilterDetails => {
  // With "All" on, pressing "Income" selects it and clears the rest. Pressing it again leaves none
  // selected, and index 0 steps in.
  const options = filter[group].map((option) => ({
    ...option,
    isSelected: option.key === key && !option.isSelected,
  }));
  const isNoneLeft = options.every(({ isSelected }) => !isSelected);
  return {
    ...filter,
    [group]: options.map((option, index) =>
      isNoneLeft && index === 0 ? { ...option, isSelected: true } : option,
    ),
  };
};

/**
 * Counts on one option being selected, which chips and chooseChip see to.
 */
export const chosenChip = (filter: FilterDetails, type: ListType) =>
  String(filter[CHIP_GROUP[type]].find(({ isSelected }) => isSelected)?.key);

/**
 * Compares the dates as text, so they must be written in a form whose text order is the order of
 * time.
 */
const newestFirst = (one: TransactionRecord, other: TransactionRecord) =>
  other.txn_date.localeCompare(one.txn_date);

/**
 * The sort is stable: deposits are put in first and so stay ahead of expenses with the same date.
 * It works on a new array and leaves the store's rows in place.
 */
export const getRows = (
  type: ListType,
  deposits: Readonly<Record<number, TransactionRecord>>,
  expenses: readonly TransactionRecord[],
): readonly TransactionRecord[] =>
  [...Object.values(deposits), ...(type === ALL_TRANSACTION_TYPE.all ? expenses : [])].sort(
    newestFirst,
  );

export const filterByChip = (rows: readonly TransactionRecord[], chip: string) =>
  rows.filter(CHIPS[chip].includes);
