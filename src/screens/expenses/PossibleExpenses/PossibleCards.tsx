/*
 * Draws the review from the single result of usePossibleCards: the cards as long as its screen
 * says so, otherwise the completion page under a header of its own. The same result goes to direct
 * children as props and to deeper ones through the context. The sheet for undoing a split lies
 * beside both views, so it can open from either.
 */
import { StyleSheet, View } from 'react-native';
import { BUCKET } from '@/constants/classification';
import { useShieldedTurns } from '@/kit/Layers';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { SplitExpenseUndoBottomSheet } from '@/shared/SplitParts';
import { ReviewComplete } from './complete/ReviewComplete';
import { CardScreen } from './components/CardScreen';
import { GroupedCardHeader } from './components/GroupedCardHeader';
import { type PossibleCardsProps, SCREENS, usePossibleCards } from './hooks/usePossibleCards';
import { PossibleCardsContext } from './PossibleCardsContext';

/**
 * The completion page has no list of merchants to open, but its header still takes the callback.
 */
const noList = () => {};

export const PossibleCards = (props: PossibleCardsProps) => {
  // Called in this one place. A piece further down should read the context, since a second call of
  // the hook would produce a result of its own.
  const review = usePossibleCards(props);
  // On the completion page the undo is wrapped in a function without parameters, so nothing the
  // button passes reaches handleCardUndo. The queue may be empty there, so the category is read
  // with an optional step, and a null one becomes undefined.
  const { sortedGroupedPossibleExpenses, handleCardUndo, onBackPress, backIcon } = review;
  useShieldedTurns(review.screen);
  return (
    <PossibleCardsContext.Provider value={review}>
      {review.screen === SCREENS.CardScreen ? (
        <CardScreen
          onBackPress={onBackPress}
          currentScreen="PossibleCards"
          bucket={BUCKET.NORMAL}
          handleCardUndo={handleCardUndo}
          groupedPossibleExpenses={sortedGroupedPossibleExpenses}
          handleComplete={review.handlePossibleComplete}
          backIcon={backIcon}
          possibleToShowLcCategory={review.possibleToShowLcCategory}
          learningCategoryArr={review.learningCategoryArr}
          possibleExpensesObject={review.possibleExpensesObject}
        />
      ) : (
        <SafeArea style={reviewStyles.screen}>
          <View style={reviewStyles.header}>
            <GroupedCardHeader
              onBackPress={onBackPress}
              backIcon={backIcon}
              possibleExpenses={review.possibleExpenses}
              sortedGroupedPossibleExpenses={sortedGroupedPossibleExpenses}
              expenseCategory={sortedGroupedPossibleExpenses[0]?.[0].txn_category ?? undefined}
              undoCardStack={review.undoCardStack}
              handleCardUndo={() => handleCardUndo()}
              isTaxonomyOpen={false}
              openMultipleMerchantView={noList}
            />
          </View>
          <ReviewComplete screen="PossibleCards" />
        </SafeArea>
      )}
      {review.splitUndoExpense ? (
        <SplitExpenseUndoBottomSheet
          expense={review.splitUndoExpense}
          onClose={review.onCloseSplitExpenseBottomSheet}
          handleCardUndo={handleCardUndo}
        />
      ) : null}
    </PossibleCardsContext.Provider>
  );
};

const reviewStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  header: { marginHorizontal: 16 },
});
