import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayer } from './useLayer';

/** The lowest layer: all screens, out of reach while a sheet or a modal covers them. */
export const Ground = ({ children }: { children: ReactNode }) => {
  const view = useRef<View>(null);
  const reach = useLayer(view);
  return (
    <View ref={view} {...reach} style={styles.filling}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });
