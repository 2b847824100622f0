import type { EndpointName } from '@/contract/endpoints';
import type { HttpMethod } from '@/platform/httpMetrics';

export type Id = number | string;

type PathOf<Method extends HttpMethod> = EndpointName extends infer Name
  ? Name extends `${Method} ${infer Path}`
    ? Path
    : never
  : never;

/** The path as the contract names it. One with ":id" comes together with the id. */
export type Target<Method extends HttpMethod> = Extract<
  PathOf<Method> extends infer Path
    ? Path extends `${string}/:id/${string}`
      ? readonly [path: Path, id: Id]
      : Path
    : never,
  AnyTarget
>;
type AnyTarget = string | readonly [path: string, id: Id];

export type NameOf<Method extends HttpMethod, To> = Extract<
  EndpointName,
  `${Method} ${To extends readonly [infer Path extends string, Id] ? Path : To & string}`
>;

/** What is sent may be left out only where the contract says so. */
export type Arguments<Sent, More extends unknown[]> = undefined extends Sent
  ? [content?: Sent, ...more: More]
  : [content: Sent, ...more: More];
