/*
 * Draws a card with a title in capitals and one line per row, the text at the left and the
 * formatted amount at the right. The rows arrive filtered and ordered; the texts serve as React
 * keys, so they have to differ within a card.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { SummaryRow } from './summaryRows';

/** The key figures of one tax return. */
export const ReturnSummary = ({ title, rows }: { title: string; rows: SummaryRow[] }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Text fontSize={14} fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {title.toUpperCase()}
      </Text>
    </View>
    {rows.map(({ text, amount, color = themeColor.white, bold = false }, index) => {
      // Shared by both texts of a row, so the label and its amount look alike.
      const look = { fontSize: 14, color, fontWeight: bold ? 'SemiBold' : 'Regular' } as const;
      return (
        <View
          key={text}
          style={[
            styles.row,
            index % 2 === 1 && styles.lighter,
            index === rows.length - 1 && styles.last,
          ]}
        >
          <Text {...look} style={styles.text}>
            {text}
          </Text>
          <Text {...look}>{CurrencyNumberFormat(amount)}</Text>
        </View>
      );
    })}
  </View>
);

/**
 * Rows at index 1, 3 and so on get the lighter background, and the last row gets a line above it
 * whatever its shade. The hidden overflow clips these backgrounds to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: themeColor.black90, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 14, paddingHorizontal: 16 },
  text: { flex: 1 },
  lighter: { backgroundColor: themeColor.black80 },
  last: { borderTopWidth: 1, borderTopColor: themeColor.gray25 },
});
