/*
 * Runs the server within the test's process and hands it requests directly, without a network
 * port. `signIn` goes through `call` and returns a session that repeats the received authorization
 * header in its own requests. Time is a variable that `pass` alone moves, so a test decides when
 * delayed work becomes due.
 */
import { TODAY } from '../scripts/jest/today';
import { createServer, type ServerOptions } from './server';

/** A backend in the same process whose clock stands until it is moved. */
export const startBackend = (options: ServerOptions = {}) => {
  let time = TODAY;
  const lines: string[] = [];
  const app = createServer({
    now: () => time,
    speed: 1000,
    // The log is collected in `lines`. As `options` are spread after these defaults, a test can
    // replace any of them, such as the speed.
    log: (line) => lines.push(line),
    ...options,
  });

  const call = async <T>(
    method: string,
    path: string,
    body?: unknown,
    headers: Record<string, string> = {},
  ) => {
    const response = await app.request(`http://localhost/api${path}`, {
      method,
      headers: { 'content-type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    return {
      status: response.status,
      headers: response.headers,
      data: (text ? JSON.parse(text) : null) as T,
    };
  };

  const signIn = async (to: string) => {
    const answer = await call<{ id: number }>('POST', '/users/verify_otp/', {
      to,
      otp: '123456',
      new_user: true,
    });
    const headers = { authorization: answer.headers.get('authorization') ?? '' };
    return {
      id: answer.data.id,
      headers,
      // `get` gives the data alone, while `send` gives the whole answer, for tests that look at
      // the status.
      get: async <T>(path: string) => (await call<T>('GET', path, undefined, headers)).data,
      send: <T>(method: string, path: string, body?: unknown, extra = {}) =>
        call<T>(method, path, body, { ...headers, ...extra }),
    };
  };

  return {
    app,
    lines,
    call,
    signIn,
    /** Moves the clock, and lets everything happen that becomes due. */
    pass: (milliseconds: number) => {
      // The clock has to move first, as `catchUp` compares due times with it.
      time += milliseconds;
      app.catchUp();
    },
  };
};

export type Session = Awaited<ReturnType<ReturnType<typeof startBackend>['signIn']>>;
