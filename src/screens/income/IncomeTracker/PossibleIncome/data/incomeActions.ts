import { SWIPE_ACTIONS } from '@/constants/classification';
import { getSealType } from '@/constants/helpers/seal';
import type { StackDirection } from '@/kit/CardStack';

const { acceptIncome, rejectIncome, skipLaterIncome } = SWIPE_ACTIONS;

/** What can be decided about a deposit, in the order of the buttons. */
export const INCOME_ACTIONS = [acceptIncome, rejectIncome, skipLaterIncome] as const;
export type IncomeAction = (typeof INCOME_ACTIONS)[number];

export const DIRECTION_OF_ACTION: Record<IncomeAction, StackDirection> = {
  [rejectIncome]: 'left',
  [acceptIncome]: 'right',
  [skipLaterIncome]: 'bottom',
};

/** No card leaves upwards. */
export const ACTION_OF_DIRECTION: Partial<Record<StackDirection, IncomeAction>> = {
  left: rejectIncome,
  right: acceptIncome,
  bottom: skipLaterIncome,
};

/** What a drag stands for so far. */
export const getIncomeSeal = (dx: number, dy: number): IncomeAction | undefined => {
  'worklet';
  const seal = getSealType(dx, dy);
  if (seal === 'Accept') return 'acceptIncome';
  if (seal === 'Reject') return 'rejectIncome';
  return seal === 'Later' ? 'skipLaterIncome' : undefined;
};
