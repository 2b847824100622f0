/*
 * Shows the total of the year's deductions, split into a business and a personal part. The expense
 * summary and the deduction method stored in the tax profile go into getChosenDeductions, whose
 * result feeds the large total, both rows and the label of the personal one. Continue logs the
 * click and sends the primary event to the filing flow.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { textOf } from '@/constants/helpers/answers';
import { wholeDollars } from '@/constants/helpers/money';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { SmallText, useExpenseSummary } from '@/shared/ExpenseSummary';
import { DeductionScreen } from '@/shared/PersonalDeduction';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { getChosenDeductions } from './chosenDeductions';

/**
 * One name for the screen's opening, its click and the logName given to DeductionScreen, so their
 * log entries can be matched.
 */
const SCREEN = 'reviewtotaldeds';

type RowProps = { title: string; schedule: string; amount: number };

/**
 * Takes the bare amount and formats it with wholeDollars, as the total above the rows does, so the
 * figures read alike.
 */
const Row = ({ title, schedule, amount }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text fontWeight="SemiBold">{title}</Text>
      <Text type="S" color={themeColor.silver}>
        {schedule}
      </Text>
    </View>
    <Text fontWeight="SemiBold">{wholeDollars(amount)}</Text>
  </View>
);

/** What the year's business and the chosen personal deduction come to. */
export const FileTaxTotalDeduction = ({ navigation }: StepProps<'FileTaxTotalDeduction'>) => {
  const { useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxTotalDeduction');
  const summary = useExpenseSummary();
  const details = useSelector(getCurrentAppYearTaxProfileDetails);
  // The question may have no entry in the profile yet; the optional access then passes undefined
  // on instead of throwing.
  const method = textOf(details[TAX_PROFILE_QUESTIONS.DEDUCTION_OPTION]?.answer);
  // Total, parts and isItemized come from this single call, so the rows and the headline rest on
  // the same summary and method. With isItemized true the personal row reads "(Itemized)",
  // otherwise "(Standard)".
  const amounts = getChosenDeductions(summary.summaryItemizedData, method);
  // The empty dependency list keeps the callback the same between renders; a new one each time
  // would count the screen as opened again whenever the summary changes.
  useFocusEffect(useCallback(() => trackScreenOpen(SCREEN), []));

  // The click is logged first, while this screen is still the current step; the event after it
  // hands control to the flow.
  const goOn = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'continue', type, text: 'Continue', screen: SCREEN });
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  return (
    <DeductionScreen
      summary={summary}
      logName={SCREEN}
      middleTitle="Total deduction"
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={goOn}
    >
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.heading}>
        Congrats! Here are your total tax deductions
      </Text>
      <Image accessible={false} source={assetIndex.invoice} style={styles.picture} />
      <SmallText text="TOTAL DEDUCTIONS" style={styles.caption} />
      <Text type="H3" fontWeight="SemiBold" center style={styles.total}>
        {wholeDollars(amounts.total)}
      </Text>
      <Row title="Business deductions" schedule="(Schedule C)" amount={amounts.business} />
      <Row
        title="Personal deductions"
        schedule={amounts.isItemized ? '(Itemized)' : '(Standard)'}
        amount={amounts.personal}
      />
    </DeductionScreen>
  );
};

/**
 * In a row, texts takes the free width with flex: 1, which pushes the amount to the right edge
 * however short the title is.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 16 },
  picture: { alignSelf: 'center', width: 140, height: 140, marginVertical: 24 },
  caption: { textAlign: 'center' },
  total: { marginBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 2 },
});
