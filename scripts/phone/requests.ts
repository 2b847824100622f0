/*
 * Takes network requests in the form each system's native module gets them and passes them to a
 * server in the same process. Both forms lead to one function, which notes the request, waits for
 * the answer and reports it as events under the request's id.
 */
import type { System } from './phone';

/** Answers as the local backend does. */
export type Server = { fetch: (request: Request) => Response | Promise<Response> };
type Tell = (event: string, values: unknown[]) => void;
type Query = {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string };
};

/** Carries the script's requests to the backend, and notes each with the session it was made under. */
export const createRequests = (system: System, server: Server, tell: Tell) => {
  // In the order of sending; session is the authorization header, or null without one.
  const sent: { session: string | null; body?: string }[] = [];
  let last = 0;

  const carry = async (id: number, { method, url, headers, data }: Query) => {
    const request = new Request(url, { method, headers, body: data?.string });
    // Noted before the server answers, so a request that fails or still waits is listed too.
    sent.push({ session: request.headers.get('authorization'), body: data?.string });
    const answer = await server.fetch(request);
    const text = await answer.text();
    const answered = Object.fromEntries(answer.headers.entries());
    // The order matters: status and headers first, then the whole text at once, then the end. The
    // id ties all three to their request.
    tell('didReceiveNetworkResponse', [id, answer.status, answered, url]);
    tell('didReceiveNetworkData', [id, text]);
    tell('didCompleteNetworkResponse', [id, '', false]);
  };

  // On iOS the number is given out here, counting from 1, and the script must learn it through
  // isSent before events arrive under it.
  const onIphone = (query: Query, isSent: (id: number) => void) => {
    last += 1;
    isSent(last);
    void carry(last, query);
  };
  // On Android the script brings its own id, and headers as pairs, which become an object here; of
  // two with the same name the last stays.
  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Query['data'],
  ) => void carry(id, { method, url, headers: Object.fromEntries(headers), data });

  return { sent, sendRequest: system === 'ios' ? onIphone : onAndroid };
};
