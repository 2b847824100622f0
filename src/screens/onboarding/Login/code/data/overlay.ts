import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { SetOverlay } from './types';

export const showLoading = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, overlayType: OVERLAY_TYPE.LOADING, isVisible: true }));

/** Nobody leaves any more: the session has begun, and the next screen follows. */
export const holdOverlay = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, isHeld: true }));

export const hideOverlay = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, isVisible: false, isHeld: false }));

export const showError = (
  setOverlay: SetOverlay,
  onButtonPress: () => void = () => hideOverlay(setOverlay),
) =>
  setOverlay({
    overlayType: OVERLAY_TYPE.ERROR,
    isVisible: true,
    buttonTitle: 'Go Back',
    onButtonPress,
  });
