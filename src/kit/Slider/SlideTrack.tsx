/*
 * Turns touches, keys and screen reader actions into a percentage and draws the track with its
 * thumb. All of them end in `slideTo`, which rounds to a step, keeps the range and reports only
 * changes. The thumb is drawn from the `value` prop, so it moves once the parent passes the
 * reported number back. A gesture begins in `grab`, which notes its starting point, and `drag`
 * measures from there.
 */
import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { themeColor } from '../theme';

const THUMB = 16;
const LONG_STEP = 10;

const directionOf: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};
const longDirectionOf: Record<string, number | undefined> = { PageUp: 1, PageDown: -1 };

type Props = {
  /** In percent. */
  value: number;
  step?: number;
  onSlide: (value: number) => void;
  label?: string;
  /** How wide the track is before it has been measured. */
  expectedWidth?: number;
  style?: StyleProp<ViewStyle>;
};

/** Takes a percentage from a thumb that is dragged, a press on the track, keys or a screen reader. */
export const SlideTrack = (props: Props) => {
  const { value, step = 1, onSlide, label = 'Percentage', expectedWidth = 0, style } = props;
  const [width, setWidth] = useState(expectedWidth);
  // The percentage is kept unrounded, so that rounding to steps does not shift the thumb against
  // the finger during a drag.
  const grabbed = useRef({ pageX: 0, value: 0 });
  // The last value reported or received. Further moves within the same step are dropped even
  // before the parent has rendered again.
  const reported = useRef(value);
  reported.current = value;

  // With a step of 5, 52.4 becomes 50 and 53 becomes 55; 103 is rounded to 105 and then held at
  // 100.
  const withinRange = (wanted: number) =>
    Math.min(Math.max(Math.round(wanted / step) * step, 0), 100);
  const slideTo = (wanted: number) => {
    const next = withinRange(wanted);
    if (next === reported.current) return;
    reported.current = next;
    onSlide(next);
  };
  // The thumb travels the width less its own size: on a track of 216 points, 100 points are 50%. A
  // track no wider than the thumb gives 0, which avoids a division by zero.
  const percentOf = (points: number) => (width > THUMB ? (points / (width - THUMB)) * 100 : 0);
  // Half a thumb is taken off so that its centre comes under the finger: 116 on a width of 216
  // gives 54%. The track and the thumb ignore pointers, so `locationX` is measured from the box.
  const grab = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    const place = percentOf(locationX - THUMB / 2);
    grabbed.current = { pageX, value: place };
    slideTo(place);
  };
  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    slideTo(grabbed.current.value + percentOf(pageX - grabbed.current.pageX));

  // Only browsers know keys here.
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      // Page keys move by at least 10: with a step of 5 by 10, with a step of 20 by 20.
      const way =
        (directionOf[event.key] ?? 0) * step +
        (longDirectionOf[event.key] ?? 0) * Math.max(step, LONG_STEP);
      // Other keys, such as Tab, keep their usual effect; for those handled here the page must not
      // scroll.
      if (!way) return;
      event.preventDefault();
      slideTo(value + way);
    },
  } as ViewProps;

  // The thumb's left edge in points: 100 for 50% of 216, with the green part reaching its centre
  // at 108.
  const passed = (Math.max(width - THUMB, 0) * Math.min(Math.max(value, 0), 100)) / 100;
  return (
    <View
      {...keys}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={value}
      aria-valuetext={`${value}%`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        slideTo(value + (nativeEvent.actionName === 'increment' ? step : -step))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={drag}
      style={[style, trackStyles.box, SIDEWAYS_IS_OURS]}
    >
      <View style={trackStyles.track}>
        <View style={[trackStyles.passed, { width: passed + THUMB / 2 }]} />
      </View>
      <View style={[trackStyles.thumb, { left: passed }]} />
    </View>
  );
};

// A browser would take a sideways drag for the start of a scroll.
const SIDEWAYS_IS_OURS = { touchAction: 'pan-y', userSelect: 'none' } as ViewProps['style'];

const trackStyles = StyleSheet.create({
  box: { height: 32, justifyContent: 'center' },
  track: {
    height: 4.5,
    borderRadius: 2.25,
    overflow: 'hidden',
    backgroundColor: '#292929',
    pointerEvents: 'none',
  },
  passed: { height: '100%', backgroundColor: themeColor.velmorGreen },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: themeColor.velmorGreen,
    pointerEvents: 'none',
  },
});
