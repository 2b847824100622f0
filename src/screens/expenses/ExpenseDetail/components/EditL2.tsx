/*
 * Shows a bottom panel with the details that the taxonomy lists for one IRS category and stores
 * the picked one on the expenses. The category and the initial choice come from the first expense.
 * The chips then change local state only; nothing reaches the store until Save, which sends one
 * update for the expenses of that category and closes the panel. The panel slides up through a
 * shared value of its own, as the overlay's animation is turned off.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { risen } from '@/kit/styles/risen';
import { Text } from '@/kit/Text';
import { tappableArea } from '@/kit/theme';
import { updateExpense } from '@/services/transactions/changes';
import { DetailChips } from '@/shared/DetailChips';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';

type Props = {
  /** The first one's category is the one that is asked about. */
  expenses: readonly TransactionRecord[];
  close: () => void;
};

const SLIDE = { duration: 300 };
/**
 * Kept outside the component so that the selector returns the same array whenever a category has
 * no details; a fresh [] would be a new reference on each call.
 */
const NONE: string[] = [];

/** Asks what a deduction was for within its IRS category. */
export const EditL2 = ({ expenses, close }: Props) => {
  // The list must hold at least one expense, since destructuring a missing first element throws.
  const [{ irs_category, l2 }] = expenses;
  const details = useSelector(
    ({ categoryTaxonomy }) => categoryTaxonomy.deduction_categories[irs_category ?? '']?.l2 ?? NONE,
  );
  // Read from the expense on mount only, so a later store update does not overwrite a pick. An
  // empty string means that nothing is chosen and keeps Save disabled.
  const [chosen, setChosen] = useState(l2 ?? '');
  const { height } = useWindowDimensions();
  // The panel starts half a window lower: in a window 800 high it begins at 400 and reaches 0 in
  // 300 ms.
  const below = useSharedValue(height / 2);
  useEffect(() => {
    below.value = withTiming(0, SLIDE);
  }, [below]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: below.value }] }));

  // With expenses in categories A, A and B, the first being A, only the first two get the new
  // detail and the third keeps its own.
  const save = () => {
    // The details of one category mean nothing in another.
    const ids = expenses
      .filter((expense) => expense.irs_category === irs_category)
      .map(({ id }) => id);
    void dispatch(updateExpense(ids, { l2: chosen }));
    close();
  };

  return (
    <Overlay isOpen onClose={close} animationType="none">
      <Animated.View style={[sheetStyles.panel, sliding]}>
        <View style={sheetStyles.header}>
          <Touchable
            accessibilityLabel="Close"
            hitSlop={tappableArea.imgIcon}
            onPress={close}
            style={sheetStyles.arrow}
          >
            <assetIndex.DownArrow width={24} height={24} />
          </Touchable>
          <Text
            fontWeight="SemiBold"
            center
            accessibilityRole="header"
            level={2}
            style={sheetStyles.title}
          >
            Additional details (IRS category)
          </Text>
        </View>
        <DetailChips details={details} chosen={chosen} onChoose={setChosen} />
        <View style={sheetStyles.button}>
          <PrimaryButton title="Save" disabled={!chosen} onPress={save} />
        </View>
      </Animated.View>
    </Overlay>
  );
};

const sheetStyles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 24,
    paddingTop: 16,
    paddingBottom: BUTTON_TO_EDGE,
    ...risen,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  arrow: { transform: [{ rotate: '90deg' }] },
  title: { flex: 1, marginRight: 24 },
  button: { marginHorizontal: 16 },
});
