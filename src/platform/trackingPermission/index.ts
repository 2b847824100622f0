import { Platform } from 'react-native';
import { hasNativePart } from '../nativePart';
import { record } from '../recorder';

/** The services that can tell which ad brought somebody here; without them there is nothing to ask. */
const FOLLOWING_ADS = ['NativeRNFBTurboAnalytics', 'RNAppsFlyer', 'FBSettings'];

const isAsked = () => Platform.OS === 'ios' && FOLLOWING_ADS.some(hasNativePart);

const system = () =>
  require('expo-tracking-transparency') as typeof import('expo-tracking-transparency');

let isAnswered = false;
const waiting: (() => void)[] = [];

const noteAnswer = ({ status }: { status: string }) => {
  if (status !== 'undetermined') {
    isAnswered = true;
    for (const run of waiting.splice(0)) run();
  }
  return status;
};

/** Shows the system's question, once for each installed app. */
export const requestTrackingPermission = async (): Promise<string> => {
  record('trackingPermission', 'request');
  return isAsked() ? noteAnswer(await system().requestTrackingPermissionsAsync()) : 'unavailable';
};

export const readTrackingPermission = async (): Promise<string> =>
  isAsked() ? noteAnswer(await system().getTrackingPermissionsAsync()) : 'unavailable';

/**
 * Runs what sends something to an outside service: at once where nobody is asked, else after the
 * answer, whichever it is. The system itself keeps the ad identifier from apps that may not track.
 */
export const afterTrackingAnswer = (run: () => void) => {
  if (isAnswered || !isAsked()) {
    run();
    return;
  }
  waiting.push(run);
  if (waiting.length === 1) readTrackingPermission().catch(() => undefined);
};
