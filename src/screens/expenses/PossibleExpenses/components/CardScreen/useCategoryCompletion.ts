/*
 * Links the decisions on the pile to the pop-up for a finished category. It feeds the figures of
 * the pile to `useShowCardDoneScreen`, which has the last word on whether anything opens. The
 * actions take a `Moment`, so category and groups are those the user acted on, even if the queue
 * has moved since.
 */
import { useState } from 'react';
import { BUCKET } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { coversGroup } from '../../data/cardActions';
import type { SoundBand } from '../../data/completion';
import { type CardScreenProps, countClassifiedByAlgorithm, NO_IDS } from './cardScreenState';
import type { Moment } from './useMoments';
import type { ReviewPile } from './useReviewPile';
import { initialCategoryCompletionState, useShowCardDoneScreen } from './useShowCardDoneScreen';

/**
 * These flags live in the hook and not in the pop-up, so closing one pop-up does not reset them.
 */
const NOTHING_PLAYED: Record<SoundBand, boolean> = { 25: false, 50: false, 75: false, 100: false };

/** The "Great work!" after the last decision in a learning category. */
export const useCategoryCompletion = (pile: ReviewPile, props: CardScreenProps) => {
  const [soundAtCateogryCompletion, setSoundAtCateogryCompletion] = useState(NOTHING_PLAYED);
  // The length of the undo stack is passed because a shrinking stack is one of the signs that the
  // counts must be taken again.
  const { categoryCompletionDetails, setCategoryCompletionDetails } = useShowCardDoneScreen({
    possibleToShowLcCategory: pile.possibleToShowLcCategory,
    learningCategoryArr: pile.learningCategoryArr,
    allExpenses: pile.allExpenses,
    grouping: pile.grouping,
    possibleExpensesObject: props.possibleExpensesObject ?? NO_IDS,
    undoCount: pile.undoCardStack.length,
    algorithmClassifiedExpenseCount: countClassifiedByAlgorithm(pile.allExpenses),
  });

  /** Only the pile under review has categories, and an expense out of turn belongs to none. */
  const praise = ({ category }: Moment) => {
    // This is a request: the pop-up stays closed when the progress is not worth showing.
    if (pile.bucket === BUCKET.NORMAL && category !== undefined)
      setCategoryCompletionDetails({ open: true, title: category });
  };

  const actions = useStable({
    praise,
    // With two groups in the moment nothing happens, whatever the ids are. The length check comes
    // first, so `groups[0]` exists when `coversGroup` reads it.
    praiseAfterLastGroup: (moment: Moment, ids: readonly TransactionId[]) => {
      if (moment.groups.length === 1 && coversGroup(ids, moment.groups[0])) praise(moment);
    },
    closeCategoryCompletionDetails: () =>
      setCategoryCompletionDetails(initialCategoryCompletionState),
  });

  return {
    categoryCompletionDetails,
    soundAtCateogryCompletion,
    setSoundAtCateogryCompletion,
    actions,
  };
};

export type CategoryCompletion = ReturnType<typeof useCategoryCompletion>;
