/*
 * Runs Plaid's browser link for one request and turns its snake_case answers into the shapes the
 * request's callbacks take. Once the hook reports ready, the window opens and `onOpen` is told; an
 * error from the hook goes to `onFailure`.
 */
import { useEffect } from 'react';
import { usePlaidLink } from 'react-plaid-link';
import { useEffectEvent } from '@/platform/effectEvent';
import { eventMetadata } from './events';
import type { SheetRequest } from './types';

type Institution = { institution_id: string; name: string } | null;

/**
 * Null stays null: an exit passes that on, while a success puts an empty id and name in its place.
 */
const institutionOf = (given: Institution) =>
  given && { id: given.institution_id, name: given.name };

type Props = { request: SheetRequest; onOpen: () => void; onFailure: () => void };

/** Draws nothing: the aggregator's script puts its window into the page. */
export const LinkWindow = ({ request, onOpen, onFailure }: Props) => {
  const { open, ready, error } = usePlaidLink({
    token: request.token,
    onSuccess: (publicToken, { institution, accounts, link_session_id }) =>
      request.onSuccess({
        publicToken: publicToken ?? '',
        metadata: {
          linkSessionId: link_session_id,
          institution: institutionOf(institution) ?? { id: '', name: '' },
          accounts: accounts.map((account) => ({ ...account, mask: account.mask ?? '' })),
        },
      }),
    onExit: (failure, { status, institution, link_session_id }) =>
      request.onExit({
        error: failure && {
          errorCode: failure.error_code,
          errorType: failure.error_type,
          errorMessage: failure.error_message,
        },
        metadata: {
          status: status ?? '',
          institution: institutionOf(institution),
          linkSessionId: link_session_id,
        },
      }),
    onEvent: (eventName, metadata) =>
      request.onEvent({ eventName, metadata: eventMetadata(metadata) }),
  });
  // As an effect event it uses the latest `open` and `onOpen` without being a dependency, so a
  // render with new callbacks does not open the window again.
  const start = useEffectEvent(() => {
    open();
    onOpen();
  });
  useEffect(() => {
    if (ready) start();
  }, [ready]);
  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    if (error) fail();
  }, [error]);
  return null;
};
