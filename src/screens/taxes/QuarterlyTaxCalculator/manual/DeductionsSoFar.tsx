import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { usePictureHeight } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { amount: number; appYear: number };

const OUTER = 240;
const INNER = 180;
/** The figure itself, without the circles around it. */
const BOX = 130;

export const DeductionsSoFar = ({ amount, appYear }: Props) => {
  const height = Math.max(BOX, usePictureHeight(OUTER, 440));
  return (
    <View style={[soFarStyles.place, { height }]}>
      <View style={[soFarStyles.circle, soFarStyles.outer]} />
      <View style={[soFarStyles.circle, soFarStyles.inner]} />
      <View style={soFarStyles.box}>
        <Text type="XS" color={themeColor.silver} center>
          YOUR DEDUCTION AMOUNT IS
        </Text>
        <Text type="H4" fontWeight="Bold" color={themeColor.velmorGreen} center>
          {CurrencyNumberFormatNoDec(amount)}
        </Text>
        <Text type="XS" color={themeColor.silver} center>
          {`TILL NOW FOR ${appYear}`}
        </Text>
      </View>
    </View>
  );
};

const soFarStyles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  circle: { position: 'absolute', borderWidth: 1, borderColor: themeColor.velmorGreen20 },
  outer: { width: OUTER, height: OUTER, borderRadius: OUTER / 2 },
  inner: { width: INNER, height: INNER, borderRadius: INNER / 2 },
  box: {
    gap: 4,
    paddingHorizontal: 24,
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.velmorGreen10,
    backgroundColor: themeColor.offBlack,
  },
});
