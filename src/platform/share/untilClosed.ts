import { subscribeToReturns } from '../appState/returns';

/** Where the sheet itself still reports, it does so within this time after the return. */
const REPORTING_TIME = 1000;
const PATIENCE = 15_000;

/**
 * Waits for a share sheet, but not for ever: an iPhone never tells of a share whose next dialog, such
 * as that of a message, was cancelled. Nothing under an open sheet can be pressed anyway.
 */
export const untilClosed = (sheet: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    let timer = setTimeout(end, PATIENCE);
    const unsubscribe = subscribeToReturns(() => {
      clearTimeout(timer);
      timer = setTimeout(end, REPORTING_TIME);
    });
    sheet.then(end, end);
  });
