import { join } from 'node:path';
import type { Context } from 'hono';
import { cors } from 'hono/cors';
import { createRouter } from '../http';
import { createStaticFiles } from './staticFiles';

const FOLDERS = {
  '/website/fonts': join(__dirname, '../../public/fonts'),
  '/app/sharable-stories/other-images': join(__dirname, 'storySamples'),
};

/** Pictures and fonts for pages of any origin: the frame of a story has none. */
export const openFiles = () => {
  const router = createRouter();
  for (const [address, folder] of Object.entries(FOLDERS)) {
    const files = createStaticFiles(folder);
    router.get(`${address}/:file`, cors({ origin: '*' }), async (c: Context) => {
      return (await files(c, c.req.param('file') ?? '')) ?? c.text('No such file.', 404);
    });
  }
  return router;
};
