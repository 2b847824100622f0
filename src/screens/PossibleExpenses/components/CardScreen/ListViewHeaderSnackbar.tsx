/*
 * Shows a short notice at the bottom of the screen with the number of expenses just classified and
 * an icon for the first of them. The parent owns the open state; this component runs the timer and
 * calls closeSnackbar when the time is over. The ids stay useful after closing, since the notice
 * still needs them while it fades out.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { FadingAnimation } from '@/common/Overlay';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { CATEGORY_LINE_ICON } from '@/constants/categories';
import type { TransactionId } from '@/contract/records/transactions';
import { getTransactionById } from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';
import { getState } from '@/store/storeRef';

const SHOWN_MS = 2500;

type Props = { isOpen: boolean; expenseIds: TransactionId[]; closeSnackbar: () => void };

/** Tells how many expenses were just classified; each new action starts its time anew. */
export const ListViewHeaderSnackbar = ({ isOpen, expenseIds, closeSnackbar }: Props) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: other expenses are another action
  useEffect(() => {
    if (!isOpen) return;
    // closeSnackbar and expenseIds need to keep their identity between renders: a new one runs the
    // effect again and the 2.5 seconds start from zero.
    const timer = setTimeout(closeSnackbar, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isOpen, expenseIds, closeSnackbar]);
  const count = expenseIds.length;
  return (
    <View style={snackbarStyles.place}>
      <FadingAnimation isVisible={isOpen}>
        {count > 0 ? (
          <View style={snackbarStyles.bar} accessibilityLiveRegion="polite">
            <Image
              source={iconOf(getState(), expenseIds[0])}
              style={snackbarStyles.icon}
              resizeMode="contain"
            />
            <Text type="S">{`${count} ${count > 1 ? 'expenses' : 'expense'} classified`}</Text>
          </View>
        ) : null}
      </FadingAnimation>
    </View>
  );
};

/**
 * Takes the general outline when there is no line icon for the expense's category. The state is
 * read while drawing, without a subscription, so a category changed later shows at the next draw.
 */
const iconOf = (state: RootState, id: TransactionId) =>
  CATEGORY_LINE_ICON[getTransactionById(state, id)?.txn_category ?? ''] ??
  assetIndex.otherCategoriesOutline;

/**
 * The notice lies over the content, and without pointerEvents set to none its full-width strip
 * would catch taps meant for what is below.
 */
const snackbarStyles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 24,
    left: 0,
    right: 0,
    zIndex: 4,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: themeColor.black70,
  },
  icon: { width: 20, height: 20 },
});
