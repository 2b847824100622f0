import { BUCKET, type Bucket, SWIPE_ACTIONS } from '@/constants/classification';
import type { TransactionId } from '@/contract/records/transactions';
import type { StackDirection } from '@/kit/CardStack';
import type { ReviewGroup } from './reviewQueue';

export type CardAction = (typeof SWIPE_ACTIONS)['accept' | 'reject' | 'later' | 'cpa'];

export const ACTION_OF_DIRECTION: Record<StackDirection, CardAction> = {
  left: SWIPE_ACTIONS.reject,
  right: SWIPE_ACTIONS.accept,
  top: SWIPE_ACTIONS.cpa,
  bottom: SWIPE_ACTIONS.later,
};

export const DIRECTION_OF_ACTION: Record<CardAction, StackDirection> = {
  [SWIPE_ACTIONS.reject]: 'left',
  [SWIPE_ACTIONS.accept]: 'right',
  [SWIPE_ACTIONS.cpa]: 'top',
  [SWIPE_ACTIONS.later]: 'bottom',
};

const ALL: StackDirection[] = ['left', 'right', 'top', 'bottom'];

/** A group waits for the choice between one at a time and all together before it can be swiped. */
export const closedDirections = (card: {
  isLocked: boolean;
  bucket: Bucket;
  isUnsureVariant: boolean;
}): StackDirection[] => {
  if (card.isLocked) return ALL;
  const closed: StackDirection[] = [];
  if (card.bucket === BUCKET.CPA) closed.push('top');
  if (card.bucket === BUCKET.LATER || card.isUnsureVariant) closed.push('bottom');
  return closed;
};

export const coversGroup = (ids: readonly TransactionId[], group: ReviewGroup = []) =>
  group.length > 0 && group.every(({ id }) => ids.includes(id));

/** The group that was acted on: by the time of an answer another one may stand on top. */
export const groupWith = (groups: readonly ReviewGroup[], ids: readonly TransactionId[]) =>
  groups.find((group) => group.some(({ id }) => ids.includes(id)));

/** Positions count within the group as it came to the top, while it shrinks and grows back. */
export const rememberGroup = (
  remembered: readonly TransactionId[],
  group: ReviewGroup,
): readonly TransactionId[] =>
  group.every(({ id }) => remembered.includes(id)) ? remembered : group.map(({ id }) => id);
