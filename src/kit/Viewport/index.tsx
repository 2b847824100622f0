/*
 * Provides a scroll view and parts within it that report when they come into sight. They share a
 * set of functions through a context: each part adds its own while mounted. On scrolling or a
 * change of content size the scroll view measures its frame and calls them all with its upper and
 * lower edge, and each part then compares its own position.
 */
import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';

/** Looks whether a part lies between these two heights of the window. */
type Look = (top: number, bottom: number) => void;
/**
 * Undefined outside of a ViewportScrollView, where a part still renders but never calls onEnter.
 */
const Looks = createContext<Set<Look> | undefined>(undefined);

/**
 * In milliseconds. Set after the caller's props, so it cannot be overridden.
 */
const LOOK_EVERY = 100;

/** A scroll view in which `InViewport` tells what comes into sight. */
export const ViewportScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const { onScroll, onContentSizeChange, ...others } = props;
  const frame = useRef<View>(null);
  // One set for the component's lifetime, changed in place, so that parts coming and going cause
  // no render.
  const [looks] = useState(() => new Set<Look>());
  // Measures the view around the scroll view, which stays put while the content moves.
  const lookAtAll = () =>
    frame.current?.measureInWindow((_left, top, _width, height) => {
      for (const look of looks) look(top, top + height);
    });
  return (
    <Looks.Provider value={looks}>
      <View ref={frame} style={styles.frame}>
        <ScrollView
          {...others}
          scrollEventThrottle={LOOK_EVERY}
          onScroll={(event) => {
            onScroll?.(event);
            lookAtAll();
          }}
          onContentSizeChange={(width, height) => {
            onContentSizeChange?.(width, height);
            // Lets parts that are in sight from the start report without any scrolling.
            lookAtAll();
          }}
        />
      </View>
    </Looks.Provider>
  );
};

type InViewportProps = { onEnter: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Calls `onEnter` each time the middle of its content comes into sight. */
export const InViewport = ({ onEnter, style, children }: InViewportProps) => {
  const looks = useContext(Looks);
  const view = useRef<View>(null);
  const enter = useEffectEvent(onEnter);
  useEffect(() => {
    // Remembers the last look, so that onEnter fires on the way in and not on every look while
    // inside.
    let isInside = false;
    const look: Look = (top, bottom) =>
      view.current?.measureInWindow((_left, y, _width, height) => {
        const middle = y + height / 2;
        const wasInside = isInside;
        // In a frame from 100 to 700, a part 80 high at y 650 has its middle at 690 and is inside;
        // at y 670 it is at 710 and outside. A part without height never counts.
        isInside = height > 0 && middle >= top && middle <= bottom;
        if (isInside && !wasInside) enter();
      });
    looks?.add(look);
    return () => {
      looks?.delete(look);
    };
  }, [looks]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
