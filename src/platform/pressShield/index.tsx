import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { steadyNow } from '@/constants/helpers/timing';

let liftedAt = 0;

/** Until then, by `steadyNow`, no tap reaches anything. */
export const raiseShield = (until: number) => {
  liftedAt = until;
};

const isRaised = () => steadyNow() < liftedAt;

type Props = { onPress: () => void; children: ReactNode };

/**
 * Stands around the whole app. Every touch passes here on its way to what it presses, also one on a
 * sheet or a modal.
 */
export const PressShield = ({ onPress, children }: Props) => (
  <View
    style={styles.filling}
    onTouchEndCapture={onPress}
    onStartShouldSetResponderCapture={isRaised}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
