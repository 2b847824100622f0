/*
 * Shows the three steps of the setup as a checklist and a button that leads on to the review of
 * deposits. The first step always stands as done; the other two follow the counts in the store and
 * are under way while something is left to review. The button hands the review a callback that
 * opens the closing page of the setup.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BREAKDOWN_CLASSIFICATION_STATUS } from '@/constants/classification';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { countOf } from '@/constants/helpers/texts';
import { PrimaryButton } from '@/kit/Buttons';
import { HR } from '@/kit/Divider/HR';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles/commonStyles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { CheckList } from './CheckList';

const SCREEN = 'FTStartScreen';
const LOG = { shortDesc: 'FTStartScreen_continue', screen: SCREEN };
const { DEDUCTION, POSSIBLE, POSSIBLE_INCOME } = BREAKDOWN_CLASSIFICATION_STATUS;

/**
 * A missing total becomes 0, and the sign is dropped: -900 is shown as 900.
 */
const wholeAmount = (total = 0) => CurrencyNumberFormatNoDec(Math.abs(total));

/**
 * Before any totals are in the store each optional access gives undefined, so the steps still
 * render, with a claimed amount of zero and no deposits.
 */
const useSteps = () => {
  // Selects the stored object itself and builds no new one, so the component renders again only
  // when the breakdown changes.
  const breakdown = useSelector(({ txnsTotalSummary }) => txnsTotalSummary.data[0]?.breakdown);
  // A missing entry and a count of 0 both read "No deposits to review". A count of 3 with a total
  // of -900 names the count and 900, and marks the step as under way.
  const deposits = breakdown?.[POSSIBLE_INCOME];
  return [
    {
      title: 'Connect all accounts',
      description: 'Connect all your expense and income accounts',
    },
    {
      title: 'Review possible deductions',
      description: `You’ve claimed ${wholeAmount(breakdown?.[DEDUCTION]?.total)} in deductions`,
      inProgress: Boolean(breakdown?.[POSSIBLE]?.count),
    },
    {
      title: 'Review all your deposits',
      description: deposits?.count
        ? `${countOf(deposits.count, 'deposit')} totalling ${wholeAmount(deposits.total)}`
        : 'No deposits to review',
      inProgress: Boolean(deposits?.count),
    },
  ];
};

/** What is left to do before the tracker is complete. */
export const FinancialTrackerSetup = (props: { isFinancialTrackerSetup: boolean }) => {
  const navigation = useAppNavigation();
  const steps = useSteps();
  useEffect(() => trackScreenOpen(SCREEN), []);

  // During the setup the way leads through the introduction to the income module, otherwise
  // straight to the cards. Either way the callback travels as a route parameter.
  const goOn = () => {
    const onDoneReview = () => navigation.navigate('FinancialTracker.FTSetupDone');
    const review = props.isFinancialTrackerSetup ? 'IncomeModuleIntro' : 'PossibleIncomeCards';
    navigation.navigate(review, { onDoneReview });
  };
  return (
    <View style={styles.page}>
      <View style={styles.grid}>
        <assetIndex.W2LessSuitedGrid width="100%" />
      </View>
      <View style={[commonStyles.card, styles.card]}>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          3 simple steps to set up your financial planner
        </Text>
        <HR />
        <CheckList list={steps} />
      </View>
      <PrimaryButton title="Continue" logEvent={LOG} onPress={goOn} />
    </View>
  );
};

/**
 * The grid fills the page behind the card, as it is rendered first, and lets touches through.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 24 },
  grid: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  card: { gap: 20, borderColor: themeColor.black70 },
});
