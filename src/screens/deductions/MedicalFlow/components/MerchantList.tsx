/*
 * Lists merchants with the number and sum of their expenses, and puts the overall total below. The
 * rows scroll inside a limited height while the total stands outside the scroll view, so it stays
 * in sight however long the list is.
 */
import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { ScreenScroll } from '@/kit/VelmorScreen';
import type { groupByMerchant } from '../data/medicalExpenses';
import { MerchantRow } from './MerchantRow';

/**
 * Taken from what groupByMerchant returns, so its result can be spread into the props and a change
 * there shows up here as a type error.
 */
type Props = ReturnType<typeof groupByMerchant> & { icon: ImageSourcePropType };

/** The medical expenses by merchant, and what they come to. */
export const MerchantList = ({ merchantWiseMedicalList, totalMedicalAmount, icon }: Props) => {
  // The rows get at most 30% of the window, 240 of 800, and scroll beyond that.
  const { height } = useWindowDimensions();
  // Merchant names can serve as keys because the map holds each of them once. The subtitle reads
  // "1 expense" for one and "2 expenses" for two.
  return (
    <View style={listStyles.list}>
      <ScreenScroll style={{ maxHeight: height * 0.3 }}>
        {[...merchantWiseMedicalList.values()].map(
          ({ merchantName, expenseCount, totalAmount }) => (
            <MerchantRow
              key={merchantName}
              icon={icon}
              leftTitle={merchantName}
              leftSubtitle={`${expenseCount} expense${expenseCount > 1 ? 's' : ''}`}
              rightTitle={CurrencyNumberFormat(totalAmount)}
            />
          ),
        )}
      </ScreenScroll>
      <View style={listStyles.total}>
        <Text fontWeight="SemiBold">Total</Text>
        <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
          {CurrencyNumberFormat(totalMedicalAmount)}
        </Text>
      </View>
    </View>
  );
};

const listStyles = StyleSheet.create({
  list: { flexShrink: 1 },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: '#2B2D30',
    backgroundColor: '#FFFFFF0D',
  },
});
