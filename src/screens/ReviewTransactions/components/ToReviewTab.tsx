/*
 * Shows the transactions still to be confirmed, or a page in their place. An empty list gives a
 * search notice or the closing page, a first visit gives the introduction, and otherwise the list
 * appears with its swipe actions. The review object supplies the data, while the mode kept here
 * only tracks the introduction.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/common/TransactionList';
import { scrollsToEdges } from '@/common/VelmorScreen';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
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
  // Read once on mount. Later changes of showSetupScreen do not bring the introduction back; only
  // setMode moves on from it.
  const [mode, setMode] = useState(review.showSetupScreen ? 'setupList' : 'swipeFirstRow');
  // Tested before the mode, so the introduction never announces zero transactions.
  if (pendingTransactions.length === 0)
    return isSearchOpen ? (
      <NothingFound place="to review" />
    ) : (
      <View style={tabStyles.page}>
        <WellDone classificationStatus={classificationStatus} />
      </View>
    );
  if (mode === 'setupList')
    return (
      <View style={tabStyles.page}>
        <SetupListBucket
          count={pendingTransactions.length}
          isDeduction={review.isDeduction}
          onStart={() => {
            // Both calls are needed: the first tells the shared review state, the second changes
            // this tab, which no longer looks at that state.
            review.hideSetupScreen();
            setMode('setupListDone');
          }}
        />
      </View>
    );
  // A new listKey mounts the list afresh and drops whatever state it held. The swipe preview shows
  // only when the introduction was not needed on mount; after 'setupListDone' it stays off.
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

// These pages bring margins of their own.
const tabStyles = StyleSheet.create({
  page: { flex: 1, marginHorizontal: scrollsToEdges.marginHorizontal },
});
