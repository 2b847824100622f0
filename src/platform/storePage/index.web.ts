import { iosAppId, STORE_URL } from '@/constants/environment';
import { device } from '../device';
import { openLink } from '../links';
import { IOS_STORE } from './iosStore';

/** A browser opens no app store, but its web page. */
export const openStorePage = ({ toReview = false } = {}): Promise<void> =>
  openLink(
    device.isIOS
      ? `https://${IOS_STORE}/id${iosAppId}?mt=8${toReview ? '&action=write-review' : ''}`
      : STORE_URL.android,
  );
