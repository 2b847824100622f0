import { createHash } from 'node:crypto';
import { isIP } from 'node:net';
import type { Context, MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { FORM_ID_HEADER } from '../../src/contract/formId';
import { serviceSources } from './serviceSources';

const REQUEST_HEADERS = [
  'authorization',
  'content-type',
  'buildNumber',
  'platform',
  'codePushVersion',
  'appState',
  'appStateSince',
  'source',
  FORM_ID_HEADER,
];

/** While the app is developed, the bundler serves its pages from another port. */
const BUNDLER = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

const hostOf = (c: Context) => c.req.header('host') ?? new URL(c.req.url).host;

const nameOfHost = (host: string) => {
  const address = `http://${host}`;
  return URL.canParse(address) ? new URL(address).hostname.replace(/^\[|\]$/g, '') : '';
};

/**
 * Whoever owns a name can let it lead here, and then their page counts as one of this backend.
 * Numbers lead only to where they say.
 */
export const onlyKnownHosts =
  (ownName?: string): MiddlewareHandler =>
  async (c, next) => {
    const name = nameOfHost(hostOf(c));
    if (name === 'localhost' || isIP(name) || (ownName && name === ownName.toLowerCase()))
      return next();
    return c.text(
      'Velmor answers here only to "localhost", an IP address or the name in VELMOR_HOST.',
      403,
    );
  };

const LONGEST_BODY = 1024 ** 2;
/** A little more than the largest file that the app takes. */
const LARGEST_UPLOAD = 101 * LONGEST_BODY;

const tooLarge = (c: Context) => c.json({ detail: 'That is more than anybody sends here.' }, 413);

export const limitBodies = bodyLimit({ maxSize: LONGEST_BODY, onError: tooLarge });
export const limitUploads = bodyLimit({ maxSize: LARGEST_UPLOAD, onError: tooLarge });

const isOwnPage = (origin: string, c: Context) => {
  // Behind a proxy the host may be another one; then only the browser itself knows.
  if (c.req.header('sec-fetch-site') === 'same-origin') return true;
  return BUNDLER.test(origin) || origin.replace(/^https?:\/\//, '') === hostOf(c);
};

export const neverGuessTypes: MiddlewareHandler = async (c, next) => {
  await next();
  c.header('x-content-type-options', 'nosniff');
};

/** Turns away what other pages in the same browser send. Phones name no origin. */
export const onlyOwnPages: MiddlewareHandler = async (c, next) => {
  const origin = c.req.header('origin');
  if (!origin || isOwnPage(origin, c)) return next();
  return c.json({ detail: 'Only the pages of Velmor may ask this backend.' }, 403);
};

export const allowBundler = cors({
  origin: (origin, c) => (isOwnPage(origin, c) ? origin : null),
  allowHeaders: REQUEST_HEADERS,
  allowMethods: ['GET', 'POST', 'PATCH', 'DELETE'],
  exposeHeaders: ['authorization', 'date'],
  maxAge: 600,
});

/** Addresses that the app was built to speak to beside this backend. */
const OTHER_SERVICES = Object.entries(process.env)
  .filter(([name, value]) => name.startsWith('EXPO_PUBLIC_') && /^https?:\/\//.test(value ?? ''))
  .map(([, value]) => new URL(value!).origin);

const scriptHashes = (html: string) =>
  [...html.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script!).digest('base64')}'`,
  );

/** The app and its bundler may stand at any port of the same machine. */
const ancestors = (c: Context) =>
  `'self' http://localhost:* http://${new URL(c.req.url).hostname}:*`;

type PageRules = {
  /** The app may give the page scripts to run. */
  runsSentScripts?: boolean;
  /** Another origin whose pages it shows. */
  frames?: string;
  /** Services with an account put their own windows into the page. */
  holdsServices?: boolean;
  /** Anybody's page may hold it. */
  fitsAnywhere?: boolean;
};

/** Sends a page that runs no scripts but its own and is shown in no page of others. */
export const sendPage = (
  c: Context,
  html: string,
  {
    runsSentScripts = false,
    frames = '',
    holdsServices = false,
    fitsAnywhere = false,
  }: PageRules = {},
) => {
  const sources = ["'self'", ...OTHER_SERVICES].join(' ');
  const media = `${sources} data: blob:${OTHER_SERVICES.length > 0 ? ' https:' : ''}`;
  const services = holdsServices ? serviceSources() : [];
  const policy = {
    'default-src': sources,
    'script-src': [
      "'self'",
      ...scriptHashes(html),
      ...(runsSentScripts ? ["'unsafe-eval'"] : []),
    ].join(' '),
    'style-src': "'self' 'unsafe-inline'",
    'img-src': media,
    'media-src': media,
    'font-src': "'self' data:",
    'frame-src': `${sources} blob: ${frames}`.trim(),
    'connect-src': `${sources} data: blob:`,
    'object-src': "'none'",
    'base-uri': "'none'",
    ...(!fitsAnywhere && { 'frame-ancestors': ancestors(c) }),
  };
  c.header(
    'content-security-policy',
    Object.entries(policy)
      .map(([name, value]) =>
        [name, value, ...services.flatMap((added) => added[name] ?? [])].join(' '),
      )
      .join('; '),
  );
  c.header('cache-control', 'no-cache');
  return c.html(html);
};

/** Sends a page that may become anything, and so must have an origin where nothing is to be had. */
export const sendInlinePage = (c: Context, html: string) => {
  c.header('content-security-policy', `frame-ancestors ${ancestors(c)}`);
  c.header('cache-control', 'no-cache');
  return c.html(html);
};
