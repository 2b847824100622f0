import { type Context, Hono } from 'hono';
import type { User } from './domain/types';

export type Env = { Variables: { user: User } };

export const createRouter = () => new Hono<Env>();
export type Router = ReturnType<typeof createRouter>;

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

/** The address of a line icon, for answers that carry pictures. */
export const iconUrl = (c: Context) => (icon: string) =>
  `${new URL(c.req.url).origin}/website/icons/${icon}.svg`;
