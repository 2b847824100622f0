export { Ground } from './Ground';
export { ScreenRegion } from './ScreenRegion';
export { useDialog, useLayer } from './useLayer';
