import { userState } from '../../domain/userState';
import type { Feature } from '../../feature';
import { readBody } from '../../http';

interface Mortgages {
  mortgages: Record<string, unknown>[];
}

const mortgagesOf = userState((): Mortgages => ({ mortgages: [] }));

const routes: Feature['routes'] = (router, { store }) => {
  router.get('/mortgages/', (c) => c.json(mortgagesOf(c.get('user')).mortgages));

  router.post('/mortgages/', async (c) => {
    const mortgage = { ...(await readBody(c)), id: store.newId(), is_mortgage_active: true };
    mortgagesOf(c.get('user')).mortgages.push(mortgage);
    store.save();
    return c.json(mortgage, 201);
  });

  router.patch('/mortgages/:id/', async (c) => {
    const id = Number(c.req.param('id'));
    const mortgage = mortgagesOf(c.get('user')).mortgages.find((one) => one.id === id);
    if (!mortgage) return c.json({ detail: 'No such mortgage.' }, 404);
    Object.assign(mortgage, await readBody(c), { id });
    store.save();
    return c.json(mortgage);
  });

  router.post('/mortgages/fetch_plaid_mortgages/', (c) =>
    c.json(mortgagesOf(c.get('user')).mortgages),
  );
};

export const mortgages: Feature = { routes };
