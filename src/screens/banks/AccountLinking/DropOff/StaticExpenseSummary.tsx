/*
 * Draws an example expense summary: a ring of three coloured arcs above a legend with counts. Both
 * are constant tables that share only their colours; the arcs' shares are set by hand and not
 * computed from the counts.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { countOf } from '@/constants/helpers/texts';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { sampleCard } from './sampleCard';

const OUTER = 100;
const INNER = 80;
const GAP = 3;
/**
 * A stroke is centred on its radius: at 90 with a width of 20 it covers 80 to 100, exactly INNER
 * to OUTER.
 */
const RADIUS = (OUTER + INNER) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const { dashboardGreen, dashboardRed, velmorYellow } = themeColor;

/**
 * Each start is the sum of the shares before it, and the shares add up to 1; otherwise arcs would
 * overlap or leave a hole.
 */
const SECTIONS = [
  { start: 0, share: 0.25, color: dashboardRed },
  { start: 0.25, share: 0.1, color: velmorYellow },
  { start: 0.35, share: 0.65, color: dashboardGreen },
];

const LEGEND = [
  { name: 'Deductions', count: 100, color: dashboardGreen },
  { name: 'CPA review', count: 10, color: velmorYellow },
  { name: 'Non-Deductions', count: 30, color: dashboardRed },
];

/**
 * Each arc is a full circle with a single dash. Red draws 0.25 * 565.5 - 3, about 138, and the
 * following gap of a whole LENGTH keeps a second dash from appearing. Circles start at three
 * o'clock, so -90 degrees moves the first arc to the top, and yellow begins at 0.25 * 360 - 90 =
 * 0. The viewBox is centred on the origin, which is also what the arcs rotate about.
 */
const Ring = () => (
  <Svg
    width={2 * OUTER}
    height={2 * OUTER}
    viewBox={`${-OUTER} ${-OUTER} ${2 * OUTER} ${2 * OUTER}`}
  >
    {SECTIONS.map(({ start, share, color }) => (
      <Circle
        key={color}
        r={RADIUS}
        fill="none"
        stroke={color}
        strokeWidth={OUTER - INNER}
        strokeDasharray={[share * LENGTH - GAP, LENGTH]}
        transform={`rotate(${start * 360 - 90})`}
      />
    ))}
  </Svg>
);

export const StaticExpenseSummary = () => (
  <View style={[sampleCard, styles.card]}>
    <Ring />
    <View style={styles.legend}>
      {LEGEND.map(({ name, count, color }) => (
        <View key={name} style={styles.entry}>
          <View style={[styles.mark, { backgroundColor: color }]} />
          <View>
            <Text type="BASE" fontWeight="SemiBold" color={themeColor.offWhite}>
              {name}
            </Text>
            <Text type="S" color={themeColor.silver}>
              {countOf(count, 'expense')}
            </Text>
          </View>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 24 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', gap: 20 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  mark: { width: 12, height: 28, borderRadius: 6 },
});
