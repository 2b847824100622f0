/*
 * Draws the button for undoing a decision and leaves the undoing itself to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** Takes back what was last decided on a card. */
export const Undo = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={[undoStyles.button, useIsLow() && undoStyles.low]}>
    <Text color={themeColor.silver}>Undo</Text>
  </Touchable>
);

/**
 * `low` stands after `button` in the style list, so its height of 32 and margin of 4 replace 40
 * and 20 while width and colours stay.
 */
const undoStyles = StyleSheet.create({
  button: {
    width: 100,
    height: 40,
    marginVertical: 20,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#313131',
  },
  low: { height: 32, marginVertical: 4 },
});
