import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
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
      entering={FadeInDown.duration(200)}
      exiting={FadeOutDown.duration(200)}
      style={snackbarStyles.place}
      accessibilityLiveRegion="polite"
    >
      <View style={snackbarStyles.bar}>
        <Image source={icon.current} style={snackbarStyles.icon} resizeMode="contain" />
        <Text type="S">{`${count} ${count > 1 ? 'expenses' : 'expense'} classified`}</Text>
      </View>
    </Animated.View>
  );
};

const iconOf = ({ transactionsData, appYear }: RootState, id: TransactionId) => {
  const expense = transactionsData.allYearsExpenses[appYear]?.find((one) => one.id === id);
  return CATEGORY_LINE_ICON[expense?.txn_category ?? ''] ?? assetIndex.otherCategoriesOutline;
};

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
