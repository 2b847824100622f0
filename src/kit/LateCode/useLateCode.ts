import { useLayoutEffect, useState } from 'react';
import { captureSentryException } from '@/services/analytics/sinks';
import { noteMissingNetwork } from '@/services/missingNetwork';

export type LateCode = { isThere: () => boolean; load: () => Promise<unknown> };

export type Lateness = { hasFailed: boolean; retry: () => void };

const PATIENCE_MS = 15_000;

/**
 * Asks for code that a browser fetches only when it is needed. A phone has it at hand. Draws again
 * once it is there, also when nobody believed in it any more.
 */
export const useLateCode = (code: LateCode, isNeeded = true) => {
  const [tries, setTries] = useState(0);
  const [failedTry, setFailedTry] = useState<number>();
  const [, setHasCome] = useState(false);
  useLayoutEffect(() => {
    if (!isNeeded || code.isThere()) return;
    let isWanted = true;
    const fail = () => {
      if (!isWanted) return;
      void noteMissingNetwork();
      setFailedTry(tries);
    };
    // A network may also go without a word.
    const timer = setTimeout(fail, PATIENCE_MS);
    code
      .load()
      .then(
        () => isWanted && setHasCome(true),
        (error) => {
          captureSentryException(error, 'LateCodeFailed');
          fail();
        },
      )
      .finally(() => clearTimeout(timer));
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [code, isNeeded, tries]);
  return {
    isThere: code.isThere(),
    hasFailed: failedTry === tries,
    retry: () => setTries((count) => count + 1),
  };
};
