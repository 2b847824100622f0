import { useLayoutEffect } from 'react';
import { useEffectEvent } from '@/platform/effectEvent';
import type { RootState } from '@/store/rootState';
import { getState } from '@/store/storeRef';

/**
 * What had failed before a page came to the front is loaded again for it. Whoever has just pressed
 * "Retry" for the page itself would otherwise have to press once more.
 */
export const useNewTry = (
  isInFront: boolean,
  hasFailed: (state: RootState) => boolean,
  load: () => unknown,
) => {
  const tryAgain = useEffectEvent(() => {
    if (isInFront && hasFailed(getState())) load();
  });
  // Before the failure of before is seen.
  useLayoutEffect(() => tryAgain(), [isInFront]);
};
