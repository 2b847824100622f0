export { isAttentionHeld, useHeldAttention, useIsAttentionHeld } from './attention';
export { Ground } from './Ground';
export { ScreenCover } from './ScreenCover';
export { ScreenRegion } from './ScreenRegion';
export { useDialog, useLayer } from './useLayer';
