import { useIsInFront } from '../navigation/useIsInFront';
import { useIsAttentionHeld } from './attention';
import { createHold } from './holds';

const lowerEdge = createHold();

/** For buttons and text fields at the lower edge of a screen: no notice comes to lie over them. */
export const useHeldLowerEdge = (isHeld = true) => lowerEdge.useHold(useIsInFront() && isHeld);

/** Sheets stand at the lower edge, and have their buttons there. */
export const useIsLowerEdgeHeld = () => {
  const isSheetOpen = useIsAttentionHeld();
  return lowerEdge.useIsHeld() || isSheetOpen;
};
