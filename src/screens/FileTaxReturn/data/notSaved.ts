import { themeColor } from '@/common/theme';
import { notify } from '@/services/notices';

/** Tells of a save that failed; the step stays as it is, so that it can be tried again. */
export const notifyNotSaved = () =>
  notify({
    message: 'This could not be saved. Please try again.',
    icon: 'ERROR_FILLED',
    iconColor: themeColor.errorRed,
  });
