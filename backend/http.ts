/*
 * Sets up typed routers and reads loosely typed request values, falling back to a default instead
 * of throwing.
 */
import { Hono } from 'hono';
import type { User } from './domain/types';

/**
 * Gives c.get('user') its type in the routes.
 */
export type Env = { Variables: { user: User } };

export const createRouter = () => new Hono<Env>();
export type Router = ReturnType<typeof createRouter>;

export const text = (value: unknown): string => (typeof value === 'string' ? value : '');

/** Whether it is a day written as "yyyy-MM-dd". */
export const isDay = (value: unknown): value is string =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);

/**
 * ['3', 'x', 1.5] gives [3]: what is no whole number is dropped.
 */
export const numbers = (value: unknown): number[] =>
  Array.isArray(value) ? value.map(Number).filter(Number.isSafeInteger) : [];

/**
 * A missing or unreadable year, or one up to 1900, becomes the current year.
 */
export const yearOf = (value: unknown, now: number): number => {
  const year = Number(value);
  return Number.isInteger(year) && year > 1900 ? year : new Date(now).getFullYear();
};

export const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** The address of a line icon, for answers that carry pictures. */
export const iconUrl = (c: { req: { url: string } }) => (icon: string) =>
  `${new URL(c.req.url).origin}/website/icons/${icon}.png`;
