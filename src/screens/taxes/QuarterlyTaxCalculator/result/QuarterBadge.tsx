/*
 * Shows the quarter of an estimate as a small badge in capitals, such as "QUARTER 2 - APR. TO
 * MAY".
 */
import { StyleSheet, View } from 'react-native';
import type { QtcQuarterInfo } from '@/contract/records/quarterlyTax';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getQuarterDetails } from './quarter';

/**
 * Needs start and end dates that can be read, which is part of what `hasQuarter` checks.
 */
export const QuarterBadge = ({ quarter }: { quarter: QtcQuarterInfo }) => (
  <View style={badgeStyles.badge}>
    <Text type="XS" color={themeColor.black}>
      {getQuarterDetails(quarter).toUpperCase()}
    </Text>
  </View>
);

const badgeStyles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: themeColor.velmorGreen,
  },
});
