import { themeColor } from '@/constants/themeColors';
import { openLink } from '@/platform/links';
import { notify } from './notices';

type Failed = (error: unknown) => void;

/**
 * Opens a page beside the app and tells whether that began. Call it from the press itself: a browser
 * blocks pages that open later.
 */
export const openWebPage = (url: string | undefined, onFailed: Failed): boolean => {
  const fail = (error: unknown) => {
    onFailed(error);
    notify({
      message: 'This page could not be opened. Please try again.',
      icon: 'ERROR_FILLED',
      iconColor: themeColor.errorRed,
    });
  };
  if (!url || !/^https?:\/\//i.test(url)) {
    fail(new Error('No address of a web page'));
    return false;
  }
  openLink(url).catch(fail);
  return true;
};
