import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusHeading, setInert } from '@/platform/reach';
import { OUT_OF_REACH } from './useLayer';

type Props = {
  children: ReactNode;
  /** The screen holds others, each with a region of its own. */
  holdsScreens?: boolean;
};

/**
 * Stands around each screen of a navigator, as its `screenLayout`. The screen on show is the page's
 * main region and begins with its heading; one that is covered, or a hidden tab, is out of reach.
 */
export const ScreenRegion = ({ children, holdsScreens = false }: Props) => {
  const view = useRef<View>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    setInert(view.current, !isFocused);
    if (isFocused && !holdsScreens) return focusHeading(view.current);
  }, [isFocused, holdsScreens]);
  return (
    <View
      ref={view}
      role={holdsScreens ? undefined : 'main'}
      {...(isFocused ? undefined : OUT_OF_REACH)}
      style={styles.filling}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });
