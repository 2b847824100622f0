/*
 * Shows the cards of a single merchant from one bucket, and a closing page once CardScreen reports
 * that they are done. The expenses are picked from the store by the route's merchant and bucket,
 * and isReviewed alone switches between the two views. The length of the undo stack on arrival
 * marks where this visit began, so the closing page can take back the visit as a whole without
 * touching earlier decisions.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import type { Bucket } from '@/constants/classification';
import type { TransactionRecord } from '@/contract/records/transactions';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, SecondaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useHeldLowerEdge, useShieldedTurns } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { Animation } from '@/platform/animation';
import { popUndoStack } from '@/services/transactions/undo';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { CardScreen } from './components/CardScreen';
import { isInPile } from './components/CardScreen/cardScreenState';
import { TotalHeader } from './components/TotalHeader';
import { leaveReview, type ReviewNavigation } from './hooks/usePossibleCards';

type Props = {
  navigation: ReviewNavigation;
  route: { params: { merchant_name: string; bucket: Bucket } };
};

/**
 * A constant reference: a new array from the selector each time would change the dependency of the
 * useMemo below and build the groups again.
 */
const NO_EXPENSES: TransactionRecord[] = [];

/** Reviews what the user put aside of one merchant. */
const LaterCardScreen = ({ navigation, route }: Props) => {
  const { merchant_name, bucket } = route.params;
  const expenses = useSelector(
    ({ transactionsData, appYear }) => transactionsData.allYearsExpenses[appYear] ?? NO_EXPENSES,
  );
  const undoCount = useSelector((state) => state.transactionsData.undoCardStack.length);
  // useState keeps only the value of the first render, so this stays put while undoCount grows.
  // With 2 entries on arrival and 3 decisions made here, undoCount is 5 and the difference of 3
  // belongs to this visit.
  const [undoCountAtStart] = useState(undoCount);
  const [isReviewed, setIsReviewed] = useState(false);
  useHeldLowerEdge(isReviewed);
  useShieldedTurns(isReviewed);
  // CardScreen takes a list of groups, and here there is one at most. When nothing matches, the
  // list itself is empty instead of holding an empty group, so whoever reads the first expense of
  // a group finds one.
  const groups = useMemo(() => {
    const group = expenses.filter(
      (expense) => isInPile(bucket)(expense) && expense.merchant_name === merchant_name,
    );
    return group.length > 0 ? [group] : [];
  }, [expenses, bucket, merchant_name]);
  const leave = () => leaveReview(navigation);

  const undoVisit = () => {
    // Both counts are constants of this render, so the pops don't shift the bound while the loop
    // runs: from 5 down to 2 makes three dispatches. They aren't awaited, and the cards return at
    // once. If the stack hasn't grown, the loop does nothing, and the Undo button isn't shown
    // either.
    for (let left = undoCount; left > undoCountAtStart; left--)
      void dispatch(popUndoStack('LaterScreen'));
    setIsReviewed(false);
  };

  if (!isReviewed)
    return (
      <CardScreen
        onBackPress={leave}
        currentScreen="LaterScreen"
        showUndo={false}
        bucket={bucket}
        groupedPossibleExpenses={groups}
        handleComplete={() => setIsReviewed(true)}
      />
    );
  return (
    <SafeArea style={laterStyles.page}>
      <Touchable accessibilityLabel="Later, back" onPress={leave} style={laterStyles.back}>
        <Icon type="CHEVRON_LEFT" size="M" color={themeColor.white} />
        <Text>Later</Text>
      </Touchable>
      <TotalHeader />
      <View style={laterStyles.middle}>
        <Animation
          source={animationIndex.actionConfetti}
          loop={false}
          style={laterStyles.confetti}
        />
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Great Going!
        </Text>
        <Text center color={themeColor.silver}>
          You have reviewed all your
        </Text>
        <Text center fontWeight="SemiBold">
          {merchant_name}
        </Text>
        <Text center color={themeColor.silver}>
          expenses
        </Text>
      </View>
      <PrimaryButton title="Back" onPress={leave} />
      {undoCount > undoCountAtStart ? (
        <SecondaryButton title="Undo" onPress={undoVisit} containerStyle={laterStyles.undo} />
      ) : null}
    </SafeArea>
  );
};

export default LaterCardScreen;

const laterStyles = StyleSheet.create({
  page: {
    flex: 1,
    padding: 16,
    paddingBottom: BUTTON_TO_EDGE,
    backgroundColor: themeColor.defaultBGColor,
  },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: -8 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  confetti: { width: '20%', aspectRatio: 1 },
  undo: { marginTop: 12 },
});
