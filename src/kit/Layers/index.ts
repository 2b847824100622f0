export { isAttentionHeld, useHeldAttention, useIsAttentionHeld } from './attention';
export { Ground } from './Ground';
export {
  useFloatingButton,
  useHasFloatingButton,
  useHeldLowerEdge,
  useIsLowerEdgeHeld,
} from './lowerEdge';
export {
  forgetPress,
  isTapHeld,
  notePress,
  shieldNewcomer,
  useShieldedTurns,
  withShield,
} from './newcomers';
export { ScreenCover } from './ScreenCover';
export { ScreenRegion } from './ScreenRegion';
export { useDialog, useLayer } from './useLayer';
