/*
 * Offers the second-level choices of a category as a strip of chips that act like radio buttons.
 * The parent owns both the selection and the animated value; a press merely reports the chip's
 * text through setSelectedL2, and the mark moves when the parent passes the new value back.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Touchable } from '@/kit/Buttons';
import { ChipStrip } from '@/kit/ChipStrip';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  selectedCategoryL2List: string[];
  selectedL2: string;
  setSelectedL2: (l2: string) => void;
  l2AnimatedValue: SharedValue<number>;
};

/** Asks what the expense was for, where a category leaves that open. */
export const AdditionalDetails = (props: Props) => {
  const { selectedCategoryL2List, selectedL2, setSelectedL2, l2AnimatedValue } = props;
  // Shifts the whole block sideways by the parent's shared value, without a render for each frame.
  // The hook has to run before the early return below.
  const shaken = useAnimatedStyle(() => ({ transform: [{ translateX: l2AnimatedValue.value }] }));
  // With one entry or none there is nothing to choose.
  if (selectedCategoryL2List.length <= 1) return null;
  return (
    <Animated.View style={[detailStyles.block, shaken]}>
      <Text type="XS" color={themeColor.silver}>
        ADD ADDITIONAL DETAILS
      </Text>
      <ChipStrip
        label="Additional details"
        ground={themeColor.black90}
        style={detailStyles.strip}
        contentContainerStyle={detailStyles.chips}
      >
        {selectedCategoryL2List.map((l2) => {
          // Entries are matched by their text, which is also the key, so they must be distinct. A
          // selectedL2 that is not in the list marks no chip.
          const isSelected = l2 === selectedL2;
          return (
            <Touchable
              key={l2}
              accessibilityRole="radio"
              accessibilityLabel={l2}
              aria-checked={isSelected}
              onPress={() => setSelectedL2(l2)}
              style={[detailStyles.chip, isSelected && detailStyles.selected]}
            >
              <Text type="S" fontWeight="SemiBold">
                {l2}
              </Text>
            </Touchable>
          );
        })}
      </ChipStrip>
    </Animated.View>
  );
};

/**
 * The strip's margin of -16 cancels a padding of 16 in the surrounding box, and the inner padding
 * of 16 brings the first chip back in line with the label. Change the two together. The radius of
 * 20 is half the minimum height of 40, which gives round ends.
 */
const detailStyles = StyleSheet.create({
  block: { marginTop: 16, gap: 12 },
  // The chips run to the edge of the box.
  strip: { marginHorizontal: -16 },
  chips: { gap: 16, paddingHorizontal: 16 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: themeColor.grey,
  },
  selected: { borderColor: themeColor.velmorGreen, backgroundColor: themeColor.velmorGreen20 },
});
