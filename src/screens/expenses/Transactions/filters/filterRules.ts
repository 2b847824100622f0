import type { TransactionRecord } from '@/contract/records/transactions';
import {
  FILTER_GROUPS,
  type FilterDetails,
  type FilterGroup,
  type FilterKey,
  type FilterOption,
  getFilterDetails,
  HYBRID_FILTERS,
  SORT,
} from './filterDetails';
import { type SearchSuggestion, searchedValue } from './suggestions';

type Rows = readonly TransactionRecord[];

/** What the user chooses in the drawer; the other groups belong to other lists. */
export const CHOSEN_GROUPS = ['sort', 'accounts', 'classification', 'irs_categories'] as const;

const mapOptions = (
  filter: FilterDetails,
  change: (option: FilterOption, group: FilterGroup) => FilterOption,
): FilterDetails => {
  const changed = { ...filter };
  for (const group of FILTER_GROUPS)
    changed[group] = filter[group].map((option) => change(option, group));
  return changed;
};

const keysOf = (options: readonly FilterOption[]) => new Set(options.map(({ key }) => key));

/** An option is valid when the list holds something for it. */
export const getValidFilterBasedOnSearchResult = (
  filter: FilterDetails,
  rows: Rows,
): FilterDetails => {
  const present = getFilterDetails(rows);
  return mapOptions(filter, (option, group) => ({
    ...option,
    isValid: present[group].some(({ key }) => key === option.key),
  }));
};

export const synchronizeIsValidWithIsSelected = (filter: FilterDetails): FilterDetails =>
  mapOptions(filter, (option) =>
    option.isSelected && !option.isValid ? { ...option, isSelected: false } : option,
  );

export const getAppliedFilterCount = (filter: FilterDetails): number =>
  CHOSEN_GROUPS.flatMap((group) => filter[group]).filter(
    ({ isSelected, isValid }) => isSelected && isValid,
  ).length;

export type FilterChange = (group: FilterGroup, key: FilterKey, accountName?: string) => void;

/** One option is tapped. */
export const updateFilterDetails = (
  filter: FilterDetails,
  ...[group, key, accountName]: Parameters<FilterChange>
): FilterDetails => {
  const change = (option: FilterOption): FilterOption => {
    const isTapped = option.key === key;
    switch (group) {
      case 'deposit_type':
      case 'transaction_type':
        return { ...option, isSelected: isTapped };
      case 'sort':
        return { ...option, isSelected: isTapped && !option.isSelected };
      default:
        return isTapped
          ? { ...option, isSelected: !option.isSelected, ...(accountName && { accountName }) }
          : option;
    }
  };
  return { ...filter, [group]: filter[group].map(change) };
};

/** The options of a changed list with nothing chosen. Each keeps its place, or nobody would hit it. */
export const renewOptions = (filter: FilterDetails, rows: Rows): FilterDetails => {
  const present = getFilterDetails(rows);
  const renewed = { ...present };
  for (const group of FILTER_GROUPS) {
    const known = keysOf(filter[group]);
    renewed[group] = [
      ...filter[group].map(
        (before) =>
          present[group].find(({ key }) => key === before.key) ?? {
            ...before,
            isSelected: false,
            isValid: false,
          },
      ),
      ...present[group].filter(({ key }) => !known.has(key)),
    ];
  }
  return renewed;
};

/**
 * What a decision leaves of the chips: those that were shown stay where and as they are, also without
 * a match, or the next press would hit another one. New ones follow them.
 */
const followChips = (before: readonly FilterOption[], renewed: readonly FilterOption[]) => {
  const shown = before.filter(({ isValid }) => isValid);
  const known = keysOf(shown);
  return [...shown, ...renewed.filter(({ key }) => !known.has(key))];
};

/** The options of a changed list, with every choice that it still offers. */
export const carryOverChoices = (filter: FilterDetails, rows: Rows): FilterDetails => {
  const renewed = renewOptions(filter, rows);
  const withChoices = mapOptions(renewed, (option, group) => {
    const before = filter[group].find(({ key }) => key === option.key);
    if (!before?.isSelected || !option.isValid) return option;
    const { accountName } = before;
    return { ...option, isSelected: true, ...(accountName && { accountName }) };
  });
  return {
    ...withChoices,
    classification: followChips(filter.classification, renewed.classification),
  };
};

const chosenKeys = (options: readonly FilterOption[]) =>
  keysOf(options.filter(({ isSelected, isValid }) => isSelected && isValid));

const sorters: Record<FilterKey, (rows: TransactionRecord[]) => TransactionRecord[]> = {
  [SORT.OLDEST]: (rows) => rows.reverse(),
  [SORT.HIGHEST]: (rows) => rows.sort((a, b) => b.current_amount - a.current_amount),
  [SORT.LOWEST]: (rows) => rows.sort((a, b) => a.current_amount - b.current_amount),
};

const isIn = (chosen: ReadonlySet<FilterKey>, value: FilterKey | null | undefined) =>
  chosen.size === 0 || (value !== null && value !== undefined && chosen.has(value));

/** Options of one group combine with "or", the groups with "and". */
const filterAndSort = (rows: Rows, filter: FilterDetails): Rows => {
  const categories = chosenKeys(filter.irs_categories);
  const accounts = chosenKeys(filter.accounts);
  const statuses = chosenKeys(filter.classification);
  const hybrids = [...statuses].flatMap((key) => HYBRID_FILTERS[key] ?? []);
  const found = rows.filter(
    (row) =>
      isIn(categories, row.irs_category) &&
      isIn(accounts, row.plaid_account_id) &&
      (isIn(statuses, row.classification_status) || hybrids.some((includes) => includes(row))),
  );
  const sort = filter.sort.find(({ isSelected }) => isSelected);
  return (sort && sorters[sort.key]?.(found)) ?? found;
};

/** What a suggestion may mean: the expenses that have its name as a part of theirs. */
export const narrow = (expenses: Rows, suggestion?: SearchSuggestion): Rows => {
  if (!suggestion) return expenses;
  const wanted = suggestion.name.toLowerCase();
  return expenses.filter((row) =>
    searchedValue(row, suggestion.entity)?.toLowerCase().includes(wanted),
  );
};

/**
 * Narrows the year's expenses by the suggestion, if any, and then by the chosen options. Options that
 * match nothing of what the suggestion leaves are given up.
 */
export const applySearchFilterConditions = (
  expenses: Rows,
  filter: FilterDetails,
  suggestion?: SearchSuggestion,
): { found: Rows; appliedFilter: FilterDetails } => {
  const named = narrow(expenses, suggestion);
  const appliedFilter = suggestion
    ? synchronizeIsValidWithIsSelected(getValidFilterBasedOnSearchResult(filter, named))
    : filter;
  return { found: filterAndSort(named, appliedFilter), appliedFilter };
};
