/*
 * Draws one choice as a chip that is announced as a radio button. It keeps no state: a press only
 * calls onPress, and the chip looks selected once the owner passes isSelected.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * A disabled chip fades to 0.3 unless it is the selected one, so the choice already made stays
 * readable when a whole row is disabled.
 */
type Props = { text: string; isSelected: boolean; disabled?: boolean; onPress: () => void };

/** One of several choices in a row. */
export const SelectButton = ({ text, isSelected, disabled = false, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={[
      chipStyles.chip,
      isSelected && chipStyles.selected,
      disabled && !isSelected && chipStyles.dimmed,
    ]}
  >
    <Text
      type="S"
      fontWeight={isSelected ? 'SemiBold' : 'Regular'}
      color={isSelected ? themeColor.velmorGreen : themeColor.white}
    >
      {text}
    </Text>
  </Touchable>
);

const chipStyles = StyleSheet.create({
  chip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: themeColor.black60,
    borderRadius: 20,
  },
  selected: { borderColor: themeColor.velmorGreen },
  dimmed: { opacity: 0.3 },
});
