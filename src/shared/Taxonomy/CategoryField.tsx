/*
 * Labelled, pressable field that shows the chosen category or a green prompt while there is none.
 * It holds no state: the caller passes the category text in and reacts to the press, for instance
 * by opening a picker. The bar styles kept here are shared with the bottom bar that wraps the
 * field.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

type Props = {
  /** Of what the category will be. */
  selected: 'expenses' | 'incomes';
  /**
   * Text to display as it stands. Undefined and the empty string both count as no choice, giving
   * the prompt and its green colour.
   */
  category?: string;
  onPress: () => void;
};

/** Asks for the IRS category of a selection; the answer comes from a screen of its own. */
export const CategoryField = ({ selected, category, onPress }: Props) => (
  <View style={fieldStyles.block}>
    <Text fontSize={themefonts.font12} color={themeColor.silver}>
      {`Assign an IRS category for the selected ${selected}`}
    </Text>
    <Touchable onPress={onPress} style={fieldStyles.field}>
      <Text
        fontWeight="SemiBold"
        numberOfLines={1}
        color={category ? themeColor.white : themeColor.velmorGreen}
        style={fieldStyles.text}
      >
        {category || 'Select an IRS category'}
      </Text>
      <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={fieldStyles.arrow} />
    </Touchable>
  </View>
);

const fieldStyles = StyleSheet.create({
  block: { gap: 8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black60,
  },
  text: { flex: 1 },
  arrow: { width: 16, height: 16 },
});

/**
 * Exported because the container belongs to the bar around the field, not to the field itself.
 */
export const categoryBarStyles = StyleSheet.create({
  bar: {
    gap: 16,
    padding: 16,
    borderTopWidth: 0.5,
    borderTopColor: '#C4C4C420',
    backgroundColor: themeColor.blackSecondary,
  },
});
