import type { Feature } from '../../feature';

/** Says where a document can be downloaded. */
export const documentRoutes: NonNullable<Feature['routes']> = (router) => {
  router.get('/tax_docs/document/:name/', (c) => {
    const name = encodeURIComponent(c.req.param('name') ?? '');
    return c.json(`${new URL(c.req.url).origin}/website/documents/${name}`);
  });
};
