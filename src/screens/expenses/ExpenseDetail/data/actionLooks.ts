/*
 * Maps each of the four actions on an expense to the look of its button. Accept and reject follow
 * the classification and whether the user has accepted it, while the other two follow the bucket
 * alone. The lookup is a pure function of the expense, so a button changes its look as soon as the
 * expense does.
 */
import { assetIndex } from '@/assets/images';
import {
  BUCKET,
  CLASSIFICATION_STATUS,
  type ClassificationTriple,
  SWIPE_ACTIONS,
  TXN_STATE,
} from '@/constants/classification';
import { themeColor } from '@/kit/theme';
import type { ActionLook } from '@/shared/DetailActions';

/**
 * The const assertion lets DetailAction be derived from this list. An action added here also needs
 * an entry in LOOKS, whose Record type asks for one per action.
 */
export const DETAIL_ACTIONS = [
  SWIPE_ACTIONS.accept,
  SWIPE_ACTIONS.reject,
  SWIPE_ACTIONS.cpa,
  SWIPE_ACTIONS.later,
] as const;
export type DetailAction = (typeof DETAIL_ACTIONS)[number];

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;
const taken = { isTaken: true, isDimmed: true };

/**
 * There are three cases: anything but a deduction gets the plain tick, a deduction the user
 * accepted is taken and dimmed, and a deduction in another state, such as READY, is only
 * highlighted as a suggestion.
 */
const acceptLook = ({ classification_status, state }: ClassificationTriple): ActionLook => {
  const label = 'Deduction';
  if (classification_status !== DEDUCTION)
    return { label, icon: 'TICK', color: themeColor.velmorGreen };
  return state === TXN_STATE.USER_ACCEPTED
    ? { label, image: assetIndex.learnSolidAccept, ...taken }
    : { label, image: assetIndex.learnCircledAccept, isHighlighted: true };
};

/**
 * Unlike a suggested deduction, a non-deduction that the user has not accepted already counts as
 * taken, but it is not dimmed.
 */
const rejectLook = ({ classification_status, state }: ClassificationTriple): ActionLook => {
  const label = 'Non-\ndeduction';
  if (classification_status !== NON_DEDUCTION)
    return { label, icon: 'CROSS', color: themeColor.errorRed };
  return state === TXN_STATE.USER_ACCEPTED
    ? { label, image: assetIndex.learnSolidReject, ...taken }
    : { label, icon: 'AI_NON_DEDUCTION', color: themeColor.velmorOrange, isTaken: true };
};

const LOOKS: Record<DetailAction, (expense: ClassificationTriple) => ActionLook> = {
  [SWIPE_ACTIONS.accept]: acceptLook,
  [SWIPE_ACTIONS.reject]: rejectLook,
  [SWIPE_ACTIONS.cpa]: ({ bucket }) =>
    bucket === BUCKET.CPA
      ? { label: 'Moved\nto CPA', image: assetIndex.learnSolidCPA, ...taken }
      : { label: 'CPA', image: assetIndex.learnCPA },
  [SWIPE_ACTIONS.later]: ({ bucket }) =>
    bucket === BUCKET.LATER
      ? { label: 'Moved\nto Later', image: assetIndex.learnSolidLater, ...taken }
      : { label: 'Later', image: assetIndex.learnLater },
};

/** How the button of an action looks, which follows from where the expense stands. */
export const getActionLook = (action: DetailAction, expense: ClassificationTriple): ActionLook =>
  LOOKS[action](expense);
