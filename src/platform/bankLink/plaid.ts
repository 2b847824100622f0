/*
 * Opens the aggregator's sheet on a phone for one request and turns what it reports into the app's
 * own shapes. The session is created first and opened second; if either step fails, the returned
 * promise rejects and the caller has to end the link.
 */
import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import { eventMetadata } from './events';
import type { SheetRequest } from './types';

export const openPlaid = async (request: SheetRequest, dismissal: AbortSignal) => {
  const { token, onSuccess, onExit, onEvent } = request;
  const session = await createPlaidLinkSession({
    token,
    onSuccess: ({ publicToken, metadata }) => {
      const { institution, accounts, linkSessionId } = metadata;
      onSuccess({
        publicToken,
        metadata: {
          linkSessionId,
          institution: institution || { id: '', name: '' },
          accounts: accounts.map((account) => ({
            ...account,
            name: account.name ?? '',
            mask: account.mask ?? '',
            subtype: String(account.subtype),
          })),
        },
      });
    },
    // What is missing comes as an empty text or an empty record.
    onExit: ({ error, metadata: { status, institution, linkSessionId } }) =>
      onExit({
        error: error?.errorCode
          ? {
              errorCode: error.errorCode,
              errorType: error.errorType,
              errorMessage: error.errorMessage,
            }
          : null,
        metadata: {
          status: status ?? '',
          institution: institution || null,
          linkSessionId: linkSessionId ?? '',
        },
      }),
    onEvent: ({ eventName, metadata }) => onEvent({ eventName, metadata: eventMetadata(metadata) }),
  });
  // The app may have left while the session was being created. The signal holds back just this
  // opening: the callbacks above still pass everything on after it, so the caller decides what
  // counts.
  if (!dismissal.aborted) await session.open();
};
