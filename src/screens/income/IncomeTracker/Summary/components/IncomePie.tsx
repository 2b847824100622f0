/*
 * Draws the slices as a ring and turns touches, arrow keys and accessibility actions into a
 * selected index. It holds no state: the parent passes the selection in and gets the new index
 * through onSelect. The same angles serve for drawing and for finding the slice under a touch, so
 * the two cannot drift apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { IncomeSlice } from '../data/categories';
import { angleAt, anglesOf, arcPath, FULL_TURN } from '../data/ring';

/**
 * The colours start over after the sixth, so a seventh slice would look like the first.
 */
const INCOME_PIE_COLORS = ['#D9CCFF', '#7B4DFF', '#8E66FF', '#A180FF', '#B499FF', '#C6B3FF'];

/**
 * In numbers, the ring runs from 96 to 120, and the selected slice reaches inwards to 66.
 */
const SIZE = 240;
const RADIUS = SIZE / 2;
const INNER = RADIUS * 0.8;
const INNER_OF_SELECTED = RADIUS * 0.55;
/**
 * Half the stroke around a slice. A stroke of 10 in the slice's own colour with round joins gives
 * corners of radius 5 and adds 5 on every side.
 */
const CORNER = 5;

const KEY_STEPS: Record<string, number | undefined> = { ArrowRight: 1, ArrowLeft: -1 };

type Props = {
  slices: readonly IncomeSlice[];
  selected: number;
  onSelect: (index: number) => void;
  /** Stands in the hole of the ring. */
  children: ReactNode;
};

export const IncomePie = ({ slices, selected, onSelect, children }: Props) => {
  const angles = anglesOf(slices.map(({ size }) => size));

  // Takes a point measured from the centre. A slice owns its starting angle but not its end, so a
  // shared edge belongs to one slice and an empty slice cannot be hit. The inner limit follows the
  // slice found, so the selected one also takes touches between 66 and 96.
  const pressAt = (x: number, y: number) => {
    const distance = Math.hypot(x, y);
    const angle = angleAt(x, y);
    const index = angles.findIndex(({ from, to }) => angle >= from && angle < to);
    const inner = index === selected ? INNER_OF_SELECTED : INNER;
    if (index >= 0 && distance >= inner && distance <= RADIUS) onSelect(index);
  };
  // There is no way round: beyond the first or last slice nothing is found and the selection
  // stays.
  const step = (by: number) => {
    if (slices[selected + by]) onSelect(selected + by);
  };
  // Only browsers know keys here.
  const keys = {
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => step(KEY_STEPS[key] ?? 0),
  } as ViewProps;
  const { name, amount } = slices[selected];

  return (
    <View style={styles.pie}>
      <View
        {...keys}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel="Income by category"
        aria-valuemin={0}
        aria-valuemax={slices.length - 1}
        aria-valuenow={selected}
        aria-valuetext={`${name}: ${CurrencyNumberFormatNoDec(amount)}`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          step(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onStartShouldSetResponder={() => true}
        onResponderRelease={({ nativeEvent }) =>
          pressAt(nativeEvent.locationX - RADIUS, nativeEvent.locationY - RADIUS)
        }
      >
        {/* A touch is measured from the corner of what it lands on. */}
        <View style={styles.drawing}>
          <Svg width={SIZE} height={SIZE} viewBox={`${-RADIUS} ${-RADIUS} ${SIZE} ${SIZE}`}>
            {slices.map((slice, index) => {
              const { from, to } = angles[index];
              const color = INCOME_PIE_COLORS[index % INCOME_PIE_COLORS.length];
              const inner = index === selected ? INNER_OF_SELECTED : INNER;
              // An empty slice is skipped only here, so that the indexes of slices, angles and
              // colours still agree.
              if (to === from) return null;
              // An SVG arc that ends where it starts draws nothing, so a slice that fills the ring
              // becomes a stroked circle. Selected, it has the radius (120 + 66) / 2 = 93 and a
              // stroke of 54, which covers 66 to 120.
              return to - from === FULL_TURN ? (
                <Circle
                  key={slice.name}
                  r={(RADIUS + inner) / 2}
                  fill="none"
                  stroke={color}
                  strokeWidth={RADIUS - inner}
                />
              ) : (
                <Path
                  key={slice.name}
                  d={arcPath({ from, to, inner, outer: RADIUS }, CORNER)}
                  fill={color}
                  stroke={color}
                  strokeWidth={2 * CORNER}
                  strokeLinejoin="round"
                />
              );
            })}
          </Svg>
        </View>
      </View>
      <View style={styles.hole}>{children}</View>
    </View>
  );
};

/**
 * The hole is laid over the whole ring, not just its middle, so it must let touches through to the
 * ring and take only those on its children.
 */
const styles = StyleSheet.create({
  pie: { width: SIZE, height: SIZE, alignSelf: 'center', marginTop: 24 },
  drawing: { pointerEvents: 'none' },
  hole: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
