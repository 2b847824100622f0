/*
 * Turns the place of a draggable thumb into a stepped value. The state at the centre is left, the
 * thumb's offset, from which sliderScale works out the current value. Drags, arrow keys and
 * accessibility actions all go through moveTo, which moves the thumb at once and reports through
 * useDelayedReport; a value from the owner comes in through follow, which reports nothing. All of
 * this waits for onLayout to supply the width.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { CurrencyNumberFormatNoDecNoSym, roundOfToThousand } from '@/constants/helpers/money';
import { useEffectEvent } from '@/platform/effectEvent';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { Label } from './Label';
import { HORIZONTAL_PADDING, ICON_WIDTH, SliderLine } from './SliderLine';
import { sliderScale } from './sliderScale';
import { useDelayedReport } from './useDelayedReport';

const REPORT_DELAY = 300;

export type SliderProps = {
  minValue?: number;
  maxValue?: number;
  step?: number;
  value?: number;
  onChange?: (value: number) => void;
  formatValue?: (value: number) => string;
  formatLabel?: (value: number) => string;
  label?: string;
  info?: string;
};

const KEY_STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

const BaseSlider = (props: SliderProps) => {
  const { minValue = 0, maxValue = 100, step = 1, value = 0, onChange, label, info } = props;
  const { formatValue = CurrencyNumberFormatNoDecNoSym, formatLabel = roundOfToThousand } = props;
  const [width, setWidth] = useState<number>();
  const [left, setLeft] = useState(HORIZONTAL_PADDING);
  // Where the thumb and the finger were when the drag began; undefined means that no drag is under
  // way.
  const grab = useRef<{ left: number; pageX: number }>(undefined);
  const report = useDelayedReport(onChange, REPORT_DELAY);
  const scale = sliderScale(width ?? 0, { minValue, maxValue, step });
  // Until the width is known no place can be converted, so minValue is announced.
  const current = width === undefined ? minValue : scale.valueAt(left);

  const follow = useEffectEvent(() => {
    // When the owner hands back the value just reported, the thumb already stands for it and is
    // left where the finger put it.
    if (width !== undefined && value !== current) setLeft(scale.leftOf(value));
  });
  // The thumb's own place is deliberately no dependency. During a drag value is still the old one
  // until the delayed report, and running follow on each move would pull the thumb back to it.
  useEffect(() => follow(), [value, width, minValue, maxValue, step]);

  // The thumb and the report both use the held place, so what is seen and what is told cannot
  // drift apart.
  const moveTo = (place: number) => {
    const held = scale.hold(place);
    setLeft(held);
    report(scale.valueAt(held));
  };
  const moveBySteps = (steps: number) => {
    // With a maxValue of 10 and a step of 4, one step up from 8 gives 10, not 12. At an end next
    // equals current, and nothing is reported.
    const next = Math.min(Math.max(current + steps * step, minValue), maxValue);
    if (next !== current) moveTo(scale.leftOf(next));
  };
  const start = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    // A touch beside the thumb leaves grab unset, so the moves that follow do nothing. locationX
    // counts from the touched view, which is this box because its content ignores touches.
    if (locationX > left && locationX < left + ICON_WIDTH) grab.current = { left, pageX };
  };
  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    // Measured from the start of the drag, not from the last move, so no error builds up. A thumb
    // grabbed at 16 with pageX 80 stands at 36 when pageX is 100.
    if (grab.current) moveTo(grab.current.left + pageX - grab.current.pageX);
  };
  const release = () => {
    grab.current = undefined;
  };

  // Only browsers know keys here.
  const keys = {
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const steps = KEY_STEPS[event.key];
      // Other keys, Tab among them, keep their usual effect; the arrows are stopped from scrolling
      // the page as well.
      if (!steps) return;
      event.preventDefault();
      moveBySteps(steps);
    },
  } as ViewProps;

  // The box claims a touch in the capture phase, before its children, but does not take over one
  // that began elsewhere. A new width is stored only if its whole pixels differ, so going from
  // 290.2 to 290.4 causes no further render. A drag taken away by the system ends just like a
  // release.
  return (
    <View>
      <Label label={label} info={info} size="M" />
      <View
        {...keys}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={label ?? 'Value'}
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={current}
        aria-valuetext={formatValue(current)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent: { actionName } }) =>
          moveBySteps(actionName === 'increment' ? 1 : -1)
        }
        onLayout={({ nativeEvent: { layout } }) =>
          setWidth((known) =>
            known !== undefined && Math.floor(known) === Math.floor(layout.width)
              ? known
              : layout.width,
          )
        }
        onStartShouldSetResponderCapture={() => width !== undefined}
        onMoveShouldSetResponder={() => false}
        onResponderGrant={start}
        onResponderMove={move}
        onResponderRelease={release}
        onResponderTerminate={release}
        style={[sliderStyles.box, SIDEWAYS_IS_OURS]}
      >
        <View style={sliderStyles.untouchable}>
          <SliderLine width={width} left={left} value={formatValue(current)} />
          <View style={sliderStyles.ends}>
            <Text type="XS" color={themeColor.silver}>
              {formatLabel(minValue)}
            </Text>
            <Text type="XS" color={themeColor.silver}>
              {formatLabel(maxValue)}
            </Text>
          </View>
        </View>
      </View>
    </View>
  );
};

export const Slider = memo(BaseSlider);

// A browser would take a sideways drag for the start of a scroll.
const SIDEWAYS_IS_OURS = { touchAction: 'pan-y', userSelect: 'none' } as ViewProps['style'];

/**
 * The padding of ends equals the track's inset, which puts the two labels right under the track's
 * ends.
 */
const sliderStyles = StyleSheet.create({
  box: { paddingVertical: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  untouchable: { pointerEvents: 'none' },
  ends: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 4,
    paddingHorizontal: HORIZONTAL_PADDING,
  },
});
