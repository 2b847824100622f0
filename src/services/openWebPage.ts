import { openLink } from '@/platform/links';
import { notifyError } from './notices';

type Failed = (error: unknown) => void;

/**
 * Opens a page beside the app and tells whether that began. Call it from the press itself: a browser
 * blocks pages that open later.
 */
export const openWebPage = (url: string | undefined, onFailed: Failed): boolean => {
  const fail = (error: unknown) => {
    onFailed(error);
    notifyError('This page could not be opened. Please try again.');
  };
  if (!url || !/^https?:\/\//i.test(url)) {
    fail(new Error('No address of a web page'));
    return false;
  }
  openLink(url).catch(fail);
  return true;
};
