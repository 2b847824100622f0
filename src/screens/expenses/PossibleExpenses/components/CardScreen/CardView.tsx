/*
 * Shows the pile of possible expenses as swipeable cards and turns each finished swipe into a
 * review action. A group of several expenses is locked until the user chooses to decide on them
 * together or one at a time. Buttons and arrow keys do not record anything themselves: they ask
 * the stack to swipe, and handleSwiped does the recording for them and for drags alike. The module
 * variable nextActionType carries the kind of input from the start of a swipe to its end.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CARD_SCREENS,
  EXPENSE_ACTION_TYPES,
  EXPENSE_LOG_ACTIONS,
  type ExpenseActionType,
} from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getSealType, type SealType } from '@/constants/helpers/seal';
import type { TransactionId } from '@/contract/records/transactions';
import { type CardKey, CardStack, type StackCard, type StackDirection } from '@/kit/CardStack';
import { useDragSeal } from '@/kit/CardStack/useDragSeal';
import { useStable } from '@/kit/hooks/useStable';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logExpenseActionEvent } from '@/services/analytics/events';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import {
  ACTION_OF_DIRECTION,
  type CardAction,
  closedDirections,
  DIRECTION_OF_ACTION,
  rememberGroup,
} from '../../data/cardActions';
import type { ReviewGroup } from '../../data/reviewQueue';
import { ExpenseCard } from '../ExpenseCard';
import { HelpTipContext } from '../ExpenseCard/HelpTipContext';
import { SwipeTutorial } from '../ExpenseCard/SwipeTutorial';
import { BOUNCE_MS } from '../ExpenseCard/useBounce';
import { useCardScreenContext } from './context';

/** The one on top, the next, and one in reserve for a quick hand. */
const CARDS_AHEAD = 3;

/** What makes the next completed swipe: a hand, or the button that was pressed. */
let nextActionType: ExpenseActionType = EXPENSE_ACTION_TYPES.swipe;

/**
 * The ids are what one swipe decides on: the whole group for a group card, a single expense
 * otherwise.
 */
type ReviewCard = StackCard & { ids: TransactionId[] };

export const CardView = () => {
  const { pile, mode, actions: review, swiperRef, isOverlayUp, help } = useCardScreenContext();
  const { groupedPossibleExpenses, bucket, currentScreen } = pile;
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const isFocused = useIsFocused();
  const { sealType, seal } = useDragSeal<SealType>();
  const [togetherKey, setTogetherKey] = useState<CardKey>();
  const [isChoiceOpen, setIsChoiceOpen] = useState(false);

  const group: ReviewGroup | undefined = groupedPossibleExpenses[0];
  const [remembered, setRemembered] = useState<readonly TransactionId[]>([]);
  const size = group ? rememberGroup(remembered, group) : remembered;
  // Sets state while rendering, which makes React render again at once. This ends only because
  // rememberGroup hands back the same array when nothing has changed; a fresh array each time
  // would loop.
  if (size !== remembered) setRemembered(size);

  const isSingleMode = mode.screen === CARD_SCREENS.SingleCardList;
  const topKey = group?.[0].id;
  // The choice is bound to the key of the top card, so it lapses by itself when another group
  // comes up. The check for undefined keeps an empty pile, where both keys are undefined, from
  // counting as chosen.
  const allTogether = togetherKey !== undefined && togetherKey === topKey;
  // A group of three is locked until its choice is made; a group of one, or any card in single
  // mode, is never locked.
  const isLocked = !isSingleMode && (group?.length ?? 0) > 1 && !allTogether;

  const { isTransitionFinished } = help;
  const tip = isOverlayUp ? undefined : help.helpTip;
  // Memoized so that renders which change neither the tip nor the top card do not redraw the
  // readers of the context.
  const helpTip = useMemo(() => ({ tip, card: topKey }), [tip, topKey]);
  const offerHelp = useEffectEvent(() => {
    if (isLocked || !isTransitionFinished) return;
    if (!allTogether) {
      review.showHelpButtonToolTip();
      return;
    }
    // After the choice to go together the tip waits for BOUNCE_MS. The returned cleanup cancels it
    // if the card or the state changes before that.
    const timer = setTimeout(review.showHelpButtonToolTip, BOUNCE_MS);
    return () => clearTimeout(timer);
  });
  // The overlay is not read in offerHelp itself; it is listed so that the tip is offered again
  // when the overlay comes or goes.
  useEffect(() => offerHelp(), [isTransitionFinished, isLocked, allTogether, topKey, isOverlayUp]);

  const groupIds = () => group?.map(({ id }) => id) ?? [];
  const logChoice = (action: string) =>
    logExpenseActionEvent({ action, screen: currentScreen, expenseIds: groupIds() });

  const actions = useStable({
    performSwipe: (action: CardAction) => {
      if (topKey === undefined) return;
      // Set before the swipe is asked for, since handleSwiped reads it only once the card has
      // gone. The key sent along names the card that was meant.
      nextActionType = EXPENSE_ACTION_TYPES.button;
      swiperRef.current?.swipeSoon(DIRECTION_OF_ACTION[action], topKey);
    },
    handleSingleCardView: () => {
      swiperRef.current?.hurry();
      logChoice(EXPENSE_LOG_ACTIONS.Individually);
      setTogetherKey(undefined);
      review.openSingleCardList();
    },
    handleAllTogether: () => {
      swiperRef.current?.hurry();
      logChoice(EXPENSE_LOG_ACTIONS.AllTogether);
      setTogetherKey(topKey);
      review.openGroupCardList();
    },
  });

  const closedWhen = (locked: boolean) =>
    closedDirections({ isLocked: locked, bucket, isUnsureVariant });

  const shared = { bucket, review, ...actions };
  // Only the top group can have been chosen as a whole, so those beneath stay closed as locked
  // ones if they hold more than one expense. The key is the id of the first expense, the same
  // value as topKey for the top card.
  const groupCard = (expenses: ReviewGroup, isTop: boolean): ReviewCard => {
    const isTogether = isTop && allTogether;
    return {
      key: expenses[0].id,
      ids: expenses.map(({ id }) => id),
      closed: closedWhen(expenses.length > 1 && !isTogether),
      content: (
        <ExpenseCard
          {...shared}
          allExpenses={expenses}
          isGrouped
          allTogether={isTogether}
          totalExpenses={expenses.length}
          sealType={isTop ? sealType : undefined}
        />
      ),
    };
  };
  // Position and total come from the remembered ids, not from the group as it is now, so the
  // counter does not depend on how many expenses are left in it.
  const singleCards = (expenses: ReviewGroup): ReviewCard[] =>
    expenses.slice(0, CARDS_AHEAD).map((expense, index) => ({
      key: expense.id,
      ids: [expense.id],
      closed: closedWhen(false),
      content: (
        <ExpenseCard
          {...shared}
          expense={expense}
          isGrouped={false}
          allTogether={false}
          totalExpenses={size.length}
          currentExpenseIdx={size.indexOf(expense.id)}
          sealType={index === 0 ? sealType : undefined}
        />
      ),
    }));

  const ahead = groupedPossibleExpenses.slice(0, CARDS_AHEAD);
  // In single mode the first group is spread into up to three cards of its own, followed by the
  // next groups. A group of five with two more behind it gives 3 + 2 = 5 cards.
  const cards =
    isSingleMode && group
      ? [...singleCards(group), ...ahead.slice(1).map((next) => groupCard(next, false))]
      : ahead.map((next, index) => groupCard(next, index === 0));

  const handleSwiped = (key: CardKey, direction: StackDirection) => {
    const card = cards.find((candidate) => candidate.key === key);
    const ActionType = nextActionType;
    // Put back at once, before any return, so that a button press is not credited to the next
    // swipe.
    nextActionType = EXPENSE_ACTION_TYPES.swipe;
    seal.clear();
    // A key that is no longer among the cards of this render is ignored, as there are no ids to
    // act on.
    if (!card) return;
    logClickEvent({
      short_desc: 'OnPerformSwipe',
      text: direction,
      type: CLICK_EVENT_TYPE.SWIPE,
      extraParams: {
        interface: isSingleMode ? 'SingleCard' : 'GroupCard',
        moreInfo: 'fired on swipe action of Card',
      },
    });
    review.handleActionFromCard({
      ids: card.ids,
      action: ACTION_OF_DIRECTION[direction],
      ActionType,
    });
  };

  const handleDragEnd = () => {
    seal.clearSoon();
    // Dragging a locked group decides nothing; it opens the choice between together and one at a
    // time.
    if (isLocked) setIsChoiceOpen(true);
  };

  const pressByKey = (direction: StackDirection) => {
    // Checked here because performSwipe does not look at closed directions. An arrow key passes
    // through it like a button and is recorded as one.
    if (!closedWhen(isLocked).includes(direction))
      actions.performSwipe(ACTION_OF_DIRECTION[direction]);
  };

  // Has to stay below the hooks, which React needs to run in the same order even when the pile is
  // empty.
  if (!group) return null;
  return (
    <View style={viewStyles.view}>
      <HelpTipContext value={helpTip}>
        <CardStack
          ref={swiperRef}
          isCentred
          style={viewStyles.stack}
          cards={cards}
          isPaused={!isFocused || isOverlayUp || isChoiceOpen}
          markOfDrag={getSealType}
          onDragStart={() => {
            // A hand that takes hold of a card after a button press overrides the button, so the
            // swipe counts as a drag.
            nextActionType = EXPENSE_ACTION_TYPES.swipe;
            seal.keep();
            review.hideHelpButtonToolTip();
          }}
          onDragMark={seal.show}
          onDragEnd={handleDragEnd}
          onSwiped={handleSwiped}
          onArrowKey={pressByKey}
        />
      </HelpTipContext>
      <SwipeTutorial
        isVisible={isChoiceOpen}
        closeOverlay={() => setIsChoiceOpen(false)}
        handleOneAtATime={actions.handleSingleCardView}
        handleAllTogether={actions.handleAllTogether}
      />
    </View>
  );
};

const viewStyles = StyleSheet.create({
  view: { flex: 1, width: '100%', zIndex: 1 },
  stack: { flex: 1, width: '90%', alignSelf: 'center' },
});
