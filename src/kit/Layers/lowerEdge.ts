import { useIsInFront } from '../navigation/useIsInFront';
import { useIsAttentionHeld } from './attention';
import { createHold } from './holds';

const lowerEdge = createHold();
const floor = createHold();

const ABOVE_FLOATING_BUTTON = 163;

/** For buttons and text fields at the lower edge of a screen: no notice comes to lie over them. */
export const useHeldLowerEdge = (isHeld = true) => lowerEdge.useHold(useIsInFront() && isHeld);

/** Notices stand at least this far above the lower edge of the window. */
export const useNoticeFloor = (height: number) => floor.useHold(useIsInFront() ? height : 0);

/** For a button that floats over the end of a list: notices stand above it. */
export const useFloatingButton = (isShown = true) =>
  useNoticeFloor(isShown ? ABOVE_FLOATING_BUTTON : 0);

export const useHeightOfNoticeFloor = floor.useHeight;

/** Sheets stand at the lower edge, and have their buttons there. */
export const useIsLowerEdgeHeld = () => {
  const isSheetOpen = useIsAttentionHeld();
  return lowerEdge.useIsHeld() || isSheetOpen;
};
