import { describeCpaReport } from '../../domain/cpaReport';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';
import { paymentRoutes } from './payments';
import { statusRoutes } from './status';

const routes: Feature['routes'] = (router, backend) => {
  const { now } = backend;
  statusRoutes(router, backend);
  paymentRoutes(router, backend);

  router.get('/tax_engine/cpa_report/get_report_details/', (c) =>
    c.json(describeCpaReport(c.get('user'), yearOf(c.req.query('year'), now()), now())),
  );
};

export const filing: Feature = { routes };
