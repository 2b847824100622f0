import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import { withinTime } from '@/constants/helpers/withinTime';
import { eventMetadata } from './events';
import type { SheetRequest } from './types';

const LONGEST_LOAD_MS = 30_000;

export const openPlaid = async (request: SheetRequest, dismissal: AbortSignal) => {
  const { token, onSuccess, onExit, onEvent } = request;
  const loading = createPlaidLinkSession({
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
  const session = await withinTime(loading, LONGEST_LOAD_MS);
  if (!dismissal.aborted) await session.open();
};
