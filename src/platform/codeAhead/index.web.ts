import { idle } from '../idle/index.web';

type Load = () => Promise<unknown>;

/** The first screens need the network and the processor for themselves. */
const QUIET_START = 4000;

/** Fetches code piece by piece whenever nothing else is to do, so that it is there offline too. */
export const loadAhead = (loads: readonly Load[]): (() => void) => {
  let isStopped = false;
  const timer = setTimeout(async () => {
    for (const load of loads) {
      await idle();
      if (isStopped) return;
      // What fails now is fetched at the first visit.
      await load().catch(() => undefined);
    }
  }, QUIET_START);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
};
