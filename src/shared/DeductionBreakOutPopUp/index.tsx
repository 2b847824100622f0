/*
 * Shows in an overlay the parts of a deduction, one row each, and beneath them the total between
 * two dashed lines. Parts and total share one row component, which sets the total apart by weight
 * and bullet colour. No state is kept here: the owner decides whether the pop-up is open and hears
 * its button.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { PrimaryButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { HorizontalDashedLine } from './HorizontalDashedLine';

/**
 * The total is taken as given and not added up here, so the caller must keep it in step with the
 * items.
 */
export type DeductionBreakdown = {
  /**
   * Titles serve as keys, so they must differ within one breakdown.
   */
  deductionItems: { title: string; amount: number }[];
  totalDeductionAmount: number;
};

export type DeductionBreakOutPopUpProps = {
  isOpen: boolean;
  /**
   * The owner has to turn isOpen to false in here, as the press alone changes nothing in the
   * pop-up.
   */
  onClickOkay: () => void;
  data: DeductionBreakdown;
};

type RowProps = { title: string; amount: number; isTotal?: boolean };

/**
 * The title takes all the free width, which pushes the amounts of all rows to the same right edge.
 * It is shown as passed: items get their colon from the caller below, and the total brings its
 * own.
 */
const Row = ({ title, amount, isTotal = false }: RowProps) => {
  const fontWeight = isTotal ? 'SemiBold' : 'Regular';
  return (
    <View style={styles.row}>
      <Icon
        type={Icon.TYPE.BULLET_POINT}
        size="XXS"
        color={isTotal ? themeColor.white : themeColor.velmorGreen}
      />
      <Text type="BASE" fontWeight={fontWeight} style={styles.title}>
        {title}
      </Text>
      <Text type="BASE" fontWeight={fontWeight}>
        {CurrencyNumberFormatNoDec(amount)}
      </Text>
    </View>
  );
};

/** Of which parts a deduction consists. Only its button closes it. */
export const DeductionBreakOutPopUp = (props: DeductionBreakOutPopUpProps) => {
  const { isOpen, onClickOkay, data } = props;
  // The outer View fills the overlay only to centre the card. With "box-none" it takes no touches
  // itself, while the card and its button still do.
  return (
    <Overlay isOpen={isOpen}>
      <View style={styles.place} pointerEvents="box-none">
        <View style={styles.card}>
          <Image source={assetIndex.invoice} resizeMode="contain" style={styles.picture} />
          <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
            Your deduction breakdown
          </Text>
          {data.deductionItems.map(({ title, amount }) => (
            <Row key={title} title={`${title}: `} amount={amount} />
          ))}
          <HorizontalDashedLine />
          <Row title="Total deductions:" amount={data.totalDeductionAmount} isTotal />
          <HorizontalDashedLine />
          <PrimaryButton title="Okay!" onPress={onClickOkay} />
        </View>
      </View>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: {
    width: '90%',
    gap: 16,
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  picture: { alignSelf: 'center', width: 96, height: 96 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
