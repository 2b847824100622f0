/*
 * Draws a card with a title and a row of icon, name and whole-dollar amount for each merchant.
 * Rows keep the order in which they are given, and an empty list leaves the title alone on the
 * card.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { wholeDollars } from '@/constants/helpers/money';
import type { MerchantRow } from '@/contract/records/summaries';
import { Text } from '@/kit/Text';
import { cardStyles } from './cardStyles';

// The same for each row and each period, so that it is drawn once.
const icon = <assetIndex.MerchantIcon width={32} height={32} />;

/**
 * `merchant_name` is the key of a row, so a merchant must not stand in the list twice.
 */
type Props = { title: string; merchantDeduction: readonly MerchantRow[] };

export const TopMerchant = ({ title, merchantDeduction }: Props) => (
  <View style={cardStyles.card}>
    <Text type="XS" accessibilityRole="header" level={2} fontWeight="SemiBold" style={styles.title}>
      {title.toUpperCase()}
    </Text>
    {merchantDeduction.map(({ merchant_name, amount }) => (
      <View key={merchant_name} style={styles.row}>
        {icon}
        <Text numberOfLines={1} ellipsizeMode="tail" fontSize={14} style={styles.name}>
          {merchant_name}
        </Text>
        <Text fontWeight="SemiBold" fontSize={14} style={styles.amount}>
          {wholeDollars(amount)}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The name's limit is measured once, as the module loads: 45% of the window, or about 175 of 390
 * points.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  name: { maxWidth: Dimensions.get('window').width * 0.45 },
  amount: { marginLeft: 'auto' },
});
