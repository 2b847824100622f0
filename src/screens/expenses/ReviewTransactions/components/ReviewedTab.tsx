/*
 * Shows the confirmed expenses of the current bucket, or one of two messages when there are none.
 * The rows, the selection mode and the search state all come from the shared review object. A long
 * press on a row goes back through that object and turns on multiple selection.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { SCREENS } from '@/constants/events';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { TRANSACTION_SELECT_MODES, TransactionListWithContext } from '@/shared/TransactionList';
import type { ReviewState } from '../hooks/useReviewTransactions';
import { listLook } from './listLook';
import { NothingFound } from './NothingFound';

/**
 * The swipe actions are built once, outside the component, so each render passes the same objects
 * to the list. Confirmed deductions can be rejected and confirmed non-deductions accepted; both
 * can change category.
 */
const { accept, reject, editCategory } = SWIPE_ACTIONS;
const DEDUCTION_ACTIONS = { actionButtons: [reject, editCategory] };
const NON_DEDUCTION_ACTIONS = { actionButtons: [accept, editCategory] };

/** What the user has confirmed. */
export const ReviewedTab = ({ review }: { review: ReviewState }) => {
  const { reviewedAcceptedTransactions: items, reviewedTabSelectMode } = review;
  if (items.length > 0)
    return (
      <TransactionListWithContext
        {...listLook}
        key={review.listKey}
        items={items}
        selectMode={
          reviewedTabSelectMode ? TRANSACTION_SELECT_MODES.MULTIPLE : TRANSACTION_SELECT_MODES.NONE
        }
        actionIcons={review.isDeduction ? DEDUCTION_ACTIONS : NON_DEDUCTION_ACTIONS}
        currentScreen={SCREENS.deductionsReviewed}
        onLongPressAction={review.onLongPressAction}
      />
    );
  // Reached only without rows. An open search gets its own message, since the bucket itself may
  // well hold confirmed expenses.
  if (review.isSearchOpen) return <NothingFound place="reviewed" />;
  return (
    <View style={emptyStyles.area}>
      <Image source={assetIndex.emptyBox} style={emptyStyles.picture} />
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" level={2}>
        Empty
      </Text>
      <Text center color={themeColor.silver}>
        You don’t have any reviewed {review.isDeduction ? 'deductions' : 'non-deductions'}.
      </Text>
    </View>
  );
};

const emptyStyles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 140, height: 140, resizeMode: 'contain' },
});
