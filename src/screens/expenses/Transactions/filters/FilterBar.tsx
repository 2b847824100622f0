/*
 * Draws a horizontal row of chips for one filter group, picked by the type of list. A press logs a
 * click, passes the choice to updateFilterDetails and then, if startSearch was given, filters at
 * once. The selection is not kept here: it comes back through filterDetails, which the parent
 * owns.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ALL_TRANSACTION_TYPE,
  type AllTransactionType,
  CLASSIFICATION_STATUS_TO_STRING,
} from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import type { FilterDetails, FilterGroup, FilterOption } from './filterDetails';
import type { FilterChange } from './filterRules';
import { ChipMarker } from './Marker';

type Props = {
  filterDetails: FilterDetails;
  updateFilterDetails: FilterChange;
  /** Filters at once. */
  startSearch?: () => void;
  type: AllTransactionType;
  screen?: string;
};

const { all, deposit, expense } = ALL_TRANSACTION_TYPE;

/**
 * Ties each list type to the group its chips show and to the name used in the log. The Record type
 * makes the compiler demand an entry for any type added later.
 */
const GROUPS: Record<AllTransactionType, { group: FilterGroup; shortDesc: string }> = {
  [all]: { group: 'transaction_type', shortDesc: 'filter_alltransactions' },
  [deposit]: { group: 'deposit_type', shortDesc: 'filter_alldeposits' },
  [expense]: { group: 'classification', shortDesc: 'filter_allexpenses' },
};

/**
 * A key without a known label is shown as it is, turned into a string.
 */
export const labelOfStatus = (key: FilterOption['key']) =>
  CLASSIFICATION_STATUS_TO_STRING[key] ?? String(key);

/** The quick filters above a list. */
export const FilterBar = memo(function FilterBar(props: Props) {
  const { filterDetails, updateFilterDetails, startSearch, type, screen } = props;
  const { group, shortDesc } = GROUPS[type];
  // The order matters: the search reads the filter that the update has just changed. Without
  // startSearch, a press changes the choice and the parent decides when to apply it.
  const press = (option: FilterOption) => {
    logClickEvent({ short_desc: shortDesc, text: '', type: CLICK_EVENT_TYPE.IMAGE, screen });
    updateFilterDetails(group, option.key);
    startSearch?.();
  };
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={barStyles.chips}
      >
        {filterDetails[group].map((option) => {
          // Options that are not valid are left out altogether, not shown as disabled, so the row
          // can be shorter than the group.
          const { key, isValid, isSelected, icon } = option;
          if (!isValid) return null;
          return (
            <Touchable
              key={key}
              accessibilityRole={type === expense ? 'checkbox' : 'radio'}
              aria-checked={isSelected}
              onPress={() => press(option)}
              style={[barStyles.chip, isSelected && barStyles.chosen]}
            >
              <ChipMarker icon={icon} />
              <Text type="BASE" color={isSelected ? '#171717' : themeColor.silver}>
                {type === expense ? labelOfStatus(key) : key}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
});

/**
 * The side padding lies inside the scroll area, so chips start in line with the content but can
 * move past the margin. A radius of 18 at height 36 gives fully round ends.
 */
const barStyles = StyleSheet.create({
  chips: { gap: 8, paddingHorizontal: MARGIN_SIDE, paddingVertical: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: themeColor.silver,
    borderRadius: 18,
    backgroundColor: themeColor.black,
  },
  chosen: { borderColor: themeColor.velmorGreen, backgroundColor: themeColor.velmorGreen },
});
