/*
 * Shows one bucket of classified expenses with its lists and its search, for deductions and
 * non-deductions alike. The route and the expenses of the year go into one hook, whose result is
 * handed to the header, the search bar and the tabs, so all three share the same state. Until the
 * expenses are there, a waiting view takes the place of the lists.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { NavBar } from '@/kit/NavBar';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { useYearExpenses, WaitForTransactions } from '@/shared/WaitForTransactions';
import { HeaderActions } from './components/HeaderActions';
import { ReviewTabs } from './components/ReviewTabs';
import { SearchBar } from './components/SearchBar';
import { useReviewTransactions } from './hooks/useReviewTransactions';

/**
 * Both routes render this component; the hook receives the route and tells which of the two it is.
 */
type Routes = 'ReviewTransactionsDeductions' | 'ReviewTransactionsNonDeductions';

/** The A.I.'s deductions, or its non-deductions, for the user to confirm or to change. */
export const ReviewTransactions = ({ route }: ScreenProps<Routes>) => {
  const isFocused = useIsFocused();
  // Undefined means not loaded yet, which differs from an empty list: the latter shows the tabs.
  const expenses = useYearExpenses();
  const review = useReviewTransactions(route, expenses);
  // An open search moves the title into the bar and makes room for the field. While the term is
  // empty, the tabs stay hidden; the first typed character brings them up.
  const { isDeduction, isSearchOpen, searchTerm } = review;
  const shortTitle = isDeduction ? 'Deductions' : 'Non-deductions';
  return (
    <SafeArea style={styles.screen}>
      <NavBar
        withBack
        withoutLogo
        onBackPress={review.onBackPress}
        middleTitle={isSearchOpen ? shortTitle : undefined}
        rightCta={<HeaderActions review={review} />}
      />
      <View style={styles.content}>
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
      </View>
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { flex: 1, marginHorizontal: MARGIN_SIDE },
  title: { marginBottom: 8 },
});
