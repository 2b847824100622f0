import { type LookupTable, lookupTable } from './lookupTable';
import { type ThemeColorName, themeColor } from './themeColors';

export const noNetworkSnackbarConfig = () => ({
  toastInfo: { messageTitle: 'No Network', message: 'Please check your internet connection' },
  position: 'top' as const,
  top: 100,
  bottom: 10,
  messageColor: '#000',
  backgroundColor: themeColor.velmorOrange,
  /** 0: stays until it is closed. */
  snackbarTime: 0,
});

/** What notices speak of that tell of a decision, of its way back or of its end. */
export const ABOUT_DECISION = 'decision';

export type ToastIconType = 'TICK_FILLED' | 'CROSS_FILLED' | 'CPA_FILLED' | 'LATER_FILLED';

export type ToastInfoEntry = {
  message: string;
  iconType?: ToastIconType;
  iconColor?: ThemeColorName;
};

/**
 * Confirmation shown after a review action. All but the last key are review actions in lower case.
 */
export const TOAST_INFO: LookupTable<ToastInfoEntry, 'undo' | 'categoryUpdate'> = lookupTable({
  accept: { message: 'Marked as deductions', iconType: 'TICK_FILLED', iconColor: 'velmorGreen' },
  reject: { message: 'Marked as non-deduction', iconType: 'CROSS_FILLED', iconColor: 'errorRed' },
  cpa: { message: 'Moved to CPA', iconType: 'CPA_FILLED', iconColor: 'velmorYellow' },
  later: { message: 'Moved to Later', iconType: 'LATER_FILLED', iconColor: 'white' },
  undo: { message: 'Last action reverted' },
  editcategory: {
    message: 'IRS categories updated',
    iconType: 'TICK_FILLED',
    iconColor: 'velmorGreen',
  },
  acceptincome: { message: 'Marked as income', iconType: 'TICK_FILLED', iconColor: 'velmorGreen' },
  rejectincome: {
    message: 'Marked as non-income',
    iconType: 'CROSS_FILLED',
    iconColor: 'errorRed',
  },
  skiplaterincome: { message: 'Moved to Later', iconType: 'LATER_FILLED', iconColor: 'white' },
  categoryUpdate: { message: 'Updated category' },
});
