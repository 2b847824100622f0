import { describeCpaReport } from '../../domain/cpaReport';
import type { Feature } from '../../feature';
import { yearOf } from '../../http';

const routes: Feature['routes'] = (router, { now }) => {
  router.get('/tax_engine/tax_filing_status/get_tax_filing_initiated/', (c) => c.json(false));

  router.get('/tax_engine/cpa_report/get_report_details/', (c) =>
    c.json(describeCpaReport(c.get('user'), yearOf(c.req.query('year'), now()), now())),
  );
};

export const filing: Feature = { routes };
