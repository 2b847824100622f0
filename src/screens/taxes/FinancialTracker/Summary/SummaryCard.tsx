/*
 * Draws a card that can be pressed, with a title, an amount and an icon. The size of the amount
 * follows the window's width and adapts when that changes, for example on rotation.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  amount: number;
  /**
   * Left out, it is a chevron to the right.
   */
  icon?: IconType;
  /**
   * Names the click in the log; the screen beside it is fixed, so the card belongs to the tracker.
   */
  shortDesc: string;
  onPress: () => void;
};

/** Two cards share the width: in a narrow window an amount is smaller, never cut. */
const typeIn = (width: number) => {
  // The bounds themselves fall into the larger size: 299 gives 'XS', 300 to 359 'BASE', and 360
  // upwards 'L'.
  if (width < 300) return 'XS';
  return width < 360 ? 'BASE' : 'L';
};

export const SummaryCard = (props: Props) => {
  const { title, amount, icon = Icon.TYPE.CHEVRON_RIGHT, shortDesc, onPress } = props;
  const { width } = useWindowDimensions();
  return (
    <Touchable
      variant={CLICK_EVENT_TYPE.TAB}
      title={title}
      logEvent={{ shortDesc, screen: 'FinancialTracker' }}
      onPress={onPress}
      style={styles.card}
    >
      {/* There from the start: without it the button would have no name yet. */}
      <Text type="XS" fontWeight="SemiBold" color={themeColor.silver}>
        {title}
      </Text>
      <View style={styles.row}>
        <Text
          type={typeIn(width)}
          fontWeight="ExtraBold"
          color={themeColor.offWhite}
          numberOfLines={1}
          placeHolderWidth={87}
          style={styles.amount}
        >
          {CurrencyNumberFormatNoDec(amount)}
        </Text>
        <Icon type={icon} color={themeColor.silver} />
      </View>
    </Touchable>
  );
};

/**
 * `flex: 1` gives cards in a row equal widths, and the shrinking amount leaves room for the icon.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { flexShrink: 1 },
});
