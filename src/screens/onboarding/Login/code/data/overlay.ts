import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { SetOverlay } from './types';

export const showLoading = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, overlayType: OVERLAY_TYPE.LOADING, isVisible: true }));

export const hideOverlay = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, isVisible: false }));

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
