/*
 * Wraps its children in a pressable area that runs the caller's handler after a hold of four
 * seconds. A shorter press does nothing here, as there is no onPress.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';

const LONG_PRESS_MS = 4000;
const EVENT = 'DummyLongPressFulfilled';

type Props = {
  handleDummyAccount: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Whoever holds the picture long enough gets a bank to try the app with. */
export const DummyAccountLottieLongPress = ({ handleDummyAccount, children, style }: Props) => (
  <Pressable
    accessibilityRole="image"
    accessibilityLabel="A.I. collects your expenses"
    delayLongPress={LONG_PRESS_MS}
    onLongPress={() => {
      // Both records are made before the handler runs, so the long press is noted however the
      // handler ends.
      logInfoEvent({ short_desc: EVENT });
      captureSentryEvent(EVENT);
      handleDummyAccount();
    }}
    style={[styles.area, style]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ area: { width: '100%' } });
