/*
 * Offers two rows, one for the deposits still to classify and one for those put off, each with the
 * total of its pile. Both totals come from useDepositPiles, and a press is logged before the cards
 * for that pile open. A row stays in place when its pile is empty, but then it is dimmed, cannot
 * be pressed and shows confetti.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUCKET } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles/commonStyles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { totalOf, useDepositPiles } from '../../hooks/useDepositPiles';

type RowProps = {
  /**
   * The wording around the total is left to the caller: describe receives the amount already
   * formatted, and is not called for an empty pile.
   */
  title: string;
  /** Of the pile; an empty one cannot be opened. */
  value: number;
  describe: (amount: string) => string;
  /**
   * Fills the strip at the left edge with colour; otherwise only its border line shows.
   */
  isFilled?: boolean;
  onPress: () => void;
};

const Row = ({ title, value, describe, isFilled, onPress }: RowProps) => {
  // The unrounded total decides, not the number of deposits. A pile worth 0.4 can be opened
  // although its amount is shown without decimals, and one whose total is exactly 0 cannot.
  const isEmpty = value === 0;
  return (
    <Touchable
      disabled={isEmpty}
      aria-disabled={isEmpty}
      onPress={onPress}
      style={[commonStyles.card, styles.row, isEmpty && styles.empty]}
    >
      <View style={[styles.strip, isFilled && styles.filled]} />
      <View style={commonStyles.flex}>
        <Text type="BASE" fontWeight="SemiBold">
          {title}
        </Text>
        <View style={styles.description}>
          <Text type="S" color={themeColor.silver}>
            {isEmpty ? 'No deposits to review ' : describe(CurrencyNumberFormatNoDec(value))}
          </Text>
          {isEmpty ? (
            <Image source={assetIndex.congratsConfetti} style={styles.confetti} alt="" />
          ) : null}
        </View>
      </View>
      {isEmpty ? null : <Icon type={Icon.TYPE.CHEVRON_RIGHT} color={themeColor.white} />}
    </Touchable>
  );
};

/** What still waits for a decision, with a way to each pile. */
export const DepositsToReview = ({ screen }: { screen: string }) => {
  const navigation = useAppNavigation();
  const { normal, later } = useDepositPiles();
  const logPress = (short_desc: string, text: string) =>
    logClickEvent({ short_desc, type: CLICK_EVENT_TYPE.IMAGE, text, screen });
  return (
    <View style={styles.rows}>
      <Row
        title="Classify your deposits"
        value={totalOf(normal)}
        describe={(amount) => `Remaining deposits worth ${amount}`}
        onPress={() => {
          logPress('classify_possible_income', 'Classify possible income');
          goTo(navigation, 'PossibleIncomeCards');
        }}
      />
      <Row
        title="Skipped for later"
        value={totalOf(later)}
        describe={(amount) => `Classify deposits worth ${amount} skipped for later`}
        isFilled
        onPress={() => {
          logPress('skipped_for_later', 'Skipped for later');
          // A push adds a screen even if one of the same name is already in the stack, and the
          // bucket tells the cards which pile to show.
          navigation.push('PossibleIncomeCards', { bucket: BUCKET.LATER });
        }}
      />
    </View>
  );
};

/**
 * The strip lies outside the row's flow and is 12 wide, so the left padding of 28 leaves 16
 * between it and the text. Hiding the overflow cuts the strip to the outline of the card.
 */
const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 28, overflow: 'hidden' },
  empty: { opacity: 0.7 },
  strip: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 12,
    borderRightWidth: 1,
    borderColor: themeColor.incomeViolet,
  },
  filled: { backgroundColor: themeColor.incomeViolet },
  description: { flexDirection: 'row', alignItems: 'center' },
  confetti: { width: 16, height: 16 },
});
