/*
 * Explains the standard deduction of the selected year, with figures read from the store instead
 * of the summary context. Gaining focus asks for the itemized data again if it is outdated. Until
 * the year is summed up, the screen shows a loading overlay, or a message with a retry if the load
 * failed. Once the figures are there the explanation is shown, even if the latest load failed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { textOf } from '@/constants/helpers/answers';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { DeductionBreakOutPopUp } from '@/shared/DeductionBreakOutPopUp';
import { SummaryFailure } from '@/shared/ExpenseSummary';
import { FilingStatusNote, StandardAmount, StandardIsHigher } from '@/shared/StandardDeduction';
import { breakDownStandard } from '@/shared/StandardDeduction/breakDownStandard';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { getItemizedStatus, isYearSummedUp } from '@/store/slices/transactionsData';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

/**
 * The void matters: a focus effect may return a cleanup function or nothing, but not a promise.
 * The retry uses the same function.
 */
const load = () => void dispatch(fetchItemizedDataIfOutdated());

/**
 * Mounted once the year is summed up, which is why the year's entry is read below without a check
 * for its absence.
 */
const Explanation = () => {
  const summary = useSelector(
    ({ transactionsData, appYear }) => transactionsData.itemizedData[appYear],
  );
  const details = useSelector(getCurrentAppYearTaxProfileDetails);
  const [isBreakdownOpen, setIsBreakdownOpen] = useState(false);
  const toggleBreakdown = () => setIsBreakdownOpen(!isBreakdownOpen);
  const breakdown = breakDownStandard(summary);
  // The order of the items counts: the standard amount is taken from the first and the gifts from
  // the second. The second may be absent, and its amount then shows as 0.
  const [standard, gifts] = breakdown.deductionItems;
  // Takes the total of the breakdown, not the first item alone, and counts a missing itemized sum
  // as 0. Equality is not higher: 15,300 against 15,300 shows neither the recommendation nor the
  // note.
  const isHigher = breakdown.totalDeductionAmount > (summary.sch_a_deductions ?? 0);
  return (
    <View style={styles.column}>
      {isHigher ? (
        <Text type="L" fontWeight="SemiBold">
          A.I. recommends
        </Text>
      ) : null}
      <Image source={assetIndex.invoice} resizeMode="contain" style={styles.picture} />
      <StandardAmount
        standard={standard.amount}
        gifts={gifts?.amount ?? 0}
        onInfoPress={toggleBreakdown}
      />
      {isHigher ? <StandardIsHigher /> : null}
      <FilingStatusNote>
        <Text type="BASE" fontWeight="SemiBold">
          {textOf(details[TAX_PROFILE_QUESTIONS.FILING_STATUS]?.answer)}
        </Text>
      </FilingStatusNote>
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
  const isKnown = useSelector((state) => isYearSummedUp(state.transactionsData, state.appYear));
  const hasFailed = useSelector(getItemizedStatus) === REDUX_STATUS.FAILED;
  // The empty list keeps the callback the same between renders; a new one each time would run the
  // effect again on every render while the screen has focus.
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

const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  column: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  picture: { width: 140, height: 140 },
});
