import type { Feature } from '../../feature';

const routes: Feature['routes'] = (router) => {
  router.get('/tax_engine/tax_filing_status/get_tax_filing_initiated/', (c) => c.json(false));

  router.get('/tax_engine/cpa_report/get_report_details/', (c) =>
    c.json({
      status: 'NOT_STARTED',
      completed_steps: 0,
      total_steps: 16,
      next_recommended_step: '',
    }),
  );
};

export const filing: Feature = { routes };
