/*
 * Explains the standard deduction of the app year: its amount, how it compares with the itemized
 * total, and the filing status behind it. Each time the screen gains focus it dispatches a load,
 * and the store then decides between a loading overlay, a failure with a retry, and the
 * explanation. One breakdown feeds the headline, the comparison and the pop-up, so the three
 * agree.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/common/Buttons';
import { DeductionBreakOutPopUp } from '@/common/DeductionBreakOutPopUp';
import { breakDownStandard } from '@/common/DeductionBreakOutPopUp/breakDownStandard';
import { SummaryFailure } from '@/common/ExpenseSummary';
import { Icon } from '@/common/Icon';
import { possibleSummaryStyles } from '@/common/styles';
import { Text } from '@/common/Text';
import { tappableArea, themeColor } from '@/common/theme';
import { VelmorScreen } from '@/common/VelmorScreen';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/classification';
import { textOf } from '@/constants/helpers/answers';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/data/transactionsData';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/shell/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * The void drops the promise, because a focus effect may return only a cleanup function or
 * nothing. The retry button uses the same function.
 */
const load = () => void dispatch(fetchItemizedDataIfOutdated());

/**
 * The status comes from the tax profile and not from the summary that supplies the amounts, so the
 * two can change at different moments. The labels are string expressions because JSX would drop
 * their trailing space at the line break.
 */
const FilingStatusNote = () => {
  const details = useSelector(getCurrentAppYearTaxProfileDetails);
  return (
    <View style={styles.note}>
      <Text type="BASE" center>
        <Text type="BASE" fontWeight="SemiBold">
          {'Note: '}
        </Text>
        The standard deduction is calculated based on your tax filing status.
      </Text>
      <Text type="BASE" center>
        {'Current filing status: '}
        <Text type="BASE" fontWeight="SemiBold">
          {textOf(details[TAX_PROFILE_QUESTIONS.FILING_STATUS]?.answer)}
        </Text>
      </Text>
    </View>
  );
};

const Explanation = () => {
  // The entry for the year is used without a guard, so this component may be mounted only once the
  // year is summed up. The screen below sees to that.
  const summary = useSelector(
    ({ transactionsData, appYear }) => transactionsData.itemizedData[appYear],
  );
  const [isBreakdownOpen, setIsBreakdownOpen] = useState(false);
  // One toggle serves both ends: the icon opens the pop-up and the pop-up's button closes it.
  const toggleBreakdown = () => setIsBreakdownOpen(!isBreakdownOpen);
  const breakdown = breakDownStandard(summary);
  // The comparison is strict, so a tie brings no recommendation: 15,000 against 12,000 does,
  // 15,000 against 15,000 doesn't. A missing itemized total counts as zero.
  const isHigher = breakdown.totalDeductionAmount > (summary.sch_a_deductions ?? 0);
  // A single item needs no breakdown, so the icon appears from two items up. The headline joins
  // them with a plus: 15,000 and 300 stand as two amounts, not as 15,300.
  const hasGifts = breakdown.deductionItems.length > 1;
  return (
    <View style={styles.column}>
      {isHigher ? (
        <Text type="L" fontWeight="SemiBold">
          A.I. recommends
        </Text>
      ) : null}
      <Image source={assetIndex.invoice} resizeMode="contain" style={styles.picture} />
      <Text type="L">{'Standard deduction: '}</Text>
      <View style={styles.amount}>
        <Text style={possibleSummaryStyles.screenTitleFont}>
          {breakdown.deductionItems
            .map(({ amount }) => CurrencyNumberFormatNoDec(amount))
            .join(' + ')}
        </Text>
        {hasGifts ? (
          <Touchable
            accessibilityLabel="Your deduction breakdown"
            hitSlop={tappableArea.imgIcon}
            onPress={toggleBreakdown}
          >
            <Icon type={Icon.TYPE.INFORMATION} color={themeColor.silver} />
          </Touchable>
        ) : null}
      </View>
      {isHigher ? (
        <Text type="BASE" center color={themeColor.offWhite}>
          Your standard deduction is higher than your Schedule A (itemized) deductions.
        </Text>
      ) : null}
      <FilingStatusNote />
      <DeductionBreakOutPopUp
        isOpen={isBreakdownOpen}
        onClickOkay={toggleBreakdown}
        data={breakdown}
      />
    </View>
  );
};

/** What the standard deduction is, and of what it consists. */
export const StandardDeductionDetails = () => {
  // Known figures win over a failure: if a later load fails while the year still counts as summed
  // up, the explanation stays. The failure shows only when there is nothing else to show, and the
  // loading overlay covers the time when the year is neither known nor failed.
  const isKnown = useSelector((state) => isYearSummedUp(state.transactionsData, state.appYear));
  const hasFailed = useSelector(getItemizedStatus) === REDUX_STATUS.FAILED;
  // The effect needs a function of stable identity. One made anew on each render would run the
  // load after every render while the screen is focused, not just when focus arrives.
  useFocusEffect(useCallback(load, []));
  return (
    <VelmorScreen
      screen="StandardDeductionDetails"
      withBack
      withoutLogo
      middleTitle="Standard deduction"
      scrollableChildren
      wrapperStyles={styles.content}
      overlayProps={{ overlayType: OVERLAY_TYPE.LOADING, isVisible: !isKnown && !hasFailed }}
    >
      {isKnown ? <Explanation /> : null}
      {!isKnown && hasFailed ? <SummaryFailure onRetry={load} /> : null}
    </VelmorScreen>
  );
};

/**
 * The column centres its children, which would shrink the note to the width of its text; alignSelf
 * stretches it to the full width.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  column: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  picture: { width: 140, height: 140 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: {
    alignSelf: 'stretch',
    gap: 12,
    marginTop: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
});
