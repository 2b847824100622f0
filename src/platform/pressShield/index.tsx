import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { steadyNow } from '@/constants/helpers/timing';
import type { Hold, PressShieldProps, Tap } from './types';

export type { Hold, Tap } from './types';

/** A phone asks at each touch. */
export const raiseShield = (_hold: Hold) => {};

const tapOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): Tap => ({
  at: steadyNow(),
  x: pageX,
  y: pageY,
});

/**
 * Stands around the whole app. Every touch passes here on its way to what it presses, also one on a
 * sheet or a modal.
 */
export const PressShield = ({ onPress, isHeld, children }: PressShieldProps) => (
  <View
    style={styles.filling}
    onTouchEndCapture={(event) => onPress(tapOf(event))}
    onStartShouldSetResponderCapture={(event) => isHeld(tapOf(event))}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
