import { createContext, useContext } from 'react';
import { useIsAttentionHeld } from './attention';
import { createHold } from './holds';

/** Whether the screen around is the one in front. */
export const InFrontContext = createContext(true);

const lowerEdge = createHold();

/** For buttons and text fields at the lower edge of a screen: no notice comes to lie over them. */
export const useHeldLowerEdge = (isHeld = true) =>
  lowerEdge.useHold(useContext(InFrontContext) && isHeld);

/** Sheets stand at the lower edge, and have their buttons there. */
export const useIsLowerEdgeHeld = () => {
  const isSheetOpen = useIsAttentionHeld();
  return lowerEdge.useIsHeld() || isSheetOpen;
};
