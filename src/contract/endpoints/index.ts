import type { Endpoint } from '../endpoint';

import { transactionEndpoints } from './transactions';

export const endpoints = {
  ...transactionEndpoints,
};

export type EndpointName = keyof typeof endpoints;

type TrafficOf<E extends EndpointName> =
  (typeof endpoints)[E] extends Endpoint<infer T> ? T : never;
type Part<T, Name extends string> = Name extends keyof T ? T[Name] : undefined;

export type Query<E extends EndpointName> = Part<TrafficOf<E>, 'query'>;
export type Body<E extends EndpointName> = Part<TrafficOf<E>, 'body'>;
export type Reply<E extends EndpointName> = Part<TrafficOf<E>, 'reply'>;
