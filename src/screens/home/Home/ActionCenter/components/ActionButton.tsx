/*
 * Draws the rounded button of an action card, a short title with an arrow behind it. Text and
 * colours come from the card's button record, while the other props, such as the press handler, go
 * on to the touchable.
 */
import { StyleSheet } from 'react-native';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { Touchable, type TouchableProps } from '@/kit/Buttons/Touchable';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';

/**
 * Counted in characters, and cut without an ellipsis: "Review your expenses" becomes "Review your
 * expe".
 */
const LONGEST = 16;

type Props = Omit<TouchableProps, 'style'> & { button: NonNullable<ActionCardRecord['button']> };

export const ActionButton = ({ button, ...touchable }: Props) => (
  <Touchable {...touchable} style={[styles.button, { backgroundColor: button.bg_color_v2 }]}>
    <Text fontWeight="SemiBold" color={button.font_color_v2} numberOfLines={1} style={styles.title}>
      {button.text.slice(0, LONGEST)}
    </Text>
    <Icon type="RIGHT_ARROW_STICK" size="XS" color={button.font_color_v2} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  title: { flexShrink: 1 },
});
