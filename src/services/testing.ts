import { persistor, store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';

import { KNOWN_USER } from '../../backend/scenarios';
import type { ServerOptions } from '../../backend/server';
import { startBackend } from '../../backend/testing';

import { talkTo } from './api/testing';
import { setAuthToken } from './storage/authToken';

/** For tests: a device that remembers nothing, whose user is signed in to a local backend. */
export const startSession = async (options: ServerOptions = {}) => {
  const { scenario = 'onboarding', ...others } = options;
  await persistor.restored;
  store.dispatch({ type: USER_LOGOUT });
  const { app, signIn, pass } = startBackend({ scenario, ...others });
  const session = await signIn(KNOWN_USER);
  await setAuthToken(session.headers.authorization);

  const failing = new Set<string>();
  const held = { part: undefined as string | undefined, answers: [] as (() => void)[] };
  const sent = talkTo({
    request: async (path, init) => {
      const request = `${init.method} ${path} ${init.body}`;
      if ([...failing].some((part) => request.includes(part))) {
        return Response.json({}, { status: 500 });
      }
      const answer = await app.request(path, init);
      if (held.part && request.includes(held.part)) {
        await new Promise<void>((resolve) => held.answers.push(resolve));
      }
      return answer;
    },
  });
  return {
    ...session,
    sent,
    /** Moves the backend's clock. */
    pass,
    /** Parts of the requests (method, path and body) that fail. */
    failing,
    /** Answers to such requests arrive only after `release`. */
    hold: (part: string) => {
      held.part = part;
    },
    release: () => {
      held.part = undefined;
      for (const arrive of held.answers.splice(0)) arrive();
    },
  };
};
