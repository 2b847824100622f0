import { withinTime } from '@/constants/helpers/withinTime';
import { tellBankLinkEvent } from './events';
import type { BankLinkExit, BankLinkSheet, SheetRequest } from './types';

/** Most likely the token is too old; this error brings a new one. */
const NOT_OPENED: BankLinkExit = {
  error: {
    errorType: 'INVALID_INPUT',
    errorCode: 'INVALID_LINK_TOKEN',
    errorMessage: 'The link did not open',
  },
  metadata: { status: '', institution: null, linkSessionId: '' },
};

const LONGEST_LOAD_MS = 30_000;

let dismissal = new AbortController();

/** The aggregator's package comes with the first link. */
export const aggregatorSheet: BankLinkSheet = {
  open: async (request) => {
    dismissal.abort();
    const own = new AbortController();
    dismissal = own;
    const { signal } = own;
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
      const sheet: SheetRequest = {
        token: request.token,
        // A phone's sheet stays until the person is done, and the bank linked there must not be lost.
        onSuccess: once(request.onSuccess),
        onExit,
        onEvent: unlessDismissed(tellBankLinkEvent),
      };
      await withinTime(openPlaid(sheet, signal), LONGEST_LOAD_MS);
    } catch {
      onExit(NOT_OPENED);
      own.abort();
    }
  },
  dismiss: () => dismissal.abort(),
};
