import { record } from '../recorder';

/** Figures of one request, for the service that watches response times. */
export interface HttpMetric {
  start(): void;
  setHttpResponseCode(code: number): void;
  setResponsePayloadSize(bytes: number): void;
  putAttribute(name: string, value: string): void;
  stop(): void;
}

/** Figures of one named stretch of time. */
export interface Trace {
  putMetric(name: string, value: number): void;
  putAttribute(name: string, value: string): void;
  stop(): void;
}

const SERVICE = 'firebasePerformance';

export const newHttpMetric = (url: string, method: string): HttpMetric => {
  const attributes: Record<string, string> = {};
  let startedAt = 0;
  let responseCode: number | undefined;
  let payloadSize: number | undefined;
  return {
    start: () => {
      startedAt = Date.now();
    },
    setHttpResponseCode: (code) => {
      responseCode = code;
    },
    setResponsePayloadSize: (bytes) => {
      payloadSize = bytes;
    },
    putAttribute: (name, value) => {
      attributes[name] = value;
    },
    stop: () =>
      record(SERVICE, 'httpMetric', {
        url,
        method,
        responseCode,
        payloadSize,
        attributes,
        duration: Date.now() - startedAt,
      }),
  };
};

export const startTrace = async (name: string): Promise<Trace> => {
  const startedAt = Date.now();
  const metrics: Record<string, number> = {};
  const attributes: Record<string, string> = {};
  record(SERVICE, 'startTrace', name);
  return {
    putMetric: (metric, value) => {
      metrics[metric] = value;
    },
    putAttribute: (attribute, value) => {
      attributes[attribute] = value;
    },
    stop: () =>
      record(SERVICE, 'trace', { name, metrics, attributes, duration: Date.now() - startedAt }),
  };
};
