import { SWIPE_ACTIONS } from '../classification';
import { sidewaysLean } from './dragAngle';

export type SealType = (typeof SWIPE_ACTIONS)['accept' | 'reject' | 'cpa' | 'later'];

const SEAL_DISTANCE = 50;

/** The action a drag stands for so far; nothing on the border of two directions. */
export const getSealType = (dx: number, dy: number): SealType | undefined => {
  'worklet';
  const lean = sidewaysLean(dx, dy);
  if (lean > 0) {
    if (dx > SEAL_DISTANCE) return SWIPE_ACTIONS.accept;
    if (dx < -SEAL_DISTANCE) return SWIPE_ACTIONS.reject;
  }
  if (lean < 0) {
    if (dy < -SEAL_DISTANCE) return SWIPE_ACTIONS.cpa;
    if (dy > SEAL_DISTANCE) return SWIPE_ACTIONS.later;
  }
  return undefined;
};
