import { describeCpaReport } from '../../domain/cpaReport';
import { advanceTo, returnPrepared } from '../../domain/filing';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';
import { documentRoutes } from './documents';
import { esignRoutes } from './esign';
import { paymentRoutes } from './payments';
import { statusRoutes } from './status';

const routes: Feature['routes'] = (router, backend) => {
  const { now } = backend;
  statusRoutes(router, backend);
  esignRoutes(router, backend);
  documentRoutes(router, backend);
  paymentRoutes(router, backend);

  router.get('/tax_engine/cpa_report/get_report_details/', (c) =>
    c.json(describeCpaReport(c.get('user'), yearOf(c.req.query('year'), now()), now())),
  );
};

const seed: Feature['seed'] = (backend, user, scenario) => {
  if (scenario !== 'tax-return') return;
  const year = new Date(backend.now()).getFullYear() - 1;
  advanceTo(user, year, 6);
  returnPrepared.later(backend, user, 0, { year });
};

export const filing: Feature = { routes, seed };
