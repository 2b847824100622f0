/*
 * Swaps the adapter of the shared HTTP client, so that requests end in a function of the test.
 * `answerRequests` records a request, awaits its answer and resolves or rejects by the status.
 * `talkTo` builds on it and translates between recorded requests and a server object's `Response`.
 * The adapter stays on the client's defaults, so a later call of either replaces the earlier one.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { httpClient } from './http';

export type SentRequest = {
  method: string;
  url: string;
  headers: Record<string, unknown>;
  data: Record<string, unknown>;
};
type Answer = { status?: number; data?: unknown; headers?: Record<string, string> };

const parsed = (data: unknown) => (typeof data === 'string' ? JSON.parse(data) : data);

/** For tests: answers every request of the app in place of the network, and lists what was sent. */
export const answerRequests = (
  answer: (request: SentRequest) => Answer | Promise<Answer>,
): SentRequest[] => {
  const sent: SentRequest[] = [];
  httpClient.defaults.adapter = async (config) => {
    const request = {
      method: (config.method ?? '').toUpperCase(),
      url: httpClient.getUri(config),
      headers: { ...config.headers.toJSON() },
      data: parsed(config.data),
    };
    // Recorded before the answer is awaited, so a request that fails is listed too.
    sent.push(request);
    const { status = 200, data = null, headers = {} } = await answer(request);
    const response: AxiosResponse = { status, data, headers, statusText: '', config, request: {} };
    if (status >= 200 && status < 300) return response;
    // The client does not judge the status after an adapter: without this throw a 404 would reach
    // callers as a success.
    throw new AxiosError(`Status ${status}`, undefined, config, {}, response);
  };
  return sent;
};

type Server = { request(url: string, init: RequestInit): Response | Promise<Response> };

/** For tests: the app's calls go to the handlers of this server, without a network. */
export const talkTo = (server: Server): SentRequest[] =>
  answerRequests(async ({ method, url, headers, data }) => {
    // `new URL` needs an absolute address.
    const { pathname, search } = new URL(url);
    const response = await server.request(pathname + search, {
      method,
      headers: headers as Record<string, string>,
      body: data === undefined ? undefined : JSON.stringify(data),
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return {
      status: response.status,
      data: isJson ? JSON.parse(text) : text,
      headers: Object.fromEntries(response.headers.entries()),
    };
  });
