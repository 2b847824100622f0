import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useRef,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { takeFocus } from '@/platform/reach';

export type CoverHost = {
  /** Draws above all of the screen; null takes it away. */
  cover: (id: string, node: ReactNode) => void;
  /** Covers of the screens within go over this one, its tab bar included. */
  isForScreensWithin: boolean;
};

export const CoverHostContext = createContext<CoverHost | undefined>(undefined);

const Cover = ({ children }: { children: ReactNode }) => {
  const view = useRef<View>(null);
  useEffect(() => takeFocus(view.current, true), []);
  return (
    <View ref={view} style={styles.cover}>
      {children}
    </View>
  );
};

/**
 * Lies over the whole screen, from however deep inside it is opened. Unlike a sheet it belongs to
 * the screen: a route that is opened from it comes to lie above it.
 */
export const ScreenCover = ({ children }: { children: ReactNode }) => {
  const id = useId();
  const host = useContext(CoverHostContext);
  // Each drawing hands its content on, before anything of it can be seen.
  useLayoutEffect(() => host?.cover(id, <Cover key={id}>{children}</Cover>));
  useLayoutEffect(() => () => host?.cover(id, null), [host, id]);
  return host ? null : <Cover>{children}</Cover>;
};

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 10 },
});
