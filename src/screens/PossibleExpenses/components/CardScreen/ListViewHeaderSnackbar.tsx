import { useEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useStore } from 'react-redux';
import { assetIndex } from '@/assets/images';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { CATEGORY_LINE_ICON } from '@/constants/categories';
import type { RootState } from '@/store/rootState';
import type { TransactionId } from '@/store/types/transactions';

const SHOWN_MS = 2500;

type Props = { expenseIds: TransactionId[]; closeSnackbar: () => void };

/** Tells how many expenses were just classified. */
export const ListViewHeaderSnackbar = ({ expenseIds, closeSnackbar }: Props) => {
  const { getState } = useStore<RootState>();
  useEffect(() => {
    const timer = setTimeout(closeSnackbar, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [closeSnackbar]);
  const icon = useRef<ReturnType<typeof iconOf>>(undefined);
  icon.current ??= iconOf(getState(), expenseIds[0]);
  const count = expenseIds.length;
  return (
    <Animated.View
      entering={FadeInUp.duration(200)}
      exiting={FadeOutUp.duration(200)}
      style={snackbarStyles.bar}
      accessibilityLiveRegion="polite"
    >
      <Image source={icon.current} style={snackbarStyles.icon} resizeMode="contain" />
      <Text type="S">{`${count} ${count > 1 ? 'expenses' : 'expense'} classified`}</Text>
    </Animated.View>
  );
};

const iconOf = ({ transactionsData, appYear }: RootState, id: TransactionId) => {
  const expense = transactionsData.allYearsExpenses[appYear]?.find((one) => one.id === id);
  return CATEGORY_LINE_ICON[expense?.txn_category ?? ''] ?? assetIndex.otherCategoriesOutline;
};

const snackbarStyles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 86,
    alignSelf: 'center',
    zIndex: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: themeColor.black70,
    pointerEvents: 'none',
  },
  icon: { width: 20, height: 20 },
});
