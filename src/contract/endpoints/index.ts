/*
 * Merges the endpoint groups into one table and derives the types of each request from it.
 * TrafficOf recovers the types given to an endpoint's name, and Part picks the query, body or
 * reply from them.
 */
import type { Endpoint } from '../endpoint';

import { accountEndpoints } from './accounts';
import { filingEndpoints } from './filing';
import { homeEndpoints } from './home';
import { questionEndpoints } from './questions';
import { statementEndpoints } from './statements';
import { taxEndpoints } from './tax';
import { transactionEndpoints } from './transactions';
import { userEndpoints } from './users';

/**
 * Keys must differ across the groups: in a spread, a later group silently replaces an equal key.
 */
export const endpoints = {
  ...userEndpoints,
  ...accountEndpoints,
  ...statementEndpoints,
  ...transactionEndpoints,
  ...taxEndpoints,
  ...filingEndpoints,
  ...questionEndpoints,
  ...homeEndpoints,
};

export type EndpointName = keyof typeof endpoints;

type TrafficOf<E extends EndpointName> =
  (typeof endpoints)[E] extends Endpoint<infer T> ? T : never;
/**
 * A part that was not declared becomes undefined, as in Body<'GET /mortgages/'>.
 */
type Part<T, Name extends string> = Name extends keyof T ? T[Name] : undefined;

export type Query<E extends EndpointName> = Part<TrafficOf<E>, 'query'>;
export type Body<E extends EndpointName> = Part<TrafficOf<E>, 'body'>;
export type Reply<E extends EndpointName> = Part<TrafficOf<E>, 'reply'>;
