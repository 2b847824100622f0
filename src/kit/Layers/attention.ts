import { createHold } from './holds';

const attention = createHold();

/** For what takes the whole attention: while it is open, no prompt opens by itself. */
export const useHeldAttention = (isOpen = true) => attention.useHold(isOpen);

/** Whether a sheet, a modal or the like is open. */
export const isAttentionHeld = attention.isHeld;

export const useIsAttentionHeld = attention.useIsHeld;
