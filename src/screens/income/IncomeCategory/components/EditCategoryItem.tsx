/*
 * Draws one category as a radio row, with a bulb beside it that opens its tip. It keeps no state:
 * the parent says whether the row is selected and gets the whole category back on a press. The two
 * touch areas lie side by side and not inside each other, so pressing the bulb does not choose the
 * category.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import type { FormattedCategory } from '@/services/transactions/categories';

type Props = {
  category: FormattedCategory;
  isSelected: boolean;
  onSelect: (category: FormattedCategory) => void;
  /** None where tips are not offered. */
  onOpenTip?: (category: FormattedCategory) => void;
};

/**
 * The bulb needs both a tax_tip and onOpenTip; if either is missing, the choice takes the whole
 * row.
 */
export const EditCategoryItem = ({ category, isSelected, onSelect, onOpenTip }: Props) => {
  const { name, tax_tip } = category;
  return (
    <View style={[styles.row, isSelected && styles.selected]}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={name}
        aria-checked={isSelected}
        onPress={() => onSelect(category)}
        style={styles.choice}
      >
        {isSelected ? (
          <Icon type={Icon.TYPE.TICK} size="XS" color={themeColor.velmorGreen} />
        ) : null}
        <Text
          type="BASE"
          numberOfLines={1}
          color={isSelected ? themeColor.white : themeColor.silver}
          style={styles.name}
        >
          {name}
        </Text>
      </Touchable>
      {tax_tip && onOpenTip ? (
        <Touchable
          accessibilityLabel={`About ${name}`}
          hitSlop={tappableArea.imgIcon}
          onPress={() => onOpenTip(category)}
          style={styles.tip}
        >
          <Icon type={Icon.TYPE.BULB} size="XS" color={themeColor.silver} />
        </Touchable>
      ) : null}
    </View>
  );
};

/**
 * The choice fills the width left by the bulb and the full height of 50, so a tap beside the name
 * counts too. The name may shrink, so a long one is cut off within its line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, borderRadius: 8 },
  selected: { backgroundColor: themeColor.black70 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    paddingLeft: 16,
  },
  name: { flexShrink: 1 },
  tip: { paddingHorizontal: 16 },
});
