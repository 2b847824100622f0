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

/** The link that has not ended yet. */
let current: AbortController | undefined;

/** The aggregator's package comes with the first link. */
export const aggregatorSheet: BankLinkSheet = {
  open: async (request) => {
    const own = new AbortController();
    current = own;
    const once =
      <Result>(answer: (result: Result) => void) =>
      (result: Result) => {
        if (current !== own) return;
        current = undefined;
        answer(result);
      };
    const onExit = once(request.onExit);
    try {
      const { openPlaid } = await import('./plaid');
      const onSuccess = once(request.onSuccess);
      // Some events only come after the link has ended.
      const onEvent: typeof tellBankLinkEvent = (event) => {
        if (!own.signal.aborted) tellBankLinkEvent(event);
      };
      await openPlaid({ token: request.token, onSuccess, onExit, onEvent }, own.signal);
    } catch {
      onExit(NOT_OPENED);
    }
  },
  dismiss: () => {
    current?.abort();
    current = undefined;
  },
};
