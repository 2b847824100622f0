/*
 * Holds the fixed content of the tutorial in tables keyed by swipe direction: the instruction, the
 * sample card and the outcome message. A lesson's number is first turned into a direction, with
 * which the getters then pick their rows. Pictures are stored as functions, so that each is looked
 * up only when a component asks for it.
 */
import type { ImageSourcePropType } from 'react-native';
import { assetIndex } from '@/assets/images';
import { SWIPE_ACTIONS } from '@/constants/classification';
import type { StackDirection } from '@/kit/CardStack';
import { themeColor } from '@/kit/theme';
import type { CardMove } from '@/shared/SwipeLesson/useCardHint';
import type { IncomeAction } from '../../PossibleIncome/data/incomeActions';

export type SwipeDirection = 'right' | 'left' | 'down';

/** The lessons count down to 1; 0 is the end. */
export const FIRST_LESSON = 3;

/**
 * Lesson 3 comes first and teaches 'right', then 2 'left' and 1 'down'.
 */
const DIRECTIONS: Record<number, SwipeDirection | undefined> = { 3: 'right', 2: 'left', 1: 'down' };

/**
 * An index outside the table gives 'right'. This covers 0, the index after the last lesson, so a
 * caller gets a usable direction even then.
 */
export const getDirectionFromIndex = (index: number): SwipeDirection =>
  DIRECTIONS[index] ?? 'right';

type Instruction = {
  /** Read when it is shown: pictures load one by one. */
  arrow: () => ImageSourcePropType;
  /** The one in the middle stands out. */
  words: [before: string, highlighted: string, after: string];
  /**
   * Sets the highlighted part in font16 instead of font12.
   */
  isLarge?: boolean;
  /**
   * Without it TopSection leaves the second text out, as for 'down'.
   */
  subText?: string;
};

const INSTRUCTIONS: Record<SwipeDirection, Instruction> = {
  right: {
    arrow: () => assetIndex.curvedRightArrow,
    words: ['Swipe right to ', 'accept', ' deposits as income.'],
    subText:
      'Income could be from any source like self-employment, W2, rental, alimony, dividends, interest etc.',
  },
  left: {
    arrow: () => assetIndex.curvedLeftArrow,
    words: ['Swipe left to ', 'reject', ' deposits as non-income'],
    isLarge: true,
    subText:
      'Deposits under non-income could be tax refunds, bank refunds, loan, borrowed money, return from a friend etc.',
  },
  down: {
    arrow: () => assetIndex.downwardArrow,
    words: ['Swipe down to ', 'Skip for later', ''],
    isLarge: true,
  },
};

export const getSwipeInfoData = (direction: SwipeDirection) => INSTRUCTIONS[direction];

type SampleCard = CardMove & {
  merchantName: string;
  /**
   * Digits as text, with no currency sign.
   */
  totalAmount: string;
  /** The only thing that can be done with it. */
  action: IncomeAction;
  /**
   * The swipe's direction in the terms of the card stack, where 'down' is 'bottom'.
   */
  leavesTo: StackDirection;
  event: string;
};

/**
 * The entries of a row have to agree with each other: 'left' turns by -10, moves to -150 on the
 * horizontal axis and leaves to the left, while 'down' moves to 60 on the vertical axis without
 * turning. A mismatch would have the hint point one way and the card leave another.
 */
const SAMPLE_CARDS: Record<SwipeDirection, SampleCard> = {
  right: {
    merchantName: 'Alma Community Payment',
    totalAmount: '310',
    rotation: 10,
    translationAxis: 'horizontal',
    translateTo: 150,
    action: SWIPE_ACTIONS.acceptIncome,
    leavesTo: 'right',
    event: 'SwipeRight',
  },
  left: {
    merchantName: 'Paypal',
    totalAmount: '200',
    rotation: -10,
    translationAxis: 'horizontal',
    translateTo: -150,
    action: SWIPE_ACTIONS.rejectIncome,
    leavesTo: 'left',
    event: 'SwipeLeft',
  },
  down: {
    merchantName: 'Adobe creative clouds charges',
    totalAmount: '200',
    rotation: 0,
    translationAxis: 'vertical',
    translateTo: 60,
    action: SWIPE_ACTIONS.skipLaterIncome,
    leavesTo: 'bottom',
    event: 'SwipeBottom',
  },
};

export const getSwipeCardDetails = (direction: SwipeDirection) => SAMPLE_CARDS[direction];

/**
 * The message travels the way of the swipe, for 'left' from x 100 to -100. Passing counts an axis
 * that is left out as 0, so 'down' moves only vertically.
 */
const OUTCOMES = {
  right: {
    title: 'Classified as income',
    color: themeColor.velmorGreen,
    icon: () => assetIndex.greenCircleTick,
    from: { x: -100 },
    to: { x: 100 },
  },
  left: {
    title: 'Classified as non-income',
    color: themeColor.velmorOrange,
    icon: () => assetIndex.learnSolidReject,
    from: { x: 100 },
    to: { x: -100 },
  },
  down: {
    title: 'Moved to later',
    color: themeColor.white,
    icon: () => assetIndex.learnSolidLater,
    from: { y: -150 },
    to: { y: 150 },
  },
} as const;

export const getOutcome = (direction: SwipeDirection) => OUTCOMES[direction];
