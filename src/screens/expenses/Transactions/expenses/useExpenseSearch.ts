/*
 * Holds the search state for a list of expenses and returns it together with the operations that
 * change it. The transitions themselves are pure functions from searchState; this hook runs them
 * on the newest state, stores the result, and adds the logging and the closing of the keyboard.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { type FilterChange, updateFilterDetails } from '../filters/filterRules';
import type { SearchSuggestion } from '../filters/suggestions';
import { logFilters, logSuggestionClick, logSuggestions } from './searchLogs';
import {
  beginSearch,
  followExpenses,
  leaveSelection,
  resetSearch,
  type SearchState,
  type SelectModes,
  search,
  suggest,
} from './searchState';

/** What the user looks for among the year's expenses, and what was found. */
export const useExpenseSearch = (expenses: readonly TransactionRecord[], modes: SelectModes) => {
  const [known, setKnown] = useState(() => beginSearch(expenses, modes));
  // Compares by identity, and setting state during render makes React render again before drawing
  // the children. The caller must keep the same array while nothing changed: one built anew in
  // each render would never match.
  const state = known.expenses === expenses ? known : followExpenses(known, expenses);
  if (state !== known) setKnown(state);

  // A chip changes the filter and searches before the next drawing.
  const latest = useRef(state);
  latest.current = state;
  // Writes the ref first, so a second operation in the same handler builds on the first instead of
  // on the last rendered state.
  const change = (next: SearchState) => {
    latest.current = next;
    setKnown(next);
  };

  const startSearch = (chosen?: SearchSuggestion) => {
    Keyboard.dismiss();
    const before = latest.current;
    const after = search(before, modes, chosen);
    logFilters(before, after, chosen);
    change(after);
  };

  const operations = useStable({
    updateSearch: (searchText: string) => {
      change(suggest(latest.current, searchText, modes));
      // Reads the ref again to log the new suggestions, which change() has just put there.
      logSuggestions(latest.current);
    },
    startSearch: () => startSearch(),
    chooseSuggestion: (suggestion: SearchSuggestion) => {
      // Logged before the search, which replaces the typed text with the chosen name.
      logSuggestionClick(latest.current, suggestion);
      startSearch(suggestion);
    },
    updateFilterDetails: (...choice: Parameters<FilterChange>) =>
      change({
        ...latest.current,
        appliedFilter: updateFilterDetails(latest.current.appliedFilter, ...choice),
      }),
    resetFilterDetails: () => {
      Keyboard.dismiss();
      change(resetSearch(latest.current, modes));
    },
    showSelectMode: () => change({ ...latest.current, currentSelectMode: modes.selectModeType }),
    leaveSelection: () => change(leaveSelection(latest.current, modes)),
  });
  return { ...state, ...operations };
};

export type ExpenseSearch = ReturnType<typeof useExpenseSearch>;
