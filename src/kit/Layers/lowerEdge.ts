import { useIsInFront } from '../navigation/useIsInFront';
import { useIsAttentionHeld } from './attention';
import { createHold } from './holds';

const lowerEdge = createHold();
const corner = createHold();

/** For buttons and text fields at the lower edge of a screen: no notice comes to lie over them. */
export const useHeldLowerEdge = (isHeld = true) => lowerEdge.useHold(useIsInFront() && isHeld);

/** For a button that floats over the end of a list: notices stand above it. */
export const useFloatingButton = (isShown = true) => corner.useHold(useIsInFront() && isShown);

export const useHasFloatingButton = corner.useIsHeld;

/** Sheets stand at the lower edge, and have their buttons there. */
export const useIsLowerEdgeHeld = () => {
  const isSheetOpen = useIsAttentionHeld();
  return lowerEdge.useIsHeld() || isSheetOpen;
};
