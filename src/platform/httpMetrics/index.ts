import { record } from '../recorder';

export type HttpMethod = 'GET' | 'POST' | 'PATCH' | 'DELETE';

export type HttpMetric = {
  setHttpResponseCode(code: number): void;
  setResponsePayloadSize(bytes: number): void;
  putAttribute(name: string, value: string): void;
  stop(): void;
};

/** Starts measuring one call; what was measured is handed over when the metric stops. */
export const startHttpMetric = (url: string, method: HttpMethod): HttpMetric => {
  const startedAt = Date.now();
  const measured: {
    responseCode?: number;
    payloadSize?: number;
    attributes: Record<string, string>;
  } = { attributes: {} };
  return {
    setHttpResponseCode: (code) => {
      measured.responseCode = code;
    },
    setResponsePayloadSize: (bytes) => {
      measured.payloadSize = bytes;
    },
    putAttribute: (name, value) => {
      measured.attributes[name] = value;
    },
    stop: () =>
      record('httpMetrics', method, { url, duration: Date.now() - startedAt, ...measured }),
  };
};
