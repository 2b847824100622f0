/*
 * Frames the review of deductions or non-deductions, one component serving both routes. The year's
 * expenses go into the review hook, whose single result then drives the header, the search bar and
 * the tabs. Until there are expenses, a waiting view takes the place of the content.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/types';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';
import { useYearExpenses, WaitForTransactions } from '@/common/WaitForTransactions';
import { HeaderActions } from './components/HeaderActions';
import { ReviewTabs } from './components/ReviewTabs';
import { SearchBar } from './components/SearchBar';
import { useReviewTransactions } from './hooks/useReviewTransactions';

type Routes = 'ReviewTransactionsDeductions' | 'ReviewTransactionsNonDeductions';

/** The A.I.'s deductions, or its non-deductions, for the user to confirm or to change. */
export const ReviewTransactions = ({ route }: ScreenProps<Routes>) => {
  const isFocused = useIsFocused();
  const expenses = useYearExpenses();
  // Called on every render, even while expenses are still missing, because hooks may not be
  // skipped. The hook therefore has to cope with their absence.
  const review = useReviewTransactions(route, expenses);
  const { isDeduction, isSearchOpen, searchTerm } = review;
  const shortTitle = isDeduction ? 'Deductions' : 'Non-deductions';
  // An open search moves the title into the header and hides the large one. The tabs stay away
  // until a term is typed, so an empty search shows the bar alone.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={review.onBackPress}
      middleTitle={isSearchOpen ? shortTitle : undefined}
      rightCta={<HeaderActions review={review} />}
    >
      {isSearchOpen ? null : (
        <Text type="H5" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
          {isDeduction ? 'Review Deductions' : 'Non-deductions'}
        </Text>
      )}
      {expenses ? (
        <>
          {isSearchOpen ? <SearchBar review={review} expenses={expenses} /> : null}
          {isSearchOpen && !searchTerm ? null : <ReviewTabs review={review} />}
        </>
      ) : (
        <WaitForTransactions isFocused={isFocused} screen={route.name} />
      )}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ title: { marginBottom: 8 } });
