/*
 * Turns the waiting deposits into a short stack of cards, and swipes into decisions. The groups
 * come from the review context; each card carries its ids and a list of directions the stack has
 * to hold back. A finished swipe returns as a key and a direction, which are matched to the card
 * and passed on to the review. The buttons on a card ask the stack for a swipe instead of deciding
 * on their own. A group of several stays closed until a mode is chosen, and dragging it brings up
 * a hint.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BUCKET, CARD_SCREENS, EXPENSE_ACTION_TYPES } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { type CardKey, CardStack, type StackCard, type StackDirection } from '@/kit/CardStack';
import { useDragSeal } from '@/kit/CardStack/useDragSeal';
import { useStable } from '@/kit/hooks/useStable';
import { oncePer } from '@/services/transactions/memo';
import { TALL_WINDOW } from '../../components/CardActions';
import { usePossibleIncomeCardsContext } from '../context';
import {
  ACTION_OF_DIRECTION,
  DIRECTION_OF_ACTION,
  getIncomeSeal,
  type IncomeAction,
} from '../data/incomeActions';
import { IncomeCard } from './IncomeCard';
import { Undo } from './Undo';

/** Until a card that was held back lies still again. */
const SPRING_BACK_MS = 400;
/** The one on top, the next, and one in reserve for a quick hand. */
const CARDS_AHEAD = 3;

/**
 * Closing all four directions is how a card is locked.
 */
const ALL: StackDirection[] = ['left', 'right', 'top', 'bottom'];

/** The same list each time, so that its card is not drawn again. */
const alone = oncePer((deposit: TransactionRecord) => [deposit]);

/**
 * The ids travel with the card, so a swipe decides exactly the deposits drawn on it.
 */
type DepositCard = StackCard & { ids: TransactionId[] };

/** The deposits as cards: those of one merchant together, or one at a time. */
export const CardView = () => {
  const review = usePossibleIncomeCardsContext();
  const { groupedPossibleDeposits: groups, bucket, allTogether, swiperRef, taxonomyState } = review;
  const isFocused = useIsFocused();
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const { sealType, seal } = useDragSeal<IncomeAction>();
  const [showAllTogetherTutorial, setShowAllTogetherTutorial] = useState(false);
  const tutorialTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a hint that is still due when the view goes away.
  useEffect(() => () => clearTimeout(tutorialTimer.current), []);

  const isSingleMode = review.screen === CARD_SCREENS.SingleCardList;
  const [group] = groups;
  // Three deposits of one merchant are locked until `allTogether` is set. A single deposit is not,
  // nor is an empty queue, whose missing group counts as length 0.
  const isLocked = !isSingleMode && (group?.length ?? 0) > 1 && !allTogether;

  const closeToolTip = () => {
    clearTimeout(tutorialTimer.current);
    setShowAllTogetherTutorial(false);
  };
  // Spread into the props of each card, so new functions on each render would make unchanged cards
  // look changed.
  const cardActions = useStable({
    onAskedForChoice: closeToolTip,
    onOneAtATime: () => {
      swiperRef.current?.hurry();
      closeToolTip();
      // In the single mode there is nothing to open, and the press only closes the hint.
      if (!isSingleMode) review.openSingleCardView();
    },
    onAllTogether: () => {
      swiperRef.current?.hurry();
      closeToolTip();
      if (isSingleMode) review.handleSetAlltogetherFromSingleCard();
      else review.setAllTogether();
    },
    // `group[0].id` is the key of the top card in both modes, as the first single card and the
    // group card both take it from the first deposit. The call comes from a card, so there is a
    // group.
    performSwipe: (action: IncomeAction) =>
      swiperRef.current?.swipeSoon(DIRECTION_OF_ACTION[action], group[0].id),
  });

  const cardOf = (deposits: TransactionRecord[], groupSize: number, isTop: boolean) => {
    const isTogether = isTop && allTogether;
    // `allTogether` counts for the top card only. The group beneath it is drawn locked until it
    // comes to the top, even if the present one is open.
    const isCardLocked = deposits.length > 1 && !isTogether;
    // Lists the directions that stay closed on a card that is not locked: up in each bucket, and
    // down as well for LATER.
    const open: StackDirection[] = bucket === BUCKET.LATER ? ['top', 'bottom'] : ['top'];
    return {
      key: deposits[0].id,
      ids: deposits.map(({ id }) => id),
      closed: isCardLocked ? ALL : open,
      content: (
        <IncomeCard
          {...cardActions}
          deposits={deposits}
          groupSize={groupSize}
          bucket={bucket}
          allTogether={isTogether}
          sealType={isTop ? sealType : undefined}
          isAskingForChoice={isTop && showAllTogetherTutorial}
          openListView={review.openSingleMerchantListView}
        />
      ),
    };
  };
  const groupCards = groups
    .slice(0, CARDS_AHEAD)
    .map((deposits, index) => cardOf(deposits, deposits.length, index === 0));
  // A function, because `group` is undefined when the queue is empty and may be read only after
  // the check below. `groupSize` remains that of the whole group, though each card holds one
  // deposit.
  const singleCards = () =>
    group
      .slice(0, CARDS_AHEAD)
      .map((deposit, index) => cardOf(alone(deposit), group.length, index === 0));
  // With five deposits in the first group this gives three single cards and then the next two
  // groups. When only one deposit is left, the next group already lies behind it.
  const cards: DepositCard[] =
    isSingleMode && group ? [...singleCards(), ...groupCards.slice(1)] : groupCards;

  const handleSwiped = (key: CardKey, direction: StackDirection) => {
    seal.clear();
    const card = cards.find((candidate) => candidate.key === key);
    const action = ACTION_OF_DIRECTION[direction];
    // A direction without an action, or a key that is no longer among the cards, decides nothing.
    if (card && action)
      review.handleActionFromCard({
        ids: card.ids,
        action,
        ActionType: EXPENSE_ACTION_TYPES.swipe,
      });
  };
  const handleDragEnd = () => {
    seal.clearSoon();
    // Only a locked card calls for the hint, which waits until the card has sprung back. A new
    // drag within those 400 ms cancels it through `closeToolTip`.
    if (!isLocked) return;
    tutorialTimer.current = setTimeout(() => setShowAllTogetherTutorial(true), SPRING_BACK_MS);
  };

  // While a category is asked for, the accepted card flies out and nothing stands behind it.
  const isAskedForGroup = taxonomyState.open && !isSingleMode;
  // In the single mode the cards stay behind the category question and are merely paused. Undo is
  // offered only while a group is on show and a decision can be taken back.
  return (
    <View style={viewStyles.view}>
      <CardStack
        ref={swiperRef}
        isCentred={!isTall}
        style={[viewStyles.stack, isTall ? viewStyles.tall : viewStyles.short]}
        cards={isAskedForGroup ? [] : cards}
        isPaused={!isFocused || taxonomyState.open || showAllTogetherTutorial}
        markOfDrag={getIncomeSeal}
        onDragStart={() => {
          seal.keep();
          closeToolTip();
        }}
        onDragMark={seal.show}
        onDragEnd={handleDragEnd}
        onSwiped={handleSwiped}
      />
      {group && !isAskedForGroup && review.undoDepositCardStack.length > 0 ? (
        <Undo onPress={review.handleCardUndo} />
      ) : null}
    </View>
  );
};

/**
 * A tall window gives the stack a fixed height of 460; a lower one gives it the room there is, up
 * to the same 460.
 */
const viewStyles = StyleSheet.create({
  view: { flex: 1, width: '100%', zIndex: 1 },
  stack: { width: '90%', alignSelf: 'center' },
  tall: { height: 460 },
  short: { flex: 1, maxHeight: 460 },
});
