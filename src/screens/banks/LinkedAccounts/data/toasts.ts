/*
 * Holds the text, icon and colour of each toast about linked accounts. Each one also spreads one
 * of two distances from the bottom, onDetails or onList.
 */
import type { ToastOptions } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { getToastBarOffsetForVelmorScreen } from '@/platform/device/layout';

const { errorRed, offWhite, silver, white } = themeColor;
/**
 * Shared by the failures of use type, deleting and unlinking, so an edit here changes all three.
 */
const UNSAVED = 'Changes unsaved please try later';
/** The details have no button under the toast, the list has. */
const onDetails = { bottomOffset: -85 };
/**
 * Worked out once, when the module is loaded.
 */
const onList = { bottomOffset: getToastBarOffsetForVelmorScreen(12) };

/**
 * A function because the use goes into the text: "Business" gives "Account use updated to
 * Business".
 */
export const getUseTypeSavedToast = (useType: string): ToastOptions => ({
  message: `Account use updated to ${useType}`,
  icon: 'INFORMATION',
  iconColor: silver,
  ...onDetails,
});

/**
 * The entries are checked against ToastOptions while their keys stay exact, so a mistyped toast
 * name does not compile.
 */
export const TOASTS = {
  useTypeFailed: { message: UNSAVED, icon: 'ERROR', iconColor: errorRed, ...onDetails },
  reset: {
    message: 'Account expenses are being reset',
    icon: 'RESET',
    iconColor: offWhite,
    ...onDetails,
  },
  resetFailed: {
    message: 'Unable to reset account expenses. Please try again later.',
    icon: 'RESET_ERROR',
    iconColor: offWhite,
    ...onDetails,
  },
  deleted: {
    message: 'Account successfully deleted',
    icon: 'DELETE',
    iconColor: offWhite,
    ...onList,
  },
  deleteFailed: { message: UNSAVED, icon: 'DELETE_ERROR', iconColor: offWhite, ...onList },
  unlinked: {
    message: 'Account successfully unlinked',
    icon: 'CHAIN_UNLINK',
    iconColor: white,
    ...onList,
  },
  unlinkFailed: { message: UNSAVED, icon: 'CHAIN_UNLINK_ERROR', iconColor: offWhite, ...onList },
  relinkFailed: {
    message: 'Unable to relink this account. Please try again later.',
    icon: 'CHAIN_UNLINK_ERROR',
    iconColor: offWhite,
    ...onList,
  },
} as const satisfies Record<string, ToastOptions>;
