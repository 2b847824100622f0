/*
 * Joins the quarterly tax routes with the tracker, which settles the year first, refuses with 400
 * while that year has no filing status, and otherwise computes its details as of the current day.
 * The public routes are handed over separately, as openRoutes.
 */
import { filingStatusOf } from '../../domain/filingStatus';
import { toDay } from '../../domain/transactions';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';
import { publicTaxRoutes, quarterlyTaxRoutes } from './quarterlyTax';
import { trackerDetails } from './tracker';

const routes: Feature['routes'] = (router, backend) => {
  quarterlyTaxRoutes(router, backend);

  router.get('/tax_engine/fin_tracker_details/', (c) => {
    const user = c.get('user');
    const year = yearOf(c.req.query('year'), backend.now());
    // The app recognises this refusal by its text, and asks for the answer.
    if (!filingStatusOf(user, year)) {
      return c.json({ detail: `The filing status of ${year} is missing.` }, 400);
    }
    return c.json(trackerDetails(user, year, toDay(backend.now())));
  });
};

export const taxes: Feature = { openRoutes: publicTaxRoutes, routes };
