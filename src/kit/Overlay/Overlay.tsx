/*
 * Opens a transparent modal with a tinted backdrop and the children above it. The overlay keeps no
 * state of its own: a touch on the backdrop and the system's request to close only call the
 * parent, which closes it through `isOpen`. Depending on the props the backdrop is a labelled
 * button or a plain view that handles touches without being announced.
 */
import type { ReactNode } from 'react';
import { useContext } from 'react';
import {
  type GestureResponderEvent,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Touchable } from '../Buttons';
import { themeColor } from '../theme';
import { BackAwareModal } from './BackAwareModal';

export type OverlayProps = Omit<ModalProps, 'visible' | 'children'> & {
  isOpen?: boolean;
  children?: ReactNode;
  onPressOutsideChildren?: () => void;
  /** The content has a button that closes: screen readers need not hear of the area beside it. */
  hasCloseButton?: boolean;
  /**
   * By default the theme colour gets the alpha 96 in hex, 150 of 255 or about 59%, so the screen
   * behind shows through.
   */
  backdropColor?: string;
  touchableOverlayStyle?: StyleProp<ViewStyle>;
  /** The system asks to close (back button); the overlay stays until `isOpen` changes. */
  onClose?: () => void;
};

/** After a touch a browser also clicks, by then on the screen below. */
const withoutClick = (event: GestureResponderEvent) => event.preventDefault();

/**
 * `others` is spread after the defaults, so a caller can replace them, as `OverlayWithCard` does
 * with "slide". An `onRequestClose` passed this way would take the place of `onClose`.
 */
export const Overlay = (props: OverlayProps) => {
  const {
    isOpen = false,
    children,
    onPressOutsideChildren,
    hasCloseButton = false,
    backdropColor = `${themeColor.offBlack}96`,
    touchableOverlayStyle,
    onClose,
    ...others
  } = props;
  // Null without a provider; the area then simply gets no padding.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <BackAwareModal
      animationType="fade"
      transparent
      visible={isOpen}
      onRequestClose={() => onClose?.()}
      {...others}
    >
      <View
        style={[
          styles.area,
          { backgroundColor: backdropColor },
          insets && {
            paddingTop: insets.top,
            paddingRight: insets.right,
            paddingBottom: insets.bottom,
            paddingLeft: insets.left,
          },
        ]}
      >
        {onPressOutsideChildren && !hasCloseButton ? (
          <Touchable
            accessibilityLabel="Close"
            activeOpacity={1}
            onPress={onPressOutsideChildren}
            style={[styles.backdrop, touchableOverlayStyle]}
          />
        ) : (
          <View
            testID="backdrop"
            onStartShouldSetResponder={() => Boolean(onPressOutsideChildren)}
            onResponderRelease={onPressOutsideChildren}
            onTouchEnd={withoutClick}
            style={[styles.backdrop, touchableOverlayStyle]}
          />
        )}
        {children}
      </View>
    </BackAwareModal>
  );
};

/**
 * The backdrop takes the full height of the area, so content has to be positioned over it, as the
 * absolute card of `OverlayWithCard` is.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  backdrop: { width: '100%', height: '100%', outlineOffset: -2 },
});
