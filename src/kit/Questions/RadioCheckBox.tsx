/*
 * Draws one option of a single choice as a pressable card, with a radio mark beside its content.
 * It keeps no state: `checked` comes from the caller, and a tap hands back `optionId` whether or
 * not the card is checked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { themeColor } from '../theme';

type Props<Id> = {
  optionId: Id;
  checked: boolean;
  onPress: (optionId: Id) => void;
  children?: ReactNode;
};

/** One option of a single choice, with whatever explains it. */
export const RadioCheckBox = <Id,>({ optionId, checked, onPress, children }: Props<Id>) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={checked}
    onPress={() => onPress(optionId)}
    style={[cardStyles.card, checked && cardStyles.checked]}
  >
    <Icon
      type={checked ? Icon.TYPE.RADIO_BUTTON_CHECKED : Icon.TYPE.RADIO_BUTTON}
      color={checked ? themeColor.velmorGreen : themeColor.grey}
    />
    <View style={cardStyles.content}>{children}</View>
  </Touchable>
);

/**
 * The border has the same width in both states and at rest the colour of the background, so
 * checking a card shows the border without moving the content.
 */
const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black90,
    backgroundColor: themeColor.black90,
  },
  checked: { borderColor: themeColor.velmorGreen },
  content: { flex: 1, marginLeft: 12 },
});
