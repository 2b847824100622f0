import { AxiosError } from 'axios';
import type { ApiError } from './http';

/** As when the network goes away: a request went out, and nobody answered. */
export const lostConnection = (message: string) =>
  new AxiosError(message, AxiosError.ERR_NETWORK, undefined, {});

const PATIENCE_MS = 30_000;

type Limit = { signal: AbortSignal; restart: () => void };

/** A request that is never answered would hold back all that wait for it. */
export const withTimeLimit = async <T>(send: (limit: Limit) => Promise<T>): Promise<T> => {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const limit = new Promise<never>((_, reject) => {
    giveUp = () => {
      reject(lostConnection('No answer in time'));
      controller.abort();
    };
  });
  const restart = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, PATIENCE_MS);
  };
  restart();
  try {
    return await Promise.race([send({ signal: controller.signal, restart }), limit]);
  } finally {
    clearTimeout(timer);
  }
};

/** Whether the backend may have done what was asked all the same. */
export const isAnswerLost = (error: unknown): boolean => {
  const { request, response } = error as ApiError;
  // From 502 on a gateway speaks for a backend that it has lost.
  return response ? response.status > 501 : request !== undefined;
};
