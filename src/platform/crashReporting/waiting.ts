/*
 * Stands in front of a service that is still starting. Each call becomes a function that waits for
 * the real reporter, and handOver runs them in order of arrival.
 */
import type { Reporter } from './types';

const LIMIT = 1000;

/** Keeps what is reported until the service can take it. */
export const createWaitingReporter = () => {
  const calls: ((reporter: Reporter) => void)[] = [];
  const keep = (call: (reporter: Reporter) => void) => {
    calls.push(call);
    // Beyond 1000 calls the oldest is dropped, which bounds the memory used.
    if (calls.length > LIMIT) calls.shift();
  };
  const reporter: Reporter = {
    addBreadcrumb: (breadcrumb, hint) => {
      // Dated now, or a replayed crumb would bear the time of the handover; a timestamp it brings
      // itself wins.
      const dated = { timestamp: Date.now() / 1000, ...breadcrumb };
      keep((to) => to.addBreadcrumb(dated, hint));
    },
    captureException: (...given) => keep((to) => to.captureException(...given)),
    captureMessage: (...given) => keep((to) => to.captureMessage(...given)),
    setUser: (...given) => keep((to) => to.setUser(...given)),
    setExtra: (...given) => keep((to) => to.setExtra(...given)),
    setTag: (...given) => keep((to) => to.setTag(...given)),
    finishTransaction: (...given) => keep((to) => to.finishTransaction(...given)),
  };
  const handOver = (to: Reporter) => {
    // The list is emptied before the replay, so a second handover repeats nothing.
    for (const call of calls.splice(0)) call(to);
  };
  return { reporter, handOver };
};
