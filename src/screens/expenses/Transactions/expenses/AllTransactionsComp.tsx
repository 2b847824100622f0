/*
 * Draws the screen for one year's expenses: a header, a search row, and beneath them either
 * suggestions or the filter chips with the list. The search state comes from a single
 * useExpenseSearch call, whose values and operations are handed down to the children; only the
 * visibility of the filter panel is kept here. Typing makes the search active and puts suggestions
 * in the place of the list, and choosing one brings the list back. An initial select mode other
 * than NONE turns the screen into a picker, which changes the back button, the row gestures and
 * the header.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { ALL_TRANSACTION_TYPE, SWIPE_ACTIONS } from '@/constants/classification';
import { TAB_BAR_ROUTE_NAMES } from '@/constants/routeNames';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import {
  type ActionIcons,
  TRANSACTION_SELECT_MODES,
  type TransactionSelectMode,
} from '@/shared/TransactionList';
import { FilterBar } from '../filters/FilterBar';
import { FilterPanel } from '../filters/FilterPanel';
import { ListHeader } from '../ListHeader';
import { AllTransactionList } from './AllTransactionList';
import { LastDecisionReport } from './LastDecisionReport';
import { NothingFound } from './NothingFound';
import { SearchRow } from './SearchRow';
import { SelectToggle } from './SelectToggle';
import { SuggestionList } from './SuggestionList';
import { isSelecting } from './searchState';
import { useExpenseSearch } from './useExpenseSearch';

/** With these, another screen lets the user pick from the expenses. */
export type ExpenseListOptions = {
  /** What "Select" and every search turn on. */
  selectModeType?: TransactionSelectMode;
  /**
   * Anything but NONE makes the screen a picker: selection is on from the start, and leaving a
   * selection or resetting the search returns to this mode.
   */
  initialSelectMode?: TransactionSelectMode;
  showBackButton?: boolean;
  title?: ReactNode;
  /**
   * Takes effect only together with onPressPrimaryButton. If either is missing, or the title is
   * empty, isSingleBtn is false and the bottom padding for the button is left out.
   */
  primaryButtonTitle?: string;
  onPressPrimaryButton?: ActionIcons['buttonAction'];
};

type Props = ExpenseListOptions & {
  transactionData: readonly TransactionRecord[];
  accounts: readonly LinkedAccount[];
  year: number;
  screen?: string;
};

const { NONE, MULTIPLE } = TRANSACTION_SELECT_MODES;
/**
 * Kept outside the component so that the array stays the same one between renders and need not be
 * a dependency of the memo below.
 */
const actionButtons = [SWIPE_ACTIONS.editCategory, SWIPE_ACTIONS.reject, SWIPE_ACTIONS.accept];

/** By touches that nothing else wants; a browser does it by itself. */
const closingKeyboard =
  Platform.OS === 'web'
    ? undefined
    : { onStartShouldSetResponder: () => true, onResponderRelease: () => Keyboard.dismiss() };

/** The year's expenses, to be searched, filtered and decided. */
export const AllTransactionsComp = (props: Props) => {
  const { transactionData, year, primaryButtonTitle, onPressPrimaryButton } = props;
  const { selectModeType = MULTIPLE, initialSelectMode = NONE } = props;
  const navigation = useAppNavigation();
  const search = useExpenseSearch(transactionData, { selectModeType, initialSelectMode });
  const { searchResult, appliedFilter, showSelectMode } = search;
  const { isActive, searchQuery } = search.searchBarData;
  const [showFilterPanel, setShowFilterPanel] = useState(false);
  const isPicker = initialSelectMode !== NONE;
  const isSingleBtn = Boolean(primaryButtonTitle && onPressPrimaryButton);

  // Keeps one object for as long as the label and the handler stay the same. A caller that passes
  // a new handler on each render gets a new object each time.
  const actionIcons = useMemo<ActionIcons>(
    () => ({
      isSingleBtn,
      buttonLabel: primaryButtonTitle,
      buttonAction: onPressPrimaryButton,
      actionButtons,
      getIsSingleButtonDisable: (selection) => selection.size === 0,
    }),
    [isSingleBtn, primaryButtonTitle, onPressPrimaryButton],
  );

  // The order decides which step back wins. A picker leaves the screen even in the middle of a
  // search; otherwise an active search is closed first, then a selection, and with neither the
  // false result passes the press on.
  useBackHandler(() => {
    if (isPicker) navigation.goBack();
    else if (isActive) {
      goTo(navigation, 'tabBarScreens', { screen: TAB_BAR_ROUTE_NAMES.expenses });
      search.resetFilterDetails();
      setShowFilterPanel(false);
    } else if (isSelecting(search)) search.leaveSelection();
    else return false;
    return true;
  });

  // The key changes with each search and reset, so the list is mounted anew with fresh inner
  // state. When expenses change underneath, resultId stays and the list lives on. A new search
  // from the empty state reopens the suggestions with the text already typed.
  const list =
    searchResult.length > 0 ? (
      <AllTransactionList
        key={search.resultId}
        searchResult={searchResult}
        selectMode={search.currentSelectMode}
        actionIcons={actionIcons}
        onLongPressAction={showSelectMode}
        disableRowSwipe={isPicker}
        disableEditInDetailView={isPicker}
      />
    ) : (
      <NothingFound onNewSearch={() => search.updateSearch(searchQuery)} />
    );

  // A picker shows the toggle only during an active search, as its selection is on anyway. Cancel
  // resets the whole search, whereas the back button only leaves the selection and keeps the query
  // and the results.
  return (
    <SafeArea style={[screenStyles.screen, isSingleBtn && screenStyles.withButton]}>
      <View {...closingKeyboard} style={screenStyles.content}>
        <ListHeader
          title={props.title ?? 'All expenses'}
          year={year}
          withBack={props.showBackButton}
        >
          {isPicker && !isActive ? null : (
            <SelectToggle
              isSelecting={isSelecting(search)}
              onSelect={showSelectMode}
              onCancel={search.resetFilterDetails}
            />
          )}
        </ListHeader>
        <SearchRow search={search} openFilterPanel={() => setShowFilterPanel(true)} />
        {isActive ? (
          <SuggestionList
            suggestions={search.suggestedList}
            searchQuery={searchQuery}
            onChoose={search.chooseSuggestion}
          />
        ) : (
          <>
            <View style={screenStyles.wide}>
              <FilterBar
                filterDetails={appliedFilter}
                updateFilterDetails={search.updateFilterDetails}
                startSearch={search.startSearch}
                type={ALL_TRANSACTION_TYPE.expense}
                screen={props.screen}
              />
            </View>
            {list}
          </>
        )}
      </View>
      <FilterPanel
        showFilterPanel={showFilterPanel}
        setShowFilterPanel={setShowFilterPanel}
        filterDetails={appliedFilter}
        updateFilterDetails={search.updateFilterDetails}
        resetFilterDetails={search.resetFilterDetails}
        startSearch={search.startSearch}
        showSelectMode={showSelectMode}
        transactionData={transactionData}
        accounts={props.accounts}
      />
      <LastDecisionReport year={year} />
    </SafeArea>
  );
};

/**
 * The negative margin of "wide" cancels the side padding of "content", so the chips can scroll to
 * the screen edge; FilterBar adds the same MARGIN_SIDE inside its scroll area to line them up
 * again.
 */
const screenStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  withButton: { paddingBottom: 40 },
  content: { flex: 1, paddingHorizontal: MARGIN_SIDE },
  wide: { marginHorizontal: -MARGIN_SIDE },
});
