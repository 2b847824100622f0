/*
 * Keeps the open or closed state of what can lie over the cards, together with the data each piece
 * needs while open. The doors are the way to change that state, and closing mostly means putting
 * back the shared closed value. Several can be open at once, as no door closes another.
 */
import { useState } from 'react';
import type { TransactionId } from '@/contract/records/transactions';
import { useStable } from '@/kit/hooks/useStable';
import { closedIntro, closedQuestion, closedSnackbar, closedTaxonomy } from './cardScreenState';

/** The sheets, pages and notices that can lie over the cards. */
export const useReviewOverlays = () => {
  const [cpaQuestionDetails, setCpaQuestionDetails] = useState(closedQuestion);
  const [taxonomyState, setTaxonomyState] = useState(closedTaxonomy);
  const [deductionIntroDetails, setDeductionIntroDetails] = useState(closedIntro);
  const [snackbarDetails, setSnackbarDetails] = useState(closedSnackbar);
  const [showHeaderTaxTip, setShowHeaderTaxTip] = useState(false);

  const doors = useStable({
    openCPAQuestion: (ids: TransactionId[]) => setCpaQuestionDetails({ open: true, ids }),
    closeCPAQuestion: () => setCpaQuestionDetails(closedQuestion),
    // Starting from the closed state keeps leftovers of an earlier request out. A request may
    // bring its own `close`, which replaces the default, but `open` comes last and cannot be
    // overridden.
    openTaxonomy: (request: Partial<typeof closedTaxonomy>) =>
      setTaxonomyState({
        ...closedTaxonomy,
        close: () => setTaxonomyState(closedTaxonomy),
        ...request,
        open: true,
      }),
    openDeductionIntro: (amount: number, onDone: () => void) =>
      setDeductionIntroDetails({ open: true, amount, onDone }),
    // Closing drops the stored `onDone` without calling it.
    closeDeductionIntro: () => setDeductionIntroDetails(closedIntro),
    openSnackbar: (expenseIds: TransactionId[]) => setSnackbarDetails({ open: true, expenseIds }),
    // The ids stay in place and just the flag changes, so they can still be read after closing.
    closeSnackbar: () => setSnackbarDetails((details) => ({ ...details, open: false })),
    openTaxTip: () => setShowHeaderTaxTip(true),
    onTaxTipClose: () => setShowHeaderTaxTip(false),
  });

  // The snackbar is left out of `isAnyOpen`, so it neither holds back the help tip nor delays the
  // end of the review.
  return {
    cpaQuestionDetails,
    taxonomyState,
    deductionIntroDetails,
    snackbarDetails,
    showHeaderTaxTip,
    isAnyOpen:
      showHeaderTaxTip ||
      deductionIntroDetails.open ||
      taxonomyState.open ||
      cpaQuestionDetails.open,
    doors,
  };
};

export type ReviewOverlays = ReturnType<typeof useReviewOverlays>;
