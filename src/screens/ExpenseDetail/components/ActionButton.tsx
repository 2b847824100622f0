/*
 * Draws one decision button for an expense. getActionLook turns the action and the expense's
 * classification into label, icon or image, and the flags for the button's state; this component
 * only maps them to styles and to the press. It holds no state, so a new classification shows with
 * the next render.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import type { ClassificationTriple } from '@/constants/classification';
import { type DetailAction, getActionLook } from '../data/actionLooks';

type Props = {
  actionType: DetailAction;
  expense: ClassificationTriple;
  performAction: (action: DetailAction) => void;
};

export const ActionButton = ({ actionType, expense, performAction }: Props) => {
  // The three flags are applied separately: isTaken blocks the press, isHighlighted colours the
  // background, and isDimmed fades only the content, not that background.
  const look = getActionLook(actionType, expense);
  return (
    <Touchable
      disabled={look.isTaken}
      onPress={() => performAction(actionType)}
      style={[buttonStyles.button, look.isHighlighted && buttonStyles.highlighted]}
    >
      <View style={[buttonStyles.content, look.isDimmed && buttonStyles.dimmed]}>
        {look.icon ? (
          <Icon type={look.icon} color={look.color} size={Icon.SIZES.S} />
        ) : (
          <Image source={look.image} style={buttonStyles.image} />
        )}
        <Text type="S" center style={buttonStyles.label}>
          {look.label}
        </Text>
      </View>
    </Touchable>
  );
};

const buttonStyles = StyleSheet.create({
  button: { flex: 1, paddingVertical: 10, borderRadius: 8 },
  highlighted: { backgroundColor: themeColor.velmorGreen20 },
  content: { alignItems: 'center', gap: 6 },
  dimmed: { opacity: 0.2 },
  image: { width: 24, height: 24 },
  label: { lineHeight: 16 },
});
