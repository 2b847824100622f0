import { iosAppId } from '@/constants/environment';
import { device } from '../device';
import { openLink } from '../links';
import { IOS_STORE } from './iosStore';

/** The app's page in the store of the platform; only the App Store can open the form for a review. */
export const openStorePage = ({ toReview = false } = {}): Promise<void> =>
  openLink(
    device.isIOS
      ? `itms-apps://${IOS_STORE}/${iosAppId}?mt=8${toReview ? '&action=write-review' : ''}`
      : `market://details?id=${device.bundleId}`,
  );
