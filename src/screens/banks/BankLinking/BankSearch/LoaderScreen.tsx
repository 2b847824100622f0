/*
 * Stands in for the bank list while it loads, with shimmering shapes laid out like the real header
 * and rows. It takes its heights from the same layout constants as they do, so that nothing jumps
 * when the list appears.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '@/kit/Shimmer';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { HEADER_MIN_HEIGHT, HEADER_SCROLL_DISTANCE, SINGLE_ITEM_HEIGHT } from './layout';

/**
 * The numbers serve as keys as well. Nine rows of 88 points below a header of 152 fill 944 points.
 */
const ROWS = Array.from({ length: 9 }, (_, row) => row);

/**
 * Marking the outer view as accessible makes it one element, so a screen reader announces a single
 * progress bar instead of many empty shapes.
 */
export const LoaderScreen = ({ onBackPress }: { onBackPress: () => void }) => (
  <VelmorScreen withoutLogo withBack runsToLowerEdge onBackPress={onBackPress}>
    <View accessible accessibilityRole="progressbar" accessibilityLabel="Loading banks">
      <View style={styles.texts}>
        <Shimmer style={styles.heading} />
        <Shimmer style={styles.subHeading} />
      </View>
      <View style={styles.search}>
        <Shimmer style={styles.field} />
      </View>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <Shimmer style={styles.logo} />
          <View style={styles.bars}>
            <Shimmer style={styles.name} />
            <Shimmer style={styles.url} />
          </View>
        </View>
      ))}
    </View>
  </VelmorScreen>
);

/**
 * The text and search blocks are 82 and 70 points high, so the first row begins at 152, just as in
 * the loaded list.
 */
const styles = StyleSheet.create({
  texts: { height: HEADER_SCROLL_DISTANCE, justifyContent: 'center', gap: 8 },
  heading: { width: 180, height: 26 },
  subHeading: { width: 240, height: 18 },
  search: { height: HEADER_MIN_HEIGHT, justifyContent: 'center' },
  field: { height: 46, borderRadius: 8 },
  row: {
    height: SINGLE_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: themeColor.black60,
  },
  logo: { width: 44, height: 44, borderRadius: 22 },
  bars: { flex: 1, gap: 8 },
  name: { width: '55%', height: 16 },
  url: { width: '35%', height: 12 },
});
