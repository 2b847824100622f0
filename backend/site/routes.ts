/*
 * Builds the router for what the backend serves beside its API. Fixed addresses and the page
 * groups of other modules are registered first, then a fallback for /website/, and last, if there
 * is a folder for it, the built app at every remaining address. Handlers are tried in the order of
 * registration, so a broader pattern has to stay below the narrower ones. Web pages leave through
 * sendPage or sendInlinePage, which set their content policy.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Backend } from '../backend';
import { outboxOf } from '../domain/outbox';
import { createRouter } from '../http';
import { docUploadPages } from './docUpload';
import { drawIcon } from './icons';
import { OUTBOX_PATH, outboxPage } from './outbox';
import { BANK_CONNECT_PAGE, BANK_LOGIN_PAGE, FRAME_PAGE, textPage, WELCOME_PAGE } from './pages';
import { originOfPages, withPagesAddress } from './pagesOrigin';
import { PROFESSIONS } from './professions';
import { sendInlinePage, sendPage } from './safety';
import { withShiftedClock } from './shiftedClock';
import { createStaticFiles } from './staticFiles';
import { taxReturnPages } from './taxReturn';
import { WEB_APP_PAGES } from './webApp';
import { bookingPages } from './webApp/booking';
import { INLINE_PAGE } from './webApp/inline';

/** Where statements are sent. */
export const UPLOAD_PATH = '/upload/';

export interface SiteOptions {
  /** The folder of the built browser app. */
  staticFolder?: string;
  /** How many milliseconds the clock of the pages is ahead. */
  clockOffset?: number;
  /** Where else the backend listens, so that the app can show its pages under another origin. */
  pagesPort?: () => number | undefined;
}

/** Everything outside the API: uploads, functions, the web pages and the built app. */
export const siteRoutes = (
  backend: Backend,
  { staticFolder, clockOffset = 0, pagesPort }: SiteOptions,
) => {
  const { log, store, now } = backend;
  const router = createRouter();

  // The file itself is not needed: its name decides what the analysis finds.
  router.post(UPLOAD_PATH, async (c) => {
    // A body that cannot be parsed becomes null and gets the same 400 as a form without a file.
    const form = await c.req.parseBody().catch(() => null);
    if (!form?.file) return c.text('The form has no file.', 400);
    return c.body(null, 204);
  });

  // Calls are only logged by name and answered with an empty object; the body is not read.
  router.post('/functions/:name', (c) => {
    log(`Function called: ${c.req.param('name')}`);
    return c.json({});
  });

  router.get('/json/profession-list.json', (c) => c.json({ professions: PROFESSIONS }));

  router.get('/website/icons/:file{.+\\.png}', (c) => {
    const name = c.req.param('file').slice(0, -'.png'.length);
    // Any value of "on" other than "color", or none, gives the plain picture.
    const picture = drawIcon(name, c.req.query('on') === 'color' ? 'onColor' : 'plain');
    if (!picture) return c.text('No such picture.', 404);
    c.header('cache-control', 'public, max-age=86400');
    return c.body(picture, 200, { 'content-type': 'image/png' });
  });
  router.get('/website/bank-connect', (c) => sendPage(c, BANK_CONNECT_PAGE));
  router.get('/website/bank-login', (c) => sendPage(c, BANK_LOGIN_PAGE));
  // This page needs 'unsafe-eval' in its policy, since the app hands it scripts to run.
  router.get('/website/webview-screens/redirect', (c) =>
    sendPage(c, WELCOME_PAGE, { runsSentScripts: true }),
  );
  router.get(OUTBOX_PATH, (c) => sendPage(c, outboxPage(outboxOf(store.db.users))));
  taxReturnPages(router, backend);
  docUploadPages(router, backend);
  bookingPages(router, backend, pagesPort);
  router.get('/website/inline', (c) => sendInlinePage(c, INLINE_PAGE));
  // Takes what no route above has answered, so a new /website/ route must be registered before it.
  // "/website/terms" is looked up as "terms", and a path without an entry gets a text page.
  router.get('/website/*', (c) => {
    const path = c.req.path.slice('/website/'.length);
    return sendPage(c, WEB_APP_PAGES.get(path)?.(now()) ?? textPage(path));
  });

  if (staticFolder) {
    const files = createStaticFiles(staticFolder);
    router.get('*', async (c) => {
      // Only a dot in the last segment makes a file: "/any/link" is a page, "/main.js" is a file.
      const isPage = !/\.[^/]+$/.test(c.req.path);
      if (!isPage) return (await files(c, c.req.path)) ?? c.text('Not found', 404);
      // A plain visit gets the frame page; the app itself is sent only when the query has
      // "framed", whatever its value.
      if (c.req.query('framed') === undefined) return sendPage(c, FRAME_PAGE);
      // Read anew for each request, so a new build shows without a restart.
      const html = await readFile(join(staticFolder, 'index.html'), 'utf8').catch(() => null);
      if (html === null) return c.text('The app is not built yet.', 404);
      const pages = originOfPages(c, pagesPort?.());
      // Both changes must be made before sendPage, because it hashes the inline scripts of the
      // html it is given and the browser blocks a script whose hash is not listed.
      const app = withPagesAddress(withShiftedClock(html, clockOffset), pages);
      return sendPage(c, app, { frames: pages, holdsServices: true });
    });
  }
  return router;
};
