/*
 * Lets the user pick a whole percentage from 0 to 100 by touch, keyboard or screen reader. The
 * parent owns the value: each kind of input ends in slideTo, which rounds, clamps and reports it,
 * and the thumb moves when the new answer comes back as a prop. Touches are turned into
 * percentages with the measured width of the row, and the same scale in reverse places the thumb.
 */
import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { fontFamilyDeterminer } from '@/constants/helpers/shared';
import { Text } from '../Text';
import { themeColor } from '../theme';

/**
 * Used in the arithmetic as well as the styles: the thumb's left edge can travel only the row's
 * width less this.
 */
const THUMB = 16;
const KEY_STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
};

/**
 * 49.6 becomes 50, 103.4 becomes 100 and -2.5 becomes 0.
 */
const withinRange = (value: number) => Math.min(Math.max(Math.round(value), 0), 100);

type Props = { answer?: number; onSlide: (value: number) => void; label?: string };

export const PercentSlider = ({ answer = 0, onSlide, label = 'Percentage' }: Props) => {
  const { width: screen } = useWindowDimensions();
  const rowWidth = screen * 0.85;
  // An estimate for the first render; onLayout replaces it with the real width, which maxWidth may
  // have made smaller.
  const [width, setWidth] = useState(rowWidth);
  const row = [sliderStyles.row, { width: rowWidth }];
  // Where the finger went down and the percentage there, the fixed point that a drag is measured
  // from.
  const grabbed = useRef({ pageX: 0, value: 0 });
  // The last value known to the parent. It follows answer on each render, and slideTo also sets it
  // at once, so several moves before the next render don't report the same value twice.
  const reported = useRef(answer);
  reported.current = answer;

  const slideTo = (wanted: number) => {
    const value = withinRange(wanted);
    if (value === reported.current) return;
    reported.current = value;
    onSlide(value);
  };
  // With a width of 340 the travel is 324, so 162 points are 50 percent.
  const percentOf = (points: number) => (points / (width - THUMB)) * 100;
  // Half a thumb is taken off so that the thumb's centre lands under the finger: in a row of 340,
  // a touch at 170 gives 162 points, or 50 percent. locationX counts from the touched element,
  // which is why the track and the thumb let touches through to the row.
  const grab = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    const value = percentOf(locationX - THUMB / 2);
    grabbed.current = { pageX, value };
    slideTo(value);
  };
  // Measured from the grab by pageX, so it goes on working when the finger leaves the row. From 50
  // percent, 32.4 points to the right on a travel of 324 give 60.
  const drag = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    slideTo(grabbed.current.value + percentOf(pageX - grabbed.current.pageX));

  // Only browsers know keys here.
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = KEY_STEPS[event.key];
      // Other keys, such as Tab, keep their usual effect; for those in the table preventDefault
      // stops the page from scrolling.
      if (!step) return;
      event.preventDefault();
      // May overshoot: PageUp at 95 asks for 105, which slideTo cuts to 100.
      slideTo(answer + step);
    },
  } as ViewProps;

  // The reverse of percentOf: at a width of 340, an answer of 50 puts the thumb's left edge at
  // 162. The green bar runs half a thumb further, to the thumb's centre at 170. An answer out of
  // range is clamped here, though the label shows it as given.
  const passed = ((width - THUMB) * withinRange(answer)) / 100;
  return (
    <View style={[sliderStyles.column, { width: screen * 0.9 }]}>
      <View style={row}>
        <Text style={[sliderStyles.value, { marginLeft: screen * 0.0065 * answer }]}>
          {`${answer}%`}
        </Text>
      </View>
      <View
        {...keys}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={answer}
        aria-valuetext={`${answer}%`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          slideTo(answer + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={drag}
        style={[row, sliderStyles.slider, SIDEWAYS_IS_OURS]}
      >
        <View style={sliderStyles.track}>
          <View style={[sliderStyles.passed, { width: passed + THUMB / 2 }]} />
        </View>
        <View style={[sliderStyles.thumb, { left: passed }]} />
      </View>
      <View style={[row, sliderStyles.ends]}>
        <Text fontSize={12}>0%</Text>
        <Text fontSize={12}>100%</Text>
      </View>
    </View>
  );
};

// A browser would take a sideways drag for the start of a scroll.
const SIDEWAYS_IS_OURS = { touchAction: 'pan-y', userSelect: 'none' } as ViewProps['style'];

const sliderStyles = StyleSheet.create({
  column: { maxWidth: '100%', alignItems: 'center' },
  row: { maxWidth: '100%' },
  value: {
    alignSelf: 'flex-start',
    fontFamily: fontFamilyDeterminer(),
    fontSize: 24,
    lineHeight: 32,
    color: themeColor.velmorGreen,
  },
  slider: { height: 32, justifyContent: 'center' },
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
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 7 },
});
