/*
 * Draws the two ways to deduct as tabs, each with its amount, and marks the recommended one. It
 * keeps no state: the owner says which option is selected and gets each press back, so a tab
 * changes only when new props arrive.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { PersonalOption } from '@/shared/PersonalDeduction';

type Props = {
  /**
   * The record type demands an amount for each option, so both tabs have a figure to show.
   */
  amounts: Record<PersonalOption, number>;
  /**
   * Independent of the selection and not compared with the amounts here; the owner has to pass the
   * option that really is higher, since the badge says so.
   */
  recommended: PersonalOption;
  selected: PersonalOption;
  onSelect: (option: PersonalOption) => void;
};

/**
 * A fixed order, so the tabs keep their places when the recommendation changes.
 */
const OPTIONS: PersonalOption[] = ['Itemized', 'Standard'];

/** Both deductions side by side; what belongs to the selected one stands below. */
export const OptionTabs = ({ amounts, recommended, selected, onSelect }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {OPTIONS.map((option) => {
      // Decides colours and accessibility state only. With Standard recommended and Itemized
      // selected, Itemized is highlighted while the badge stays above Standard.
      const isSelected = option === selected;
      return (
        <Touchable
          key={option}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(option)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          <View style={styles.place}>
            {option === recommended ? (
              <Text
                fontSize={10}
                fontWeight="SemiBold"
                color={themeColor.black}
                style={styles.badge}
              >
                HIGHER
              </Text>
            ) : null}
          </View>
          <Text type="S" color={isSelected ? themeColor.white : themeColor.silver}>
            {option}
          </Text>
          <Text fontWeight="SemiBold" color={isSelected ? themeColor.white : themeColor.silver}>
            {wholeDollars(amounts[option])}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Each tab has a transparent top border of the same width as the green one, so selecting a tab
 * changes its colour without moving its content.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 4,
    borderColor: 'transparent',
    backgroundColor: themeColor.black90,
  },
  selected: { borderColor: themeColor.velmorGreen, backgroundColor: themeColor.defaultBGColor },
  // As high without the badge, so that both labels stand on one line.
  place: { height: 20 },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: themeColor.velmorGreen,
  },
});
