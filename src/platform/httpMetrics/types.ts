/**
 * The methods that can be measured, and what a metric takes in until it stops.
 */
export type HttpMethod = 'GET' | 'POST' | 'PATCH' | 'DELETE';

export type HttpMetric = {
  setHttpResponseCode(code: number): void;
  setResponsePayloadSize(bytes: number): void;
  putAttribute(name: string, value: string): void;
  stop(): void;
};
