import type { Feature } from '../../feature';
import { deductionsToTell } from './deductions';
import { storyPage } from './page';
import { storiesToTell } from './stories';

const routes: Feature['routes'] = (router, { now }) => {
  router.get('/transaction/get_sharable_stories_v2/', (c) => {
    const { origin } = new URL(c.req.url);
    const fontUrl = (name: string) => `${origin}/website/fonts/${name}.woff2`;
    const year = new Date(now()).getFullYear();
    const stories = storiesToTell(deductionsToTell(c.get('user'), year));
    return c.json({
      stories: stories.map(({ fields, page }) => ({ ...fields, html: storyPage(fontUrl, page) })),
    });
  });
};

export const stories: Feature = { routes };
