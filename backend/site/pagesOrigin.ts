import type { Context } from 'hono';

/** The website's second address. Behind a proxy only the first one can be reached. */
export const originOfPages = (c: Context, port: number | undefined): string | undefined => {
  const url = new URL(c.req.url);
  const isDirect = url.port !== '' && !c.req.header('x-forwarded-for');
  return port && isDirect ? `http://${url.hostname}:${port}` : undefined;
};

/** Tells the app where the website is; `src/constants/buildConfig.ts` reads it. */
export const withPagesAddress = (html: string, origin: string | undefined) =>
  origin
    ? html.replace('<head>', `<head><meta name="velmor-website" content="${origin}/website">`)
    : html;
