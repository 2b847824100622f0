import { type Context, Hono } from 'hono';
import type { Store } from '../domain/store';
import type { User } from '../domain/types';

export interface Backend {
  store: Store;
  /** Milliseconds since the epoch. */
  now(): number;
  /** A waiting time, shortened by the speed the backend runs at. */
  wait(milliseconds: number): number;
  log(line: string): void;
}

// biome-ignore lint/style/useNamingConvention: the framework's own name
export type Env = { Variables: { user: User } };

export const createRouter = () => new Hono<Env>();

/** The JSON object of the request; anything else counts as an empty one. */
export const readBody = async (c: Context): Promise<Record<string, unknown>> => {
  const body: unknown = await c.req.json().catch(() => null);
  return typeof body === 'object' && body !== null && !Array.isArray(body)
    ? (body as Record<string, unknown>)
    : {};
};

export const text = (value: unknown): string => (typeof value === 'string' ? value : '');

export const numbers = (value: unknown): number[] =>
  Array.isArray(value) ? value.map(Number).filter(Number.isSafeInteger) : [];

export const yearOf = (value: unknown, now: number): number => {
  const year = Number(value);
  return Number.isInteger(year) && year > 1900 ? year : new Date(now).getFullYear();
};

export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
