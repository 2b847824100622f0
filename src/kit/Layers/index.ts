export { isAttentionHeld, useHeldAttention, useIsAttentionHeld } from './attention';
export { Ground } from './Ground';
export {
  useFloatingButton,
  useHeightOfNoticeFloor,
  useHeldLowerEdge,
  useIsLowerEdgeHeld,
} from './lowerEdge';
export { NoticeFloor } from './NoticeFloor';
export {
  forgetPress,
  isTapHeld,
  notePress,
  shieldNewcomer,
  shieldPlace,
  useShieldedTurns,
  withShield,
} from './newcomers';
export { ScreenCover } from './ScreenCover';
export { ScreenRegion } from './ScreenRegion';
export { useDialog, useLayer } from './useLayer';
