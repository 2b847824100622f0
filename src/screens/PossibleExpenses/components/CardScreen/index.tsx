/*
 * Lays out the review of one pile: a top line, a body with cards or a list, and the overlays above
 * them. CardScreen runs useCardScreen once and shares its value through context, so the parts take
 * no state as props. Body and Overlays read that value directly, while the lines around the cards
 * read a deferred copy from a nested provider. The actions in the same value change the hook's
 * state, and the next value decides which parts are mounted.
 */
import { memo, type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { CPAQuestion } from '@/common/CPAQuestion';
import { Taxonomy } from '@/common/Taxonomy';
import { themeColor } from '@/common/theme';
import { SafeArea } from '@/common/VelmorScreen/SafeArea';
import { CARD_SCREENS } from '@/constants/classification';
import { BuggyExpenseBottomSheet } from './BuggyExpenseBottomSheet';
import { CardView } from './CardView';
import { CategoryDoneFeedback } from './CategoryDoneFeedback';
import { CategoryHeader } from './CategoryHeader';
import type { CardScreenProps } from './cardScreenState';
import { CardScreenContext, useCardScreenContext } from './context';
import { DeductionCategoryIntro } from './DeductionCategoryIntro';
import { HeaderBar } from './HeaderBar';
import { LearningTaxTip } from './LearningTaxTip';
import { ListView } from './ListView';
import { ListViewHeaderSnackbar } from './ListViewHeaderSnackbar';
import { useCardScreen } from './useCardScreen';

/** What stands around the cards follows a moment later: the next card never waits for it. */
const AroundTheCards = ({ children }: { children: ReactNode }) => (
  <CardScreenContext.Provider value={useDeferredValue(useCardScreenContext())}>
    {children}
  </CardScreenContext.Provider>
);

/**
 * Memoised without props, so a new render of Body passes it by and the deferred context value is
 * what redraws it. Without memo it would be drawn in the urgent render too, and deferring would
 * save nothing.
 */
const CategoryLine = memo(function CategoryLine() {
  const { taxonomyState, screen } = useCardScreenContext();
  // Made transparent rather than removed, so the line keeps its height and the cards below do not
  // jump while the category is being chosen. The other modes leave it visible.
  const isAsking = taxonomyState.open && screen === CARD_SCREENS.GroupedCardList;
  return (
    <View style={isAsking && screenStyles.hidden} aria-hidden={isAsking}>
      <CategoryHeader isBottomSheetOpen={taxonomyState.open} />
    </View>
  );
});

/**
 * Memoised for the same reason as CategoryLine: the deferred value should be what redraws it.
 */
const TopLine = memo(function TopLine() {
  const { snackbarDetails, closeSnackbar, categoryCompletionDetails } = useCardScreenContext();
  return (
    <>
      <HeaderBar />
      <ListViewHeaderSnackbar
        // The page of a finished category has its button where the notice stands.
        isOpen={snackbarDetails.open && !categoryCompletionDetails.open}
        expenseIds={snackbarDetails.expenseIds}
        closeSnackbar={closeSnackbar}
      />
    </>
  );
});

const Body = () => {
  const review = useCardScreenContext();
  const { screen } = review;
  // Has to come before the check for an empty pile. Deciding the last group empties the pile and
  // opens this page at the same time, and in the other order the person would see a blank body.
  if (review.categoryCompletionDetails.open) return <CategoryDoneFeedback />;
  if (review.possibleExpenses.length === 0) return null;
  // SingleMerchantListView is not meant here: that mode goes to CardView, like the two card modes.
  const isList = screen === CARD_SCREENS.MultipleMerchantListView;
  return (
    <>
      <AroundTheCards>
        <CategoryLine />
      </AroundTheCards>
      {isList ? <ListView /> : <CardView />}
    </>
  );
};

/**
 * Mounts an overlay when its state opens and unmounts it when that closes, so its local state
 * starts afresh each time. The conditions are independent, and two overlays can be up together.
 * CPAQuestion goes on through handleActionFromCard, where a CPA request has to carry
 * showCpaQuestion false, or the question opens again.
 */
const Overlays = () => {
  const review = useCardScreenContext();
  const { taxonomyState, cpaQuestionDetails, deductionIntroDetails, cardDetails } = review;
  return (
    <>
      {cpaQuestionDetails.open ? (
        <CPAQuestion
          close={review.closeCPAQuestion}
          expenseIds={cpaQuestionDetails.ids}
          continueCPAAction={review.handleActionFromCard}
          screen={review.currentScreen}
        />
      ) : null}
      {taxonomyState.open ? (
        <Taxonomy
          screen={taxonomyState.screen}
          onBackPress={taxonomyState.onBackPress}
          close={taxonomyState.close}
          onDone={taxonomyState.onDone}
          expenseIds={taxonomyState.expenseIds}
          defaultUserSelectedCategory={taxonomyState.defaultUserSelectedCategory}
          setSingleCardListTaxnomoyApplicableForAll={
            review.setSingleCardListTaxnomoyApplicableForAll
          }
          continueCPAAction={review.handleActionFromCard}
          bucket={review.bucket}
          hideSkip
          appScreen={review.currentScreen}
          allRemainingExpenses={review.groupedPossibleExpenses}
        />
      ) : null}
      {review.showHeaderTaxTip && cardDetails ? (
        <LearningTaxTip
          headerTitle="Tax tips"
          cardDetails={cardDetails}
          onHide={review.onTaxTipClose}
        />
      ) : null}
      {deductionIntroDetails.open ? (
        <DeductionCategoryIntro
          onHide={review.closeDeductionIntro}
          onDone={deductionIntroDetails.onDone}
          amount={deductionIntroDetails.amount}
        />
      ) : null}
      {review.isBuggyExpensesBottomSheetVisible ? (
        <BuggyExpenseBottomSheet txnsTotalSummary={review.txnsTotalSummary} />
      ) : null}
    </>
  );
};

/**
 * Overlays come after SafeArea as a sibling, which draws them above the content and outside its
 * insets.
 */
const CardScreenComp = () => (
  <View style={screenStyles.screen}>
    <SafeArea style={screenStyles.screen}>
      <AroundTheCards>
        <TopLine />
      </AroundTheCards>
      <View style={screenStyles.body}>
        <Body />
      </View>
    </SafeArea>
    <Overlays />
  </View>
);

/** Reviews one pile of expenses, card by card. */
export const CardScreen = (props: CardScreenProps) => (
  <CardScreenContext.Provider value={useCardScreen(props)}>
    <CardScreenComp />
  </CardScreenContext.Provider>
);

const screenStyles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: themeColor.darkGreen },
  hidden: { opacity: 0 },
  body: { flex: 1, backgroundColor: themeColor.defaultBGColor },
});
