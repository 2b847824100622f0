/*
 * Gathers what is reported about one call and passes it to `record` as a single entry on `stop`.
 */
import { record } from '../recorder';
import type { HttpMethod, HttpMetric } from './types';

export const startLocalMetric = (url: string, method: HttpMethod): HttpMetric => {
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
    // The duration runs from the creation of the metric. A code or size that was not set is
    // missing from the entry.
    stop: () =>
      record('httpMetrics', method, { url, duration: Date.now() - startedAt, ...measured }),
  };
};
