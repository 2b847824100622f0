/*
 * Raises a notice with the given message and a red error icon.
 */
import { themeColor } from '@/common/theme';
import { notify } from '@/services/notices';

export const tellFailure = (message: string) =>
  notify({ message, icon: 'ERROR_FILLED', iconColor: themeColor.errorRed });
