/*
 * Lays out the main screen of the deduction summary for a year or a single month. The figures come
 * from the shared context and the period from its hook, so a change of period redraws the parts
 * without any state held here. The screen adds the frame and the event for being seen, while the
 * parts inside log their own presses and then navigate. Sections that depend on lists are left out
 * when those are empty, and the yearly rows when a month is shown.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { wholeDollars } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { TopBusinessDeduction } from '@/shared/ExpenseSummary';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { personalDeduction } from '@/shared/PersonalDeduction';
import { TaxRecommendationPreview } from '@/shared/TaxRecommendations';
import { AddOrClassifyExpenseActionCard } from './components/AddOrClassifyExpenseActionCard';
import { ClassificationSummary, type ReviewRoute } from './components/ClassificationSummary';
import { cardStyles } from './components/cardStyles';
import { DeductionSummaryFilter } from './components/DeductionSummaryFilter';
import { SummaryFrame } from './components/SummaryFrame';
import { TopMerchant } from './components/TopMerchant';
import { TotalDeductionCard } from './components/TotalDeductionCard';
import { useDeductionSummaryContext } from './DeductionSummaryContext';
import type { DeductionSummaryScreens } from './flow';
import { usePeriod } from './usePeriod';
import { useSummaryFocus } from './useSummaryFocus';

/**
 * Sent with each event of this screen and given to its frame, so that both use the same name.
 */
const SCREEN = 'DeductionSummary';

/**
 * The amount may be undefined while the figures lack it. It goes to the formatter as it is,
 * without being turned into a zero here.
 */
const AmountRow = (props: { title: string; amount?: number; onPress: () => void }) => (
  <Touchable onPress={props.onPress} style={[cardStyles.card, styles.row]}>
    <Text fontWeight="SemiBold" style={styles.title}>
      {props.title}
    </Text>
    <Text>{wholeDollars(props.amount)}</Text>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
  </Touchable>
);

/**
 * Leads to the personal and business deductions. Both targets belong to the same navigator, below
 * the same provider, so they show the period chosen here without receiving it as a parameter.
 */
const YearRows = () => {
  const navigation = useAppNavigation<DeductionSummaryScreens>();
  const { summaryItemizedData } = useDeductionSummaryContext();
  const { view } = usePeriod();
  // The view goes along as extra parameters, so that a press can be told apart by the period it
  // was made in.
  const log = (short_desc: string, text: string) => {
    const type = CLICK_EVENT_TYPE.IMAGE;
    logClickEvent({ short_desc, type, text, screen: SCREEN, extraParams: view });
  };
  // Logged before navigating, as in openBusiness, so that the press is recorded ahead of what the
  // next screen logs.
  const openPersonal = () => {
    log('personal_ded', 'Personal deductions');
    navigation.navigate('PersonalDeduction');
  };
  const openBusiness = () => {
    log('bussiness_ded', 'Business deductions');
    navigation.navigate('BusinessDeduction');
  };
  return (
    <View style={styles.rows}>
      <AmountRow
        title="Personal deductions"
        amount={personalDeduction(summaryItemizedData)}
        onPress={openPersonal}
      />
      <AmountRow
        title="Business deductions"
        amount={summaryItemizedData.business_deductions}
        onPress={openBusiness}
      />
    </View>
  );
};

/**
 * Puts the sections together inside the frame. In a month without categories and merchants, what
 * remains is the filter, the total, the action card, the classification summary and the
 * recommendations.
 */
const Figures = () => {
  const navigation = useAppNavigation<DeductionSummaryScreens>();
  const summary = useDeductionSummaryContext();
  const { categoryWiseTxnData, merchantDeduction } = summary;
  const { period, view } = usePeriod();
  // The route serves both as the text of the event and as the target, so the log names exactly the
  // list that opens. It is handed on in the yearly view only.
  const openReviewList = (route: ReviewRoute) => {
    const type = CLICK_EVENT_TYPE.IMAGE;
    logClickEvent({
      short_desc: 'expense_summary',
      type,
      text: route,
      screen: SCREEN,
      extraParams: view,
    });
    navigation.navigate(route);
  };
  // The view is spread into the top deductions, which need the same period as the headings. The
  // two sections with a length check would otherwise stand there as titles without rows.
  return (
    <>
      <DeductionSummaryFilter />
      <TotalDeductionCard />
      {view.isMonthlyView ? null : <YearRows />}
      <AddOrClassifyExpenseActionCard />
      {categoryWiseTxnData.length > 0 ? (
        <TopBusinessDeduction
          {...view}
          navigation={navigation}
          categoryWiseTxnData={categoryWiseTxnData}
          totalBusinessDeduction={summary.totalBusinessDeduction}
        />
      ) : null}
      <ClassificationSummary
        title={`Expense summary in ${period}`}
        summaryByClassification={summary.summaryByClassification}
        // These lists are of the whole year.
        onPress={view.isMonthlyView ? undefined : openReviewList}
      />
      {merchantDeduction.length > 0 ? (
        <TopMerchant
          title={`Top categories merchants in ${period}`}
          merchantDeduction={merchantDeduction}
        />
      ) : null}
      <View style={styles.wide}>
        <TaxRecommendationPreview
          navigation={navigation}
          shouldHideIfEmpty
          totalPossibleAmount={0}
          title="RECOMMENDATIONS FOR YOU"
        />
      </View>
    </>
  );
};

/** What the expenses add up to, in the year so far or in one month. */
const Summary = () => {
  const { view } = usePeriod();
  // The callback is made anew on each render and so carries the view of that render. Keeping an
  // older one would log a period that is no longer shown.
  useSummaryFocus(() =>
    logInfoEvent({
      short_desc: 'deduction_summary_seen',
      screen: SCREEN,
      platformsInfo: { uxcam: true },
      extraParams: view,
    }),
  );
  return (
    <SummaryFrame screen={SCREEN} title="Deduction summary">
      <Figures />
    </SummaryFrame>
  );
};

/**
 * Wrapped once, outside of any render: wrapping inside a component would create a new type each
 * time, and React would unmount the screen and lose its state.
 */
export const DeductionSummary = withPostScreenVisited(
  Summary,
  VISITED_SCREEN_NAMES_IN_BACKEND.DEDUCTION_SUMMARY,
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  wide: { marginHorizontal: scrollsToEdges.marginHorizontal },
});
