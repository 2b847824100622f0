/*
 * Serves what a browser opens directly, provided that a static folder is given. A page address
 * first gets a small frame page, which loads the same address again with framed added; that second
 * request gets index.html. Paths of files skip this and are looked up at once.
 */
import type { Backend } from './context';
import { createRouter } from './context';
import { createStaticFiles } from './staticFiles';

/**
 * Above 600 pixels the app runs in an iframe the size of a phone. Narrower windows go on to the
 * framed address themselves, and replace() keeps the frame page out of the history.
 */
const FRAME_PAGE = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Velmor</title>
<script>
  var address = new URL(location.href);
  address.searchParams.set('framed', '1');
  if (innerWidth <= 600) location.replace(address);
</script>
<style>
  html, body { height: 100%; margin: 0; }
  body { display: grid; place-items: center; background: radial-gradient(circle at 50% 30%, #23262e, #0f1115 70%); }
  iframe { width: 390px; height: min(844px, calc(100vh - 32px)); border: 0; border-radius: 40px; background: #000;
    box-shadow: 0 0 0 10px #1a1c22, 0 0 0 11px #343843, 0 30px 80px rgba(0, 0, 0, .55); }
  @media (max-width: 600px) { iframe { width: 100vw; height: 100vh; border-radius: 0; box-shadow: none; } }
</style>
</head>
<body>
<script>
  if (innerWidth > 600) {
    var frame = document.createElement('iframe');
    frame.title = 'Velmor';
    frame.allow = 'autoplay; clipboard-read; clipboard-write; fullscreen';
    frame.src = address.pathname + address.search + address.hash;
    frame.onload = function () { frame.contentWindow.focus(); };
    document.body.appendChild(frame);
  }
</script>
</body>
</html>`;

/** Everything outside the API: the web pages, the served files and the built app. */
export const siteRoutes = (_backend: Backend, staticFolder?: string) => {
  const router = createRouter();

  router.post('/functions/:name', (c) => c.json({}));

  if (staticFolder) {
    const files = createStaticFiles(staticFolder);
    router.get('*', async (c) => {
      // An extension in the last part makes it a file: /app.js is looked up, /taxes/2025 is a
      // page.
      const isPage = !/\.[^/]+$/.test(c.req.path);
      if (!isPage) return (await files(c, c.req.path)) ?? c.text('Not found', 404);
      // Without this parameter the frame would load itself again and again.
      if (c.req.query('framed') === undefined) return c.html(FRAME_PAGE);
      return (await files(c, '/index.html')) ?? c.text('The app is not built yet.', 404);
    });
  }
  return router;
};
