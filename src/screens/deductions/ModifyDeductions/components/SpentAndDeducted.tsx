/*
 * Box with a total on the left and its deductible part on the right, preceded by the approximate
 * percentage. All values and captions come from the parent, and the info button reports back to
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { InfoButton } from './InfoButton';

type Props = {
  totalAmountTitle: string;
  totalAmount: number;
  deductionAmountTitle: string;
  deductionAmount: number;
  /**
   * Shown as given, not worked out from the two amounts, so the parent must keep the three
   * consistent.
   */
  percentage: number;
  onInfoPress: () => void;
};

/**
 * With a total of 200, a deduction of 40 and 20 %, "(~20%)" precedes the amount. A deduction of
 * 500 on a total of 0 shows the amount alone, while 0 of 0 still shows "(~0%)".
 */
export const SpentAndDeducted = (props: Props) => (
  <View style={styles.box}>
    <View style={styles.part}>
      <Text type="S" color={themeColor.silver}>
        {props.totalAmountTitle}
      </Text>
      <Text fontWeight="SemiBold">{CurrencyNumberFormatNoDec(props.totalAmount)}</Text>
    </View>
    <View style={styles.part}>
      <Text type="S" color={themeColor.silver}>
        {props.deductionAmountTitle}
      </Text>
      <View style={styles.deduction}>
        <Text fontWeight="SemiBold">
          {/* Where nothing was spent, there is nothing of which it could be a part. */}
          {props.deductionAmount > 0 && props.totalAmount === 0 ? null : `(~${props.percentage}%) `}
          <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
            {CurrencyNumberFormatNoDec(props.deductionAmount)}
          </Text>
        </Text>
        <InfoButton
          about={props.deductionAmountTitle || 'this amount'}
          onPress={props.onInfoPress}
        />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  part: { flexShrink: 1, gap: 4, justifyContent: 'space-between' },
  deduction: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
