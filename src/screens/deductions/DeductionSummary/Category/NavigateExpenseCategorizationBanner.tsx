/*
 * Shows a card with the amount that could be saved by reviewing the recommendations for a
 * category's expenses, and a button that opens them. The expenses passed in and the
 * recommendations from the store go through one memoized call. Its sum decides whether the card
 * appears and whether an event is logged, and the keys of its recommendations tell the next screen
 * which expense categories to show.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import type { TransactionRecord } from '@/contract/records/transactions';
import { WhiteButton } from '@/kit/Buttons';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { logInfoEvent } from '@/services/analytics/events';
import { getRecommendationForExpenses } from '@/services/transactions/recommendations';
import { useSelector } from '@/store/useSelector';
import { cardStyles } from '../components/cardStyles';

/**
 * Shared by the event for seeing the card and the one for pressing its button, so that both can be
 * found under one name.
 */
const SHORT_DESC = 'RecommendationCardsInCategory';

type Props = { categoryExpenseList: readonly TransactionRecord[]; irsCategory: string };

/** Leads to the recommendations that concern these expenses, if there are any. */
export const NavigateExpenseCategorizationBanner = (props: Props) => {
  const { categoryExpenseList, irsCategory } = props;
  const navigation = useAppNavigation();
  const stored = useSelector(
    ({ transactionsData }) => transactionsData.recommendationsData.recommendations,
  );
  // Memoized by reference: a caller that passes a newly built array on each render makes this run
  // each time.
  const { recommendations, sum } = useMemo(
    () =>
      getRecommendationForExpenses({ expenseList: categoryExpenseList, recommendations: stored }),
    [categoryExpenseList, stored],
  );
  // Stands above the early return because hooks must run in the same order on each render. A
  // redraw with the same sum and category logs nothing, while a changed sum logs again.
  useEffect(() => {
    if (sum > 0) logInfoEvent({ short_desc: SHORT_DESC, extraParams: { irsCategory } });
  }, [sum, irsCategory]);

  if (sum === 0) return null;
  return (
    <View style={[cardStyles.card, styles.banner]}>
      <Text type="S" style={styles.text}>
        {'Save up to '}
        <Text type="S" fontWeight="SemiBold">
          {CurrencyNumberFormatWithOrWithoutDec(sum)}
        </Text>
        {' by reviewing these A.I. recommendations'}
      </Text>
      <WhiteButton
        title="View"
        size="S"
        logEvent={{ shortDesc: SHORT_DESC }}
        onPress={() =>
          navigation.navigate('RecommendationEngine', {
            expenseCategories: Object.keys(recommendations),
          })
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  text: { flex: 1 },
});
