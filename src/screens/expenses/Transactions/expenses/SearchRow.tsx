/*
 * Shows the search field and, while no search is active, the filter button beside it. It holds no
 * search state: typing, clearing and submitting go to the operations of the search object, and the
 * new text comes back as searchQuery. The one thing kept here is a ref that tells a pressed field
 * from one reached with the Tab key.
 */
import { useRef } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { isChosen } from './searchState';
import type { ExpenseSearch } from './useExpenseSearch';

type Props = { search: ExpenseSearch; openFilterPanel: () => void };

const FilterButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <Touchable onPress={onPress} style={rowStyles.filter}>
    <Image source={assetIndex.filterIcon} style={rowStyles.icon} />
    <Text>Filter</Text>
    {count > 0 ? (
      <View style={rowStyles.badge}>
        <Text fontWeight="SemiBold" fontSize={themefonts.font11} color={themeColor.black}>
          {count}
        </Text>
      </View>
    ) : null}
  </Touchable>
);

export const SearchRow = ({ search, openFilterPanel }: Props) => {
  const { appliedFilterCount, updateSearch } = search;
  const { searchQuery, isActive } = search.searchBarData;
  // Passing the unchanged text still matters, because updateSearch is what makes the search active
  // and fills the suggestions.
  const open = () => {
    logClickEvent({
      short_desc: 'search_clicked',
      text: searchQuery,
      type: CLICK_EVENT_TYPE.INPUT,
    });
    updateSearch(searchQuery);
  };
  // The Tab key only passes through the field; what is typed there opens the search, or Enter.
  const isPressed = useRef(Platform.OS !== 'web');
  // The capture handler runs before the field gets focus, so focus() already finds isPressed set.
  // The click covers a field that has focus already, where no new focus event would come, and does
  // nothing once the search is open.
  const pressesInBrowser = Platform.OS === 'web' && {
    onPointerDownCapture: () => {
      isPressed.current = true;
    },
    onClick: () => {
      if (!isActive) open();
    },
  };
  const focus = () => {
    if (isPressed.current) open();
  };
  const blur = () => {
    // In a browser the next focus must be earned by a new press; elsewhere the ref stays true, and
    // each focus opens the search.
    isPressed.current = Platform.OS !== 'web';
  };
  // The list is narrowed by suggestions alone: under any other text it would show everything.
  const submit = () => {
    // The first Enter opens the suggestions. After that it searches only if the text equals the
    // chosen name: with "Coffee" chosen and "Cof" typed, Enter does nothing.
    if (!isActive) open();
    else if (isChosen(search)) search.startSearch();
  };
  // Clears more than the text: the reset also drops the applied filters and returns to the initial
  // select mode.
  const clear = () => {
    logClickEvent({ short_desc: 'ClearSearch', text: '', type: CLICK_EVENT_TYPE.IMAGE });
    search.resetFilterDetails();
  };
  const openFilters = () => {
    logClickEvent({
      short_desc: 'expense_filter_clicked',
      text: 'Filter',
      type: CLICK_EVENT_TYPE.TEXT,
      extraParams: { appliedFilterCount },
      platformsInfo: { uxcam: true },
    });
    openFilterPanel();
  };
  return (
    <View style={rowStyles.row}>
      <View {...pressesInBrowser} style={rowStyles.field}>
        <TransactionSearchInput
          placeholder="Merchant or category"
          returnKeyType="search"
          value={searchQuery}
          onFocus={focus}
          onBlur={blur}
          onChangeText={updateSearch}
          onSubmitEditing={submit}
          onClear={clear}
        />
      </View>
      {isActive ? null : <FilterButton count={appliedFilterCount} onPress={openFilters} />}
    </View>
  );
};

const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  field: { flex: 1 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 46, paddingHorizontal: 4 },
  icon: { width: 20, height: 20 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -8,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.velmorGreen,
  },
});
