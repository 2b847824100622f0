/*
 * Shows example deduction categories as labelled bars of fixed length, one row for each.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { sampleCard } from './sampleCard';

/**
 * The shares are bar lengths and not parts of a whole, so they need not add up to 100%. They refer
 * to the track, itself 95% of the row: Travel fills about 90% of it. `as const` keeps them literal
 * percentages, which the width style accepts.
 */
const CATEGORIES = [
  { name: 'Travel', share: '95%' },
  { name: 'Advertising', share: '80%' },
  { name: 'Office & business supplies', share: '72%' },
  { name: 'Contract labor', share: '60%' },
  { name: 'Devices', share: '50%' },
] as const;

export const StaticTopBusinessCategories = () => (
  <View style={[sampleCard, styles.rows]}>
    {CATEGORIES.map(({ name, share }) => (
      <View key={name} style={styles.row}>
        <Text type="BASE" fontWeight="SemiBold" color={themeColor.offWhite}>
          {name}
        </Text>
        <View style={styles.track}>
          <View style={[styles.bar, { width: share }]} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 20 },
  row: { gap: 4 },
  track: { width: '95%' },
  bar: { height: 14, borderRadius: 4, backgroundColor: themeColor.dashboardGreen },
});
