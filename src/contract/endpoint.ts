/** An answer that says nothing beyond its status. */
export type Nothing = undefined;

type Traffic = {
  query?: object;
  body?: unknown;
  /** `unknown` until somebody reads it. */
  reply: unknown;
};

type ContentOf<Reply> = [Reply] extends [string]
  ? 'text'
  : [Reply] extends [readonly unknown[]]
    ? 'list'
    : [Reply] extends [{ id: number }]
      ? 'record with id'
      : [Reply] extends [number | { id: number }]
        ? 'id'
        : 'record';

type ShapeOf<Reply> = unknown extends Reply
  ? 'unknown'
  : [Reply] extends [Nothing]
    ? 'nothing'
    : Nothing extends Reply
      ? `${ContentOf<Exclude<Reply, Nothing>>} or nothing`
      : ContentOf<Reply>;

export type Endpoint<T extends Traffic = Traffic> = {
  /** What each answer is checked for when it arrives. */
  shape: ShapeOf<T['reply']>;
  /** Only for the compiler, never set. */
  traffic?: T;
};

/** One line of the contract: what the endpoint takes and answers, and the answer's outer shape. */
export const endpoint = <T extends Traffic>(shape: ShapeOf<T['reply']>): Endpoint<T> => ({ shape });
