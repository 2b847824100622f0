import type { TransactionRecord } from '@/contract/records/transactions';
import { TRANSACTION_SELECT_MODES, type TransactionSelectMode } from '@/shared/TransactionList';
import { type FilterDetails, getFilterDetails } from '../filters/filterDetails';
import {
  applySearchFilterConditions,
  carryOverChoices,
  getAppliedFilterCount,
  getValidFilterBasedOnSearchResult,
  narrow,
  renewOptions,
} from '../filters/filterRules';
import {
  getUniqueMatches,
  roundRobinMatchPicker,
  type SearchSuggestion,
  searchedValue,
} from '../filters/suggestions';

type Rows = readonly TransactionRecord[];

/** Which kind of selection a search brings, and which one stands without a search. */
export type SelectModes = {
  selectModeType: TransactionSelectMode;
  initialSelectMode: TransactionSelectMode;
};

export type SearchState = {
  /** The year's expenses that all the rest speaks of. */
  expenses: Rows;
  searchBarData: {
    searchQuery: string;
    /** The suggestions are shown in the place of the list. */
    isActive: boolean;
    selectedEntity?: SearchSuggestion;
  };
  suggestedList: readonly SearchSuggestion[];
  /** With nothing chosen, and each option where it stood at first. */
  defaultFilter: FilterDetails;
  appliedFilter: FilterDetails;
  appliedFilterCount: number;
  searchResult: Rows;
  currentSelectMode: TransactionSelectMode;
  /** Another one for each result: the list begins anew, while decided rows only slide out of it. */
  resultId: number;
};

const NO_SEARCH = { searchQuery: '', isActive: false };

export const beginSearch = (expenses: Rows, { initialSelectMode }: SelectModes): SearchState => ({
  expenses,
  searchBarData: NO_SEARCH,
  suggestedList: [],
  defaultFilter: getFilterDetails(expenses),
  appliedFilter: getFilterDetails(expenses),
  appliedFilterCount: 0,
  searchResult: expenses,
  currentSelectMode: initialSelectMode,
  resultId: 0,
});

export const resetSearch = (state: SearchState, modes: SelectModes): SearchState => ({
  ...beginSearch(state.expenses, modes),
  defaultFilter: state.defaultFilter,
  appliedFilter: state.defaultFilter,
  resultId: state.resultId + 1,
});

export const suggest = (
  state: SearchState,
  searchQuery: string,
  { selectModeType }: SelectModes,
): SearchState => ({
  ...state,
  searchBarData: { ...state.searchBarData, searchQuery, isActive: true },
  suggestedList: roundRobinMatchPicker(getUniqueMatches(searchQuery, state.expenses)),
  currentSelectMode: selectModeType,
});

/**
 * Shows what fits the choices. A suggestion that was just chosen must match exactly; one chosen
 * before stays in force as a part of the name.
 */
export const search = (
  state: SearchState,
  { selectModeType }: SelectModes,
  chosen?: SearchSuggestion,
): SearchState => {
  const { expenses, searchBarData } = state;
  const { found, appliedFilter } = applySearchFilterConditions(
    chosen ? expenses : narrow(expenses, searchBarData.selectedEntity),
    state.appliedFilter,
    chosen,
  );
  const searchResult = chosen
    ? found.filter((row) => searchedValue(row, chosen.entity) === chosen.name)
    : found;
  return {
    ...state,
    searchBarData: {
      searchQuery: chosen?.name ?? searchBarData.searchQuery,
      isActive: false,
      selectedEntity: chosen ?? searchBarData.selectedEntity,
    },
    appliedFilter,
    appliedFilterCount: getAppliedFilterCount(
      getValidFilterBasedOnSearchResult(appliedFilter, searchResult),
    ),
    searchResult,
    currentSelectMode: selectModeType,
    resultId: state.resultId + 1,
  };
};

export const leaveSelection = (state: SearchState, modes: SelectModes): SearchState => ({
  ...state,
  currentSelectMode: modes.initialSelectMode,
  appliedFilter: renewOptions(
    state.appliedFilter,
    narrow(state.expenses, state.searchBarData.selectedEntity),
  ),
});

/** Whether the text in the field is the name that the list was last narrowed to. */
export const isChosen = ({ searchBarData }: SearchState) =>
  searchBarData.selectedEntity?.name === searchBarData.searchQuery;

export const isSelecting = ({ currentSelectMode }: SearchState) =>
  currentSelectMode !== TRANSACTION_SELECT_MODES.NONE;

/**
 * The expenses changed under the list. What is shown stays, so that a decided row does not vanish
 * from a filtered list at once; new expenses come on top.
 */
export const followExpenses = (state: SearchState, expenses: Rows): SearchState => {
  const known = new Set(state.expenses.map(({ id }) => id));
  const current = new Map(expenses.map((row) => [row.id, row]));
  return {
    ...state,
    expenses,
    defaultFilter: renewOptions(state.defaultFilter, expenses),
    appliedFilter: carryOverChoices(
      state.appliedFilter,
      narrow(expenses, state.searchBarData.selectedEntity),
    ),
    searchResult: [
      ...expenses.filter(({ id }) => !known.has(id)),
      ...state.searchResult.flatMap(({ id }) => current.get(id) ?? []),
    ],
  };
};
