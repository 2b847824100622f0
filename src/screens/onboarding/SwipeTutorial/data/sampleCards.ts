/*
 * Holds the fixed data of the swipe lesson and the lookups over it. A card index that counts down
 * leads to a swipe direction, and the direction leads to everything else: the sample card, its
 * motion, the directions closed to it, the instruction before the swipe and the message after it.
 * Experiment flags are passed in by the caller, so the functions here are pure.
 */
import { SWIPE_ACTIONS } from '@/constants/classification';
import type { SealType } from '@/constants/helpers/seal';
import type { StackDirection } from '@/kit/CardStack';
import type { CardMove } from '@/shared/SwipeLesson/useCardHint';

export type SwipeDirection = 'right' | 'left' | 'up' | 'down';

export type SampleSwipeCard = CardMove & {
  merchantName: string;
  totalAmount: string;
  /** The action the card waits for. */
  sealType: SealType;
};

/**
 * The constant and the type below share one name, so a single import serves for both values and
 * annotations.
 */
export const SwipeLearnStage = {
  CARD_LOADER: 'CARD_LOADER',
  EXPENSE_CARD: 'EXPENSE_CARD',
  POST_SWIPE: 'POST_SWIPE',
  COMPLETE: 'COMPLETE',
} as const;
export type SwipeLearnStage = keyof typeof SwipeLearnStage;

/** The cards count down to 1; 0 is the end. */
export const FIRST_CARD_INDEX = 4;
/**
 * The unsure variant ends with the upward card at 2 and so has three cards, 4 to 2; otherwise the
 * downward card at 1 is the last of four.
 */
export const lastCardIndex = (isUnsureVariant: boolean) => (isUnsureVariant ? 2 : 1);

const DIRECTIONS: Record<number, SwipeDirection | undefined> = {
  4: 'right',
  3: 'left',
  2: 'up',
  1: 'down',
};

/**
 * An index without an entry gives 'right'. That includes 0, so the direction stays defined after
 * the end.
 */
export const getDirectionFromIndex = (index: number): SwipeDirection =>
  DIRECTIONS[index] ?? 'right';

/**
 * The sign of translateTo gives the way along the axis: negative is left or up, positive right or
 * down. The sideways cards also tilt towards their side.
 */
const CARDS: Record<SwipeDirection, SampleSwipeCard> = {
  right: {
    merchantName: 'Sample merchant 1',
    totalAmount: '300',
    rotation: 10,
    translationAxis: 'horizontal',
    translateTo: 150,
    sealType: SWIPE_ACTIONS.accept,
  },
  left: {
    merchantName: 'Sample merchant 2',
    totalAmount: '300',
    rotation: -10,
    translationAxis: 'horizontal',
    translateTo: -150,
    sealType: SWIPE_ACTIONS.reject,
  },
  up: {
    merchantName: 'Sample merchant 3',
    totalAmount: '300',
    rotation: 0,
    translationAxis: 'vertical',
    translateTo: -60,
    sealType: SWIPE_ACTIONS.cpa,
  },
  down: {
    merchantName: 'Sample merchant 4',
    totalAmount: '300',
    rotation: 0,
    translationAxis: 'vertical',
    translateTo: 60,
    sealType: SWIPE_ACTIONS.later,
  },
};

export const getSwipeCardDetails = (direction: SwipeDirection): SampleSwipeCard =>
  CARDS[direction] ?? CARDS.right;

/**
 * The card stack says top and bottom where the lesson says up and down.
 */
export const STACK_DIRECTION: Record<SwipeDirection, StackDirection> = {
  right: 'right',
  left: 'left',
  up: 'top',
  down: 'bottom',
};

/**
 * For 'up' this gives right, left and bottom.
 */
export const closedDirectionsFor = (direction: SwipeDirection): StackDirection[] =>
  Object.values(STACK_DIRECTION).filter((other) => other !== STACK_DIRECTION[direction]);

type Experiments = { isUnsureVariant: boolean; isAskAIEnabled: boolean };

/** What a swipe does, and the words that stand out. */
export const instructionFor = (
  direction: SwipeDirection,
  { isUnsureVariant }: Pick<Experiments, 'isUnsureVariant'>,
): [string, string] => {
  // The cases cover the whole union, so a new direction without a case becomes a type error, as
  // the function must return a pair.
  switch (direction) {
    case 'right':
      return ['Swipe right to claim this expense as a ', 'deduction'];
    case 'left':
      return ['Now, Swipe left to mark this expense as a ', 'non deduction'];
    case 'up':
      return isUnsureVariant
        ? ['Swipe up ', 'if you’re unsure']
        : ['Swipe up to ', 'consult a CPA'];
    case 'down':
      return ['Swipe down to ', 'review it later'];
  }
};

/** What became of the sample expense, in two lines. */
export const outcomeOf = (
  direction: SwipeDirection,
  { isUnsureVariant, isAskAIEnabled }: Experiments,
): [string, string] => {
  switch (direction) {
    case 'right':
      return ['Sample expense marked as', 'Deduction'];
    case 'left':
      return ['Sample expense marked as', 'Non deduction'];
    case 'up':
      // The unsure variant is tested first, so isAskAIEnabled matters only outside it. The empty
      // second line keeps the result a pair.
      if (isUnsureVariant) return ['Take help in classifying the expenses', ''];
      return isAskAIEnabled
        ? ['Sample expense marked for', 'CPA & AI']
        : ['Expense queries answered by', 'CPA Review'];
    case 'down':
      return ['Sample expense marked for', 'reviewing later'];
  }
};
