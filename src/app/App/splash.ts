import { Platform } from 'react-native';
import { hideSplash } from '@/platform/splash';
import { logDebugEvent } from '@/services/analytics/events';
import type { AppFields } from './fields';

/** Android phones draw the first screen noticeably later than it is mounted. */
const ANDROID_DELAY = 2000;

/** For every drawing that puts something on the screen; the first of them counts. */
export const hideSplashScreen = (app: AppFields) => {
  if (app.firstPaint.hasFired()) return;
  if (Platform.OS === 'android') setTimeout(hideSplash, ANDROID_DELAY);
  else hideSplash();
  app.firstPaint.fire();
  app.trace?.stop();
  logDebugEvent({ short_desc: 'SplashScreenHidden' });
};
