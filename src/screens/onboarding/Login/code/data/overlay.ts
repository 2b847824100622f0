/*
 * Builds the changes that take a sign-in's overlay through loading, held, hidden and error. The
 * first three merge into the current state, while showError hands over a complete new one.
 */
import { Platform } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { SetOverlay } from './types';

export const showLoading = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, overlayType: OVERLAY_TYPE.LOADING, isVisible: true }));

/** Nobody leaves any more: the session has begun, and the next screen follows. */
export const holdOverlay = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, isHeld: true }));

/**
 * Ends a hold as well, since showLoading does not touch isHeld and the next attempt would start
 * with no way back.
 */
export const hideOverlay = (setOverlay: SetOverlay) =>
  setOverlay((overlay) => ({ ...overlay, isVisible: false, isHeld: false }));

/** The sign-in itself went well. */
export class SessionNotStored extends Error {}

const STORAGE_IS_BLOCKED = {
  title: 'Your browser blocks storage',
  subTitle:
    'Velmor needs it to keep you signed in. Please allow cookies and site data for this page, then try again.',
};

/**
 * The title and subtitle about storage come only on the web and for SessionNotStored; otherwise
 * the spread adds nothing.
 */
export const showError = (
  setOverlay: SetOverlay,
  onButtonPress: () => void = () => hideOverlay(setOverlay),
  error?: unknown,
) =>
  setOverlay({
    ...(Platform.OS === 'web' && error instanceof SessionNotStored && STORAGE_IS_BLOCKED),
    overlayType: OVERLAY_TYPE.ERROR,
    isVisible: true,
    buttonTitle: 'Go Back',
    onButtonPress,
  });
