import type { AxiosError } from 'axios';
import { endOfDeletion } from '@/services/actions/accountDeletion';
import { endSession } from '@/services/actions/session';
import { httpClient } from '@/services/api/http';
import { getAuthToken } from '@/services/storage/authToken';
import { dispatch } from '@/store/storeRef';
import { isSignedIn } from './sessionToken';

/** A late answer may speak of a session that is over already. */
const isOfThisSession = async ({ config }: AxiosError) => {
  const token = config?.headers.get('authorization');
  return isSignedIn() && Boolean(token) && token === (await getAuthToken()) && isSignedIn();
};

const endRefusedSession = async (error: AxiosError) => {
  if (await isOfThisSession(error)) dispatch(endSession());
};

/** Leads to the login when the backend does not know the session any more. */
export const endRefusedSessions = () => {
  const { response } = httpClient.interceptors;
  const answers = response.use(undefined, async (error: AxiosError) => {
    if (error.response?.status === 401) {
      const deletion = endOfDeletion();
      // Once an account is gone all is refused. That ends the session only if the account stays.
      if (deletion) void deletion.then(() => endRefusedSession(error));
      else await endRefusedSession(error);
    }
    throw error;
  });
  return () => response.eject(answers);
};
