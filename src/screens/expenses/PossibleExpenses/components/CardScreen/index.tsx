/*
 * Puts the review screen together and shares its state. CardScreen runs the state hook and
 * provides the result through context, from which the pieces below read. The cards take that value
 * at once, while the top bar, the category line and the help read a deferred copy. The body
 * chooses between praise, nothing, the list and the cards, and the overlays come last so that they
 * are drawn above the rest.
 */
import { memo, type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_SCREENS } from '@/constants/classification';
import { useShieldedTurns } from '@/kit/Layers';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { getExpensesByIds } from '@/services/transactions/selectors';
import { CPAQuestion } from '@/shared/CPAQuestion';
import {
  useIsAskAIFeatureEnabled,
  useIsPossibleUnsureVariant,
} from '@/shared/hooks/experimentFlags';
import { LearningTaxTip } from '@/shared/LearningTaxTip';
import { ListViewHeaderSnackbar } from '@/shared/ListViewHeaderSnackbar';
import { Taxonomy } from '@/shared/Taxonomy';
import { useSelector } from '@/store/useSelector';
import { AskAI } from '../../AskAI';
import { LearningIntro } from '../LearningCards';
import { BuggyExpenseBottomSheet } from './BuggyExpenseBottomSheet';
import { CardView } from './CardView';
import { CategoryDoneFeedback } from './CategoryDoneFeedback';
import { CategoryHeader } from './CategoryHeader';
import { type CardScreenProps, isInPile } from './cardScreenState';
import { CardScreenContext, useCardScreenContext } from './context';
import { DeductionCategoryIntro } from './DeductionCategoryIntro';
import { HeaderBar } from './HeaderBar';
import { ListView } from './ListView';
import { useCardScreen } from './useCardScreen';

/** What stands around the cards follows a moment later: the next card never waits for it. */
const AroundTheCards = ({ children }: { children: ReactNode }) => (
  <CardScreenContext.Provider value={useDeferredValue(useCardScreenContext())}>
    {children}
  </CardScreenContext.Provider>
);

/**
 * It takes no props, so memo lets it skip a render of its parent while the deferred value is still
 * the old one. Without memo it would be drawn in that urgent render as well, and deferring would
 * gain nothing. The same holds for the top line and the help.
 */
const CategoryLine = memo(function CategoryLine() {
  const { mode, overlays } = useCardScreenContext();
  const { taxonomyState } = overlays;
  // While the chooser is open over the grouped cards, the line turns invisible but stays mounted.
  // It keeps its height, so the cards do not jump, and the header keeps the name it was showing.
  const isAsking = taxonomyState.open && mode.screen === CARD_SCREENS.GroupedCardList;
  return (
    <View style={isAsking && screenStyles.hidden} aria-hidden={isAsking}>
      <CategoryHeader isBottomSheetOpen={taxonomyState.open} />
    </View>
  );
});

const TopLine = memo(function TopLine() {
  const { pile, overlays, completion, actions } = useCardScreenContext();
  // One expense back in the pile is enough to hide the notice: if three were accepted and one
  // returns, it no longer holds for the three.
  const { open, expenseIds } = overlays.snackbarDetails;
  // A decision that the backend refuses brings its expenses back; a notice of its own says so.
  const isTakenBack = useSelector((state) =>
    getExpensesByIds(state, expenseIds).some(isInPile(pile.bucket)),
  );
  // Keyed by the first id, so a decision about other expenses mounts a new notice instead of
  // reusing the one on show.
  return (
    <>
      <HeaderBar />
      {open && !isTakenBack && !completion.categoryCompletionDetails.open ? (
        <ListViewHeaderSnackbar
          key={expenseIds[0]}
          expenseIds={expenseIds}
          closeSnackbar={actions.closeSnackbar}
        />
      ) : null}
    </>
  );
});

const Body = () => {
  const { pile, mode, completion } = useCardScreenContext();
  useShieldedTurns(mode.screen);
  // This check must come before the one for an empty pile: deciding the last group can empty the
  // pile, and the praise would then never be seen.
  if (completion.categoryCompletionDetails.open) return <CategoryDoneFeedback />;
  if (pile.possibleExpenses.length === 0) return null;
  const isList = mode.screen === CARD_SCREENS.MultipleMerchantListView;
  return (
    <>
      <AroundTheCards>
        <CategoryLine />
      </AroundTheCards>
      {isList ? <ListView /> : <CardView />}
    </>
  );
};

/** Where the A.I. helps too; elsewhere a question goes to the CPA team alone. */
const useHasAskAI = () => {
  const { mode } = useCardScreenContext();
  // Both flags are read before they are combined. Calling the second hook inside the || would skip
  // it whenever the first is true, and hooks must run in the same order on each render.
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  const isUnsureVariant = useIsPossibleUnsureVariant();
  return (
    (isAskAIEnabled || isUnsureVariant) && mode.screen !== CARD_SCREENS.MultipleMerchantListView
  );
};

const Help = memo(function Help() {
  const { pile, overlays, completion, actions, swiperRef } = useCardScreenContext();
  const { groupedPossibleExpenses } = pile;
  const hasAskAI = useHasAskAI();
  // It stays mounted and is switched off through isEnabled. The merchant is that of the first
  // expense in the first group, or an empty name once no group is left.
  return (
    <AskAI
      // What is said about a finished category fills the screen.
      isEnabled={hasAskAI && !completion.categoryCompletionDetails.open}
      cpaQuestionDetails={overlays.cpaQuestionDetails}
      closeCPAQuestion={actions.closeCPAQuestion}
      handleActionFromCard={actions.handleActionFromCard}
      groupedPossibleExpenses={groupedPossibleExpenses}
      swiperRef={swiperRef}
      currentMerchantName={groupedPossibleExpenses[0]?.[0].merchant_name ?? ''}
    />
  );
});

const Overlays = () => {
  // Read without deferring, unlike in the help, so an overlay opens in the same render as the
  // state that asks for it.
  const { pile, overlays, actions, frame, isOverlayUp, isLearningIntroOpen } =
    useCardScreenContext();
  const { taxonomyState, cpaQuestionDetails, deductionIntroDetails } = overlays;
  // Decides who handles an open question. Where the A.I. helps, AskAI gets the same details and
  // nothing is mounted here; elsewhere, and in the list of many merchants, CPAQuestion takes over.
  const hasAskAI = useHasAskAI();
  const txnsTotalSummary = useSelector((state) => state.txnsTotalSummary.data);
  // A summary that has not loaded counts as 0. The sheet about these expenses also waits until no
  // other overlay is up.
  const hasBuggyExpenses = (txnsTotalSummary[0]?.buggy_txns_count ?? 0) > 0;
  // The learning intro is keyed by the name of its card, so the next category starts with a fresh
  // one and not with the state of the last.
  return (
    <>
      {isLearningIntroOpen && pile.cardDetails ? (
        <LearningIntro
          key={pile.cardDetails.name}
          cardDetails={pile.cardDetails}
          onClose={actions.handleLearningCardHide}
          onBackPress={frame.onBackPress}
        />
      ) : null}
      {cpaQuestionDetails.open && !hasAskAI ? (
        <CPAQuestion
          close={actions.closeCPAQuestion}
          expenseIds={cpaQuestionDetails.ids}
          continueCPAAction={actions.handleActionFromCard}
          screen={pile.currentScreen}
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
            actions.setSingleCardListTaxnomoyApplicableForAll
          }
          continueCPAAction={actions.handleActionFromCard}
          bucket={pile.bucket}
          hideSkip
          appScreen={pile.currentScreen}
          allRemainingExpenses={pile.groupedPossibleExpenses}
        />
      ) : null}
      {overlays.showHeaderTaxTip && pile.cardDetails ? (
        <LearningTaxTip
          headerTitle="Tax tips"
          isIRSTip={false}
          cardDetails={pile.cardDetails}
          onHide={actions.onTaxTipClose}
        />
      ) : null}
      {deductionIntroDetails.open ? (
        <DeductionCategoryIntro
          onHide={actions.closeDeductionIntro}
          onDone={deductionIntroDetails.onDone}
          amount={deductionIntroDetails.amount}
        />
      ) : null}
      {hasBuggyExpenses && !isOverlayUp ? (
        <BuggyExpenseBottomSheet txnsTotalSummary={txnsTotalSummary} />
      ) : null}
    </>
  );
};

/**
 * The body stands between two deferred parts but outside both, which is what gives the cards the
 * immediate value. The overlays lie outside the safe area, so they can cover the full screen.
 */
const CardScreenComp = () => (
  <View style={screenStyles.screen}>
    <SafeArea style={screenStyles.screen}>
      <AroundTheCards>
        <TopLine />
      </AroundTheCards>
      <View style={screenStyles.body}>
        <Body />
        <AroundTheCards>
          <Help />
        </AroundTheCards>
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
