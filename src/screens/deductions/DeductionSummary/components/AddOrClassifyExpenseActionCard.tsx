/*
 * Draws a card with one way forward when the selected period has no expenses or none of them is
 * classified, and draws nothing otherwise. The counts of the period decide the case, the case
 * decides the texts and the action, and the single button logs the press and runs that action.
 * Adding leads to the bank link screen, classifying to the cards still to be reviewed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { WhiteButton } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Tag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { isRunningMonth } from '@/shared/ExpenseSummary/months';
import { usePeriod, usePeriodReview } from '../usePeriod';

const CASE = {
  NONE: 'NONE',
  CLASSIFY_PENDING_EXPENSES: 'CLASSIFY_PENDING_EXPENSES',
  ADD_EXPENSES: 'ADD_EXPENSES',
} as const;

const COLORS = ['#55547F', '#212546'] as const;

/**
 * The total is tested first, since a period without expenses has no classified ones either and
 * would otherwise ask for a review of nothing. With 0 expenses the result is ADD_EXPENSES, with 12
 * and none classified CLASSIFY_PENDING_EXPENSES, and with 12 and 3 classified NONE.
 */
const caseOf = (review: { totalExpenses: number; classifiedExpenses: number }) => {
  if (review.totalExpenses === 0) return CASE.ADD_EXPENSES;
  return review.classifiedExpenses === 0 ? CASE.CLASSIFY_PENDING_EXPENSES : CASE.NONE;
};

/** Helps out of a period without figures: it has no expenses, or nobody has reviewed them. */
export const AddOrClassifyExpenseActionCard = () => {
  const navigation = useAppNavigation();
  const { view } = usePeriod();
  const review = usePeriodReview();
  const shown = caseOf(review);
  // Banks hand over each day once it has ended: a new month or year begins without expenses.
  const hasJustBegun = isRunningMonth(view.isMonthlyView ? view.selectedMonth : 0, view.appYear);
  // A period that has just begun hides the card for missing expenses alone. If expenses are there
  // and wait for classification, the card is shown even then. In the yearly view the check above
  // is made with month 0 of the year, not with the selected month.
  if (shown === CASE.NONE || (shown === CASE.ADD_EXPENSES && hasJustBegun)) return null;

  const texts =
    shown === CASE.ADD_EXPENSES
      ? {
          title: 'No expenses found for this time period',
          text: 'You might be missing out on business write-offs',
          button: 'Add expenses',
          // The key names the screen from which the link was started.
          act: () => navigation.navigate('PlaidLink', { invokeKey: 'DeductionSummary' }),
        }
      : {
          title: `Review possible deductions to generate ${view.isMonthlyView ? 'monthly' : 'YTD'} summary`,
          text: 'We could not identify any deductions for the selected time period',
          button: 'Classify expenses',
          act: review.goToPossibleCards,
        };
  // Logs before acting, so that the event carries the view in which the button was pressed, and
  // the button's own text tells the two cases apart.
  const press = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    const text = texts.button;
    logClickEvent({ short_desc: 'deduction_summary', type, text, extraParams: view });
    texts.act();
  };
  return (
    <View>
      <LinearGradient
        colors={COLORS}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.card}
      >
        <Text center accessibilityRole="header" level={2} fontWeight="SemiBold">
          {texts.title}
        </Text>
        <Image source={assetIndex.deductionChart} resizeMode="contain" style={styles.picture} />
        <Text center type="S" color={themeColor.offWhite}>
          {texts.text}
        </Text>
        <WhiteButton title={texts.button} onPress={press} />
      </LinearGradient>
      <View style={styles.tag}>
        <Tag
          text="NEEDS ATTENTION"
          colors={[themeColor.white, themeColor.white]}
          fontColor={COLORS[0]}
          semiCircleColor={COLORS[0]}
        />
      </View>
    </View>
  );
};

// Hangs the cases on the component, so that whoever imports it can refer to them without a second
// export.
AddOrClassifyExpenseActionCard.CASE = CASE;

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, padding: 24, borderRadius: 12 },
  picture: { width: 160, height: 110 },
  tag: { position: 'absolute', top: -9, left: 0, right: 0, alignItems: 'center' },
});
