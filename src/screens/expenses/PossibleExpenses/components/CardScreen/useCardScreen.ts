/*
 * Builds the state of the card screen by running its smaller hooks in order of need. The pile
 * comes first, and the mode and the category completion are worked out from it. The overlay flags
 * then decide whether the learning intro and the help tip may show. The callbacks of these hooks
 * end up in one actions object, while the changing values are returned beside it. When no group is
 * left and nothing covers the screen, the review ends by itself.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TransactionId } from '@/contract/records/transactions';
import type { CardStackHandle } from '@/kit/CardStack';
import { useStable } from '@/kit/hooks/useStable';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { useEffectEvent } from '@/platform/effectEvent';
import { logExpenseActionEvent } from '@/services/analytics/events';
import type { ExpenseDetailParams } from '../ExpenseCard/useExpenseCard';
import type { CardScreenProps } from './cardScreenState';
import { useCardDecisions } from './useCardDecisions';
import { useCategoryCompletion } from './useCategoryCompletion';
import { useHelpToolTip } from './useHelpToolTip';
import { useLearningIntro } from './useLearningIntro';
import { useListDecisions } from './useListDecisions';
import { useMoments } from './useMoments';
import { useReviewMode } from './useReviewMode';
import { useReviewOverlays } from './useReviewOverlays';
import { useReviewPile } from './useReviewPile';

/** The last decision may leave nothing to show and open nothing: then the review ends by itself. */
const useEndOfPile = (isAtEnd: boolean, handleComplete?: () => unknown) => {
  // The effect below leaves this out of its dependencies, so a new `handleComplete` from the
  // parent does not restart the timer.
  const complete = useEffectEvent(() => handleComplete?.());
  useEffect(() => {
    if (!isAtEnd) return;
    // The timer lets the current update finish before the parent is told. If the pile fills again
    // or an overlay opens first, the cleanup cancels the call.
    const timer = setTimeout(complete, 0);
    return () => clearTimeout(timer);
  }, [isAtEnd]);
};

/** Puts the card screen together; its pieces read the result through `CardScreenContext`. */
export const useCardScreen = (props: CardScreenProps) => {
  const navigation = useAppNavigation();
  const swiperRef = useRef<CardStackHandle>(null);
  const pile = useReviewPile(props);
  const mode = useReviewMode(pile);
  const overlays = useReviewOverlays();
  const completion = useCategoryCompletion(pile, props);
  const { groupedPossibleExpenses, possibleToShowLcCategory } = pile;
  const { latest, momentOf } = useMoments(groupedPossibleExpenses, possibleToShowLcCategory);

  const { taxonomyState, deductionIntroDetails } = overlays;
  // An open tax tip or CPA question is not counted here, so the intro can be open together with
  // either.
  const isIntroCovered =
    taxonomyState.open || deductionIntroDetails.open || completion.categoryCompletionDetails.open;
  const learningIntro = useLearningIntro(pile, mode, isIntroCovered, overlays.doors.closeSnackbar);

  // This has to follow `useLearningIntro`, because an open intro is itself an overlay for the help
  // tip and for the end of the pile.
  const isOverlayUp =
    overlays.isAnyOpen || learningIntro.isOpen || completion.categoryCompletionDetails.open;
  // An empty pile gives `undefined`, while a group that exists must hold at least one expense.
  const help = useHelpToolTip(groupedPossibleExpenses[0]?.[0].id, isOverlayUp);

  const parts = { pile, mode, overlays, completion };
  const cardDecisions = useCardDecisions({
    ...parts,
    latest,
    swiperRef,
    undoAround: props.handleCardUndo,
  });
  // Lists get `momentOf` instead of `latest`, because they report after classifying, when the
  // queue may already have lost their group.
  const listDecisions = useListDecisions({ ...parts, momentOf });
  const reports = useStable({
    logExpenseAction: (action: string, expenseIds: TransactionId[]) =>
      logExpenseActionEvent({
        action,
        screen: pile.currentScreen,
        expenseIds,
        _interface: mode._interface,
        fromPossibleCards: true,
      }),
    openExpenseDetail: (params: ExpenseDetailParams) =>
      navigation.navigate('ExpenseDetail', params),
    onTaxTipPress: () => {
      mode.switches.logTaxTip();
      overlays.doors.openTaxTip();
    },
  });
  /** The same object for the whole visit: cards that read it are not drawn again. */
  const [actions] = useState({
    ...mode.switches,
    ...overlays.doors,
    ...completion.actions,
    ...cardDecisions,
    ...listDecisions,
    ...reports,
    ...learningIntro.actions,
    ...help.actions,
    onSingleMerchantListViewComplete: overlays.doors.openSnackbar,
  });

  // Screens above may decide the rest and still take it back.
  const isFocused = useIsFocused();
  // If the last decision opens the completion pop-up, this stays false with zero groups. Closing
  // the pop-up turns it true, and the review ends then.
  const isAtEnd = groupedPossibleExpenses.length === 0 && !isOverlayUp && isFocused;
  useEndOfPile(isAtEnd, props.handleComplete);

  return {
    pile,
    mode,
    overlays,
    completion,
    isLearningIntroOpen: learningIntro.isOpen,
    help,
    isOverlayUp,
    swiperRef,
    actions,
    frame: props,
  };
};

export type CardScreenValue = ReturnType<typeof useCardScreen>;
