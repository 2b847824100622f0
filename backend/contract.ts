import type { Context, HonoRequest } from 'hono';
import type { Nothing } from '../src/contract/endpoint';
import type { Body, EndpointName, Query, Reply } from '../src/contract/endpoints';
import type { User } from './domain/types';

type Env = { Variables: { user: User } };

type Keys<T> = T extends unknown ? Extract<keyof T, string> : never;

/** Where the app reads nothing, anything may stand. */
type Answer<Expected> = [Expected] extends [Nothing] ? object : Exclude<Expected, Nothing>;

/**
 * The call of one endpoint: it can be answered only as the contract says, and only those query
 * fields can be read that the app sends. A refusal is a `detail` with a status from 400.
 */
export type Call<Name extends EndpointName> = Omit<Context<Env>, 'json' | 'req'> & {
  json(answer: Answer<Reply<Name>>, status?: 200 | 201 | 202 | 206): Response;
  json(refusal: { detail: string }, status: 400 | 401 | 403 | 404 | 409 | 422 | 500): Response;
  req: Omit<HonoRequest, 'query' | 'queries'> & {
    query(field: Keys<Query<Name>>): string | undefined;
    queries(field: Keys<Query<Name>>): string[] | undefined;
  };
  /** Only for the compiler, never set. */
  endpoint?: Name;
};

/** What the app sends, each field still to be checked: anybody can call the backend. */
export type Sent<Name extends EndpointName> = Partial<Record<Keys<Body<Name>>, unknown>>;

/** A path may also say what its id looks like: "/users/:id{[0-9]+}/". */
type Plain<Path extends string> = Path extends `${infer Start}{${string}}${infer End}`
  ? `${Start}${End}`
  : Path;
type NameOf<Method extends string, Path extends string> = Extract<
  EndpointName,
  `${Method} ${Plain<Path>}`
>;

type Register<Method extends string> = <const Path extends string>(
  path: NameOf<Method, Path> extends never ? never : Path,
  answer: (c: Call<NameOf<Method, Path>>) => Response | Promise<Response>,
) => unknown;

/** The routes of the contract. An endpoint that it does not know is a compile error. */
export type ContractRouter = {
  get: Register<'GET'>;
  post: Register<'POST'>;
  patch: Register<'PATCH'>;
  delete: Register<'DELETE'>;
};

/** The JSON object of the request; anything else counts as an empty one. */
export const readBody = async <Name extends EndpointName>(
  c: Pick<Call<Name>, 'req' | 'endpoint'>,
): Promise<Sent<Name>> => {
  const body: unknown = await c.req.json().catch(() => null);
  return typeof body === 'object' && body !== null && !Array.isArray(body) ? body : {};
};
