/*
 * Draws one category as a radio row, with an information button when the category has a tax tip.
 * It holds no state: selection comes in as a prop, and both presses hand the whole category back
 * to the list's owner. The two touch areas are siblings, so opening a tip does not also select the
 * row.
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
  /**
   * Replaces the divider with rounded lower corners to close off the group's card; in a group of
   * one the first row is also the last.
   */
  isLast: boolean;
  onSelect: (category: FormattedCategory) => void;
  onOpenTip: (category: FormattedCategory) => void;
};

export const EditCategoryItem = ({ category, isSelected, isLast, onSelect, onOpenTip }: Props) => {
  // An empty tax_tip or h2 is falsy and leads to null, which also keeps a bare empty string from
  // being rendered outside a Text.
  const { name, h2, tax_tip } = category;
  return (
    <View style={[itemStyles.row, isLast ? itemStyles.last : itemStyles.divided]}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={name}
        aria-checked={isSelected}
        onPress={() => onSelect(category)}
        style={itemStyles.choice}
      >
        <Icon
          type={isSelected ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
          color={isSelected ? themeColor.velmorGreen : themeColor.silver}
        />
        <View style={itemStyles.texts}>
          <Text type="BASE" numberOfLines={1}>
            {name}
          </Text>
          {isSelected && h2 ? (
            <Text type="S" color={themeColor.silver}>
              {h2}
            </Text>
          ) : null}
        </View>
      </Touchable>
      {tax_tip ? (
        <Touchable
          accessibilityLabel={`About ${name}`}
          hitSlop={tappableArea.imgIcon}
          onPress={() => onOpenTip(category)}
          style={itemStyles.tip}
        >
          <Icon type={Icon.TYPE.INFORMATION} size="XS" color={themeColor.silver} />
        </Touchable>
      ) : null}
    </View>
  );
};

/**
 * The choice area has a minimum height and not a fixed one, since a selected row grows by its h2
 * line. Its flex pushes the tip button to the right edge.
 */
const itemStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: themeColor.black90 },
  divided: { borderBottomWidth: 1, borderBottomColor: themeColor.black80 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 12,
    paddingLeft: 16,
  },
  texts: { flex: 1, gap: 4 },
  tip: { padding: 16 },
});
