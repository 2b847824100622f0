/*
 * Renders a sample deposit in the card frame of the review: merchant and amount in one half, the
 * action buttons in the other. It holds no state and makes no decision about a press; the chosen
 * action goes straight to the caller, which knows whether this lesson accepts it. Spacing and type
 * size adapt to the window, while the height is dictated from outside.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { useIsLow } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themefonts } from '@/kit/theme';
import { CardHalves } from '@/shared/SwipeCard/CardHalves';
import { CardActions, cardFrame, cardGlow, TALL_WINDOW } from '../../components/CardActions';
import { DashedLink } from '../../PossibleIncome/components/IncomeCard/DashedLink';
import type { IncomeAction } from '../../PossibleIncome/data/incomeActions';

type Props = {
  /**
   * Has to match the height of the stack around the card, so the caller computes it once for both.
   */
  height: number;
  merchantName: string;
  /**
   * Held as text and converted just before formatting, so it must be a plain number: "1200" works,
   * while "1,200" would turn into NaN.
   */
  totalAmount: string;
  performSwipe: (action: IncomeAction) => void;
};

/** A made-up deposit that looks like the cards of the review. */
export const IncomeCard = ({ height, merchantName, totalAmount, performSwipe }: Props) => {
  // The limit itself counts as tall. Below it the paddings shrink from 16 to 8 and from 20 to 10.
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  // Separate from `isTall`: a low layout gives up the logo and uses the smaller font for the
  // merchant, which leaves more room for the name and amount.
  const isLow = useIsLow();
  return (
    <View style={[cardFrame, cardGlow, { height }]}>
      <CardHalves
        about={
          <View style={[styles.deposit, { paddingTop: isTall ? 16 : 8 }]}>
            {isLow ? null : <Image source={assetIndex.bankLogo} style={styles.logo} alt="" />}
            <Text
              accessibilityRole="header"
              fontSize={isLow ? themefonts.font20 : themefonts.font24}
              fontWeight="SemiBold"
              center
              style={styles.merchant}
            >
              {merchantName}
            </Text>
            <DashedLink title="Details" width={50} />
            <Text
              fontSize={themefonts.font24}
              fontWeight="SemiBold"
              style={{ marginTop: isTall ? 20 : 10 }}
            >
              {CurrencyNumberFormatNoDec(Number(totalAmount))}
            </Text>
          </View>
        }
        decision={<CardActions performSwipe={performSwipe} />}
      />
    </View>
  );
};

/**
 * The fixed line height of 32 holds for both merchant font sizes, so the switch does not change
 * the height of a line.
 */
const styles = StyleSheet.create({
  deposit: { flex: 1, width: '75%', alignItems: 'center', alignSelf: 'center' },
  logo: { width: 32, height: 32 },
  merchant: { marginVertical: 8, lineHeight: 32 },
});
