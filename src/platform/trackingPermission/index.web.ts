/*
 * Answers both permission questions with 'unavailable' without asking, and runs the work handed
 * over at once, with tracking allowed.
 */
import { record } from '../recorder';

export const requestTrackingPermission = async (): Promise<string> => {
  record('trackingPermission', 'request');
  return 'unavailable';
};

export const readTrackingPermission = async (): Promise<string> => 'unavailable';

/** Browsers ask nobody. */
export const afterTrackingAnswer = (run: (mayTrack: boolean) => void) => run(true);
