import { useState } from 'react';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';

/** What covers the screen while it waits, or after it failed. */
export const useStatusOverlay = () => {
  const [overlayType, showOverlay] = useState<OverlayType>(OVERLAY_TYPE.NONE);
  return {
    overlay: { overlayType, isVisible: overlayType !== OVERLAY_TYPE.NONE },
    showOverlay,
    hideOverlay: () => showOverlay(OVERLAY_TYPE.NONE),
  };
};

export type StatusOverlay = ReturnType<typeof useStatusOverlay>;
