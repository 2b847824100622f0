import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { risen } from '../styles/risen';
import { Overlay } from './Overlay';

export type OverlayWithCardProps = {
  isOpen: boolean;
  /** Asked for by the back button and by a touch beside the card. */
  onClose?: () => void;
  backdropColor?: string;
  /** Lets the content touch the sides of the card. */
  removePadding?: boolean;
  height?: DimensionValue;
  customCardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card that slides up over the screen. It holds a button that closes it. */
export const OverlayWithCard = (props: OverlayWithCardProps) => {
  const { isOpen, onClose, backdropColor, removePadding, height, customCardStyle, children } =
    props;
  return (
    <Overlay
      isOpen={isOpen}
      onClose={onClose}
      onPressOutsideChildren={onClose}
      hasCloseButton
      backdropColor={backdropColor}
      animationType="slide"
      hardwareAccelerated
    >
      <View
        style={[
          styles.card,
          removePadding && styles.withoutSidePadding,
          height !== undefined && { height },
          customCardStyle,
        ]}
      >
        {children}
      </View>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    bottom: 0,
    zIndex: 100,
    elevation: 100,
    width: '100%',
    height: '90%',
    paddingTop: 15,
    paddingHorizontal: 25,
    paddingBottom: 80,
    ...risen,
  },
  withoutSidePadding: { paddingHorizontal: 0 },
});
