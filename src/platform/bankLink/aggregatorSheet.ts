import { tellBankLinkEvent } from './events';
import type { BankLinkExit, BankLinkSheet } from './types';

/** Most likely the token is too old; this error brings a new one. */
const NOT_OPENED: BankLinkExit = {
  error: {
    errorType: 'INVALID_INPUT',
    errorCode: 'INVALID_LINK_TOKEN',
    errorMessage: 'The link did not open',
  },
  metadata: { status: '', institution: null, linkSessionId: '' },
};

let dismissal = new AbortController();

/** The aggregator's package comes with the first link. */
export const aggregatorSheet: BankLinkSheet = {
  open: async (request) => {
    dismissal.abort();
    dismissal = new AbortController();
    const { signal } = dismissal;
    const unlessDismissed =
      <Given>(tell: (given: Given) => void) =>
      (given: Given) => {
        if (!signal.aborted) tell(given);
      };
    let hasEnded = false;
    const once =
      <Result>(answer: (result: Result) => void) =>
      (result: Result) => {
        if (hasEnded) return;
        hasEnded = true;
        answer(result);
      };
    const onExit = once(unlessDismissed(request.onExit));
    try {
      const { openPlaid } = await import('./plaid');
      if (signal.aborted) return;
      await openPlaid(
        {
          token: request.token,
          // A phone's sheet stays until the person is done, and the bank linked there must not be lost.
          onSuccess: once(request.onSuccess),
          onExit,
          onEvent: unlessDismissed(tellBankLinkEvent),
        },
        signal,
      );
    } catch {
      onExit(NOT_OPENED);
    }
  },
  dismiss: () => dismissal.abort(),
};
