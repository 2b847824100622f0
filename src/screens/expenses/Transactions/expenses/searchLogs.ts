/*
 * Turns search states into analytics events: suggestions shown, a suggestion clicked, filters
 * applied. The functions only read the states they are given, so the caller decides whether they
 * see the state before or after a change.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { CHOSEN_GROUPS } from '../filters/filterRules';
import type { SearchSuggestion } from '../filters/suggestions';
import type { SearchState } from './searchState';

/**
 * Groups names by entity and keeps their order: "a" and "b" under one entity become a single entry
 * holding ["a", "b"]. Entities without a suggestion get no key.
 */
const namesByKind = (suggestions: readonly SearchSuggestion[]) => {
  const names: Partial<Record<SearchSuggestion['entity'], string[]>> = {};
  for (const { entity, name } of suggestions) names[entity] = [...(names[entity] ?? []), name];
  return names;
};

/**
 * Expects the state after the suggestions were renewed. An empty result sends a second event
 * besides the first.
 */
export const logSuggestions = ({ searchBarData, suggestedList }: SearchState) => {
  const search_query = searchBarData.searchQuery;
  const suggestion_count = suggestedList.length;
  logInfoEvent({
    short_desc: 'search_suggestions',
    extraParams: { search_query, ...namesByKind(suggestedList), suggestion_count },
  });
  if (suggestion_count === 0)
    logInfoEvent({ short_desc: 'search_zero_results', extraParams: { search_query } });
};

export const logSuggestionClick = (
  { searchBarData, suggestedList }: SearchState,
  clicked: SearchSuggestion,
) =>
  logClickEvent({
    short_desc: 'search_suggestion_clicked',
    text: searchBarData.searchQuery,
    type: CLICK_EVENT_TYPE.LIST_ITEM,
    extraParams: {
      search_query: searchBarData.searchQuery,
      clicked,
      suggestion_count: suggestedList.length,
      ...namesByKind(suggestedList),
    },
  });

/**
 * The selected options come from the state before the search, the count from the one after it,
 * where search() has worked it out against the result.
 */
export const logFilters = (before: SearchState, after: SearchState, listItem?: SearchSuggestion) =>
  logInfoEvent({
    short_desc: 'filters_applied',
    extraParams: {
      ...Object.fromEntries(
        CHOSEN_GROUPS.map((group) => [
          group,
          before.appliedFilter[group].filter(({ isSelected }) => isSelected),
        ]),
      ),
      appliedFilterCount: after.appliedFilterCount,
      ...(listItem && { listItem }),
    },
  });
