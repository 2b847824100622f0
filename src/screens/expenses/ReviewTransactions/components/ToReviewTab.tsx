/*
 * Chooses between four views of the unconfirmed expenses: a search without results, the end of the
 * list, the setup page and the list itself. The rows come from the shared review state, while the
 * step from setup page to list is kept locally.
 */
import { useState } from 'react';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/shared/TransactionList';
import { inReviewOrder } from '../data/reviewLists';
import type { ReviewState } from '../hooks/useReviewTransactions';
import { listLook } from './listLook';
import { NothingFound } from './NothingFound';
import { SetupListBucket } from './SetupListBucket';
import { WellDone } from './WellDone';

const { accept, reject, editCategory } = SWIPE_ACTIONS;
const ACTIONS = { isSingleBtn: false, actionButtons: [accept, reject, editCategory] };

/** What the A.I. decided and the user has not confirmed yet. */
export const ToReviewTab = ({ review }: { review: ReviewState }) => {
  const { classificationStatus, pendingTransactions, isSearchOpen } = review;
  // The stored flag is read only at mount. Those who start at the setup page end in
  // 'setupListDone' and get no swipe preview; the others get it.
  const [mode, setMode] = useState(review.showSetupScreen ? 'setupList' : 'swipeFirstRow');
  // Checked before the setup page, which therefore never announces a count of 0.
  if (pendingTransactions.length === 0)
    return isSearchOpen ? (
      <NothingFound place="to review" />
    ) : (
      <WellDone classificationStatus={classificationStatus} />
    );
  if (mode === 'setupList')
    return (
      <SetupListBucket
        count={pendingTransactions.length}
        isDeduction={review.isDeduction}
        onStart={() => {
          review.hideSetupScreen();
          setMode('setupListDone');
        }}
      />
    );
  return (
    <TransactionListWithContext
      {...listLook}
      key={review.listKey}
      items={inReviewOrder(pendingTransactions)}
      selectMode={TRANSACTION_SELECT_MODES.MULTIPLE}
      actionIcons={ACTIONS}
      currentScreen={SCREENS.deductionsToReview}
      showLeftSwipePreview={mode === 'swipeFirstRow'}
    />
  );
};
