/*
 * Box with a merchant's name, an amount and a short text beside it, plus an optional tax tip
 * button. It is purely presentational: the caller does the summing and words the text, and the
 * amount is merely formatted as currency here.
 */
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor, themefonts } from '@/kit/theme';

type Props = {
  merchantName: string;
  /**
   * The finished sum in the unit that CurrencyNumberFormat expects; the income drawer adds up
   * current_amount for it, so 120 and 80 arrive as 200.
   */
  totalAmount: number;
  /** Beside the amount: how many there are, or of which day it is. */
  subText: string;
  /**
   * Replaces the default background, as the later style in the array wins.
   */
  darkTheme?: boolean;
  /**
   * Needed for the bulb to appear; passing openTaxTip alone shows nothing.
   */
  showTaxTip?: boolean;
  openTaxTip?: () => void;
};

export const MerchantDetailBox = (props: Props) => (
  <View style={[boxStyles.box, props.darkTheme && boxStyles.dark]}>
    <View style={boxStyles.texts}>
      <Text fontWeight="SemiBold" fontSize={themefonts.font20}>
        {props.merchantName}
      </Text>
      <View style={boxStyles.row}>
        <Text fontWeight="SemiBold">{CurrencyNumberFormat(props.totalAmount)}</Text>
        <Text color={themeColor.silver}>{props.subText}</Text>
      </View>
    </View>
    {props.showTaxTip ? (
      <Touchable
        accessibilityLabel="Tax tip"
        hitSlop={tappableArea.imgIcon}
        onPress={props.openTaxTip}
      >
        <Icon type="BULB" color={themeColor.velmorYellow} />
      </Touchable>
    ) : null}
  </View>
);

const boxStyles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  dark: { backgroundColor: themeColor.blackSecondary },
  texts: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
});
