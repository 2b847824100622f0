import { persistor, store } from '@/store';
import { USER_LOGOUT } from '@/store/actionTypes';

import { KNOWN_USER } from '../../backend/scenarios';
import type { ServerOptions } from '../../backend/server';
import { startBackend } from '../../backend/testing';

import { lostConnection } from './api/lostConnection';
import { talkTo } from './api/testing';
import { setAuthToken } from './storage/authToken';

const PAGE = '<!doctype html><title>Sign in to this network</title>';

/** Turns of the event loop, also while a test stops the clock. */
const { setImmediate: nextTurn, setTimeout: wait } = globalThis;
const QUIET_TURNS = 20;

/** For tests: a device that remembers nothing, whose user is signed in to a local backend. */
export const startSession = async (options: ServerOptions = {}) => {
  const { scenario = 'onboarding', ...others } = options;
  await persistor.restored;
  store.dispatch({ type: USER_LOGOUT });
  const { app, signIn, pass } = startBackend({ scenario, ...others });
  const session = await signIn(KNOWN_USER);
  await setAuthToken(session.headers.authorization);

  const failing = new Set<string>();
  const answeredByPage = new Set<string>();
  const unanswered = new Set<string>();
  const ignoredHeaders = new Set<string>();
  const held = new Set<string>();
  const late = new Set<() => void>();
  let underway = 0;

  const answer = async (path: string, init: RequestInit) => {
    const request = `${init.method} ${path} ${init.body}`;
    const isIn = (parts: Set<string>) => [...parts].some((part) => request.includes(part));
    if (isIn(failing)) return Response.json({}, { status: 500 });
    if (isIn(answeredByPage))
      return new Response(PAGE, { headers: { 'content-type': 'text/html' } });
    const sentHeaders = new Headers(init.headers);
    for (const name of ignoredHeaders) sentHeaders.delete(name);
    const response = await app.request(path, { ...init, headers: sentHeaders });
    if (isIn(unanswered)) throw lostConnection('The connection broke off');
    if (!isIn(held)) return response;
    // Read at once: Node cancels the body of an answer that is left lying.
    const { status, headers } = response;
    const body = await response.text();
    underway -= 1;
    await new Promise<void>((resolve) => late.add(resolve));
    underway += 1;
    return new Response(body || null, { status, headers });
  };

  const sent = talkTo({
    request: async (path, init) => {
      underway += 1;
      return answer(path, init).finally(() => {
        underway -= 1;
      });
    },
  });

  return {
    ...session,
    sent,
    /** A web page that the backend serves; its only form is sent by POST. */
    visit: async (address: string, method = 'GET') =>
      (await app.request(address, { method })).text(),
    /** Moves the backend's clock. */
    pass,
    /** Parts of the requests (method, path and body) that fail. */
    failing,
    /** Parts of the requests that get a page of HTML, as on a network with a sign-in of its own. */
    answeredByPage,
    /** The backend does what these ask for, but the connection breaks before its answer. */
    unanswered,
    /** Names of headers of which the backend does not know. */
    ignoredHeaders,
    /** Such requests reach the backend, but their answers arrive only after `release`, if ever. */
    hold: (part: string) => {
      held.add(part);
    },
    release: () => {
      held.clear();
      for (const arrive of late) arrive();
      late.clear();
    },
    /** Waits until every request has its answer, except for those that are held. */
    settled: async () => {
      for (let quiet = 0; quiet < QUIET_TURNS; quiet = underway > 0 ? 0 : quiet + 1) {
        await new Promise(nextTurn);
      }
      // Notices come by a timer without delay, which quick turns can overtake.
      await new Promise((resolve) => wait(resolve, 2));
    },
  };
};

export type TestSession = Awaited<ReturnType<typeof startSession>>;
