/*
 * Pieces for showing the standard deduction: the amount itself, a remark that it beats the
 * itemized deductions, and a note on the filing status behind it. They compute nothing and keep no
 * state, so the caller decides which to show and passes amounts that are already capped. The note
 * takes the current status as children, which lets the caller put in plain text or something to
 * press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

type AmountProps = {
  /**
   * Without the gifts, since those are written behind it as a second number: 15000 and 300 are
   * shown as a sum and not as 15300.
   */
  standard: number;
  /** What gifts to charity add. */
  gifts: number;
  /**
   * Reachable only when gifts is above 0, as the icon is drawn only then; a single amount has
   * nothing to break down.
   */
  onInfoPress: () => void;
};

/** The standard deduction; one that has more than one part can be asked about. */
export const StandardAmount = ({ standard, gifts, onInfoPress }: AmountProps) => (
  <>
    <Text type="L">{'Standard deduction: '}</Text>
    <View style={styles.amount}>
      <Text style={possibleSummaryStyles.screenTitleFont}>
        {CurrencyNumberFormatNoDec(standard)}
        {gifts > 0 ? ` + ${CurrencyNumberFormatNoDec(gifts)}` : ''}
      </Text>
      {gifts > 0 ? (
        <Touchable
          accessibilityLabel="Your deduction breakdown"
          hitSlop={tappableArea.imgIcon}
          onPress={onInfoPress}
        >
          <Icon type={Icon.TYPE.INFORMATION} color={themeColor.silver} />
        </Touchable>
      ) : null}
    </View>
  </>
);

/**
 * States the result without checking it, so show it only after comparing the two deductions.
 */
export const StandardIsHigher = () => (
  <Text type="BASE" center color={themeColor.offWhite}>
    Your standard deduction is higher than your Schedule A (itemized) deductions.
  </Text>
);

/** Says on what the standard deduction depends; the children are the answer given so far. */
export const FilingStatusNote = ({ children }: { children: ReactNode }) => (
  <View style={styles.note}>
    <Text type="BASE" center>
      <Text type="BASE" fontWeight="SemiBold">
        {'Note: '}
      </Text>
      The standard deduction is calculated based on your tax filing status.
    </Text>
    <View style={styles.status}>
      <Text type="BASE">{'Current filing status: '}</Text>
      {children}
    </View>
  </View>
);

/**
 * The status row wraps, so a long filing status moves to the next line instead of running out of
 * the note.
 */
const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: {
    alignSelf: 'stretch',
    gap: 12,
    marginTop: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
