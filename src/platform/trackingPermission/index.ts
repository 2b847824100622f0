import { Platform } from 'react-native';
import { hasNativePart } from '../nativePart';
import { record } from '../recorder';

/** The services that can tell which ad brought somebody here; without them there is nothing to ask. */
const FOLLOWING_ADS = ['NativeRNFBTurboAnalytics', 'RNAppsFlyer', 'FBSettings'];

const isAsked = () => Platform.OS === 'ios' && FOLLOWING_ADS.some(hasNativePart);

const system = () =>
  require('expo-tracking-transparency') as typeof import('expo-tracking-transparency');

type Waiting = (mayTrack: boolean) => void;

let answer: string | undefined;
const waiting: Waiting[] = [];

const noteAnswer = ({ status }: { status: string }) => {
  if (status !== 'undetermined') {
    answer = status;
    for (const run of waiting.splice(0)) run(status === 'granted');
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
 * answer. Whoever refuses may still be counted, but not be recognised by those who sell ads.
 */
export const afterTrackingAnswer = (run: Waiting) => {
  if (answer !== undefined || !isAsked()) {
    run(answer === undefined || answer === 'granted');
    return;
  }
  waiting.push(run);
  if (waiting.length === 1) readTrackingPermission().catch(() => undefined);
};
