/*
 * Shows a card with a title, a message and one button over the current screen. The caller owns the
 * visibility, and the handlers just report taps. A ref keeps the last visible props, so the
 * content holds still while the overlay closes.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { useGrowth } from '@/kit/hooks/useGrowth';
import { Icon } from '@/kit/Icon';
import { Overlay, OverlayMiddle } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

type Props = {
  /**
   * Turning it false starts the closing; the card never closes itself.
   */
  visible: boolean;
  title: string;
  message: string;
  buttonTitle: string;
  /**
   * Has to lead to visible becoming false if the tap is meant to close the card.
   */
  onPress: () => void;
  /** Without it only the button closes the card. */
  onClose?: () => void;
};

/**
 * A component of its own, so that useGrowth belongs to the mounting of the card and not to
 * EaseInPopUp, which is rendered while invisible too.
 */
const GrowingCard = ({ children }: { children: ReactNode }) => (
  <Animated.View style={[styles.card, useGrowth(600)]}>{children}</Animated.View>
);

/** A card in the middle of the app, over whatever screen is open. */
export const EaseInPopUp = (props: Props) => {
  // While the card fades away, what it spoke of may be gone already.
  const latest = useRef(props);
  // Frozen as soon as visible is false, handlers included. For example, once a confirmed bank has
  // left the institutions, the caller's new title lacks its name, but the fading card still shows
  // the old one.
  if (props.visible) latest.current = props;
  const { title, message, buttonTitle, onPress, onClose } = latest.current;
  return (
    <Overlay isOpen={props.visible} onClose={onClose}>
      <OverlayMiddle>
        <GrowingCard>
          <View style={styles.top}>
            <View style={styles.side} />
            <Text
              type="L"
              fontWeight="SemiBold"
              center
              accessibilityRole="header"
              style={styles.title}
            >
              {title}
            </Text>
            <View style={styles.side}>
              {onClose ? (
                <Touchable
                  accessibilityLabel="Close"
                  hitSlop={tappableArea.imgIcon}
                  onPress={onClose}
                >
                  <Icon type="CROSS" size="XXS" color={themeColor.white} />
                </Touchable>
              ) : null}
            </View>
          </View>
          <Text center color={themeColor.silver}>
            {message}
          </Text>
          <PrimaryButton title={buttonTitle} onPress={onPress} />
        </GrowingCard>
      </OverlayMiddle>
    </Overlay>
  );
};

/**
 * Both sides of the top row are 20 wide, the left one empty, so the title stays centred with or
 * without the cross.
 */
const styles = StyleSheet.create({
  card: {
    width: '85%',
    maxWidth: 400,
    gap: 20,
    padding: 20,
    borderRadius: 16,
    backgroundColor: themeColor.cardBlack,
  },
  top: { flexDirection: 'row' },
  side: { width: 20, alignItems: 'flex-end', paddingTop: 4 },
  title: { flex: 1 },
});
