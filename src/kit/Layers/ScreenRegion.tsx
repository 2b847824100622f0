import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusHeading, setInert } from '@/platform/reach';
import { shieldNewcomer } from './newcomers';
import { type CoverHost, CoverHostContext } from './ScreenCover';
import { OUT_OF_REACH } from './useLayer';

type Props = {
  children: ReactNode;
  /** The screen holds others, each with a region of its own. */
  holdsScreens?: boolean;
};

const useCovers = (isForScreensWithin: boolean) => {
  const [covers, setCovers] = useState<ReadonlyMap<string, ReactNode>>(new Map());
  const around = useContext(CoverHostContext);
  const own = useMemo<CoverHost>(
    () => ({
      isForScreensWithin,
      cover: (id, node) =>
        setCovers((before) => {
          const after = new Map(before);
          if (node) after.set(id, node);
          else after.delete(id);
          return after;
        }),
    }),
    [isForScreensWithin],
  );
  return { covers: [...covers.values()], host: around?.isForScreensWithin ? around : own };
};

/**
 * Stands around each screen of a navigator, as its `screenLayout`. The screen on show is the page's
 * main region and begins with its heading; one that is covered, or a hidden tab, is out of reach.
 */
export const ScreenRegion = ({ children, holdsScreens = false }: Props) => {
  const view = useRef<View>(null);
  const content = useRef<View>(null);
  const isFocused = useIsFocused();
  const { covers, host } = useCovers(holdsScreens);
  const isCovered = covers.length > 0;
  useEffect(() => {
    setInert(view.current, !isFocused);
    if (!isFocused) return;
    shieldNewcomer();
    if (!holdsScreens) return focusHeading(view.current);
  }, [isFocused, holdsScreens]);
  useEffect(() => {
    if (!isCovered) return;
    const covered = content.current;
    setInert(covered, true);
    shieldNewcomer();
    return () => {
      setInert(covered, false);
      shieldNewcomer();
    };
  }, [isCovered]);
  return (
    <View
      ref={view}
      role={holdsScreens ? undefined : 'main'}
      {...(isFocused ? undefined : OUT_OF_REACH)}
      style={styles.filling}
    >
      <View ref={content} {...(isCovered ? OUT_OF_REACH : undefined)} style={styles.filling}>
        <CoverHostContext.Provider value={host}>{children}</CoverHostContext.Provider>
      </View>
      {covers}
    </View>
  );
};

const styles = StyleSheet.create({ filling: { flex: 1 } });
