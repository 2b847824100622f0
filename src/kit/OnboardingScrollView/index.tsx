/*
 * Wraps content in a scroll view and lays a fade and an arrow over its lower edge when a good part
 * of it is out of view. Two layout events, of the outer area and of the content, feed one
 * `heights` state, and their difference decides about the hints. The first drag removes the arrow
 * for good, while the fade stays.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../Icon';
import { themeColor } from '../theme';

export type OnboardingScrollViewProps = {
  /**
   * False unless given; then nothing scrolls and neither hint appears, however tall the content
   * is.
   */
  scrollEnabled?: boolean;
  /** Gets the size of the content itself, not of the room that it is laid out in. */
  onContentSizeChange?: (width: number, height: number) => void;
  gradientPosition?: StyleProp<ViewStyle>;
  arrowPosition?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What the questions leave free under their last option; nobody has to scroll for it. */
const SPACE_BELOW = 30;

/** Tells with a fade and an arrow that there is more below. */
export const OnboardingScrollView = (props: OnboardingScrollViewProps) => {
  const { scrollEnabled = false, onContentSizeChange } = props;
  const [showsArrow, setShowsArrow] = useState(true);
  // Each event sets one height and keeps the other through the updater, so their order doesn't
  // matter. Until both have come, a 0 may stand for either.
  const [heights, setHeights] = useState({ area: 0, content: 0 });
  // In an area of 600, content of 620 gives no hint, as 20 is within the 30; content of 640 does.
  const hasMore = scrollEnabled && heights.content - heights.area > SPACE_BELOW;
  // A width of 400 gives 168. `arrowPosition` comes later in the style list and can override it.
  const left = useWindowDimensions().width / 2 - 32;
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent: { layout } }) =>
        setHeights(({ content }) => ({ area: layout.height, content }))
      }
    >
      <ScrollView
        scrollEnabled={scrollEnabled}
        showsVerticalScrollIndicator={false}
        onScrollBeginDrag={() => setShowsArrow(false)}
        contentContainerStyle={styles.content}
      >
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // Measured on the inner view because the container around it grows to at least the
            // height of the area and adds its own padding.
            setHeights(({ area }) => ({ area, content: layout.height }));
            onContentSizeChange?.(layout.width, layout.height);
          }}
        >
          {props.children}
        </View>
      </ScrollView>
      {hasMore ? (
        <LinearGradient
          colors={[`${themeColor.defaultBGColor}00`, `${themeColor.defaultBGColor}E6`]}
          style={[styles.fade, props.gradientPosition]}
        />
      ) : null}
      {hasMore && showsArrow ? (
        <View aria-hidden style={[styles.arrow, { left }, props.arrowPosition]}>
          <Icon type={Icon.TYPE.CHEVRON_DOWN} color={themeColor.white} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 10 },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: 20, pointerEvents: 'none' },
  arrow: { position: 'absolute', bottom: 10, pointerEvents: 'none' },
});
