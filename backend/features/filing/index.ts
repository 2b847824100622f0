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

const inQuarters = (first: number, second: number, third: number, fourth: number) => ({
  first_quarter_tax: first,
  second_quarter_tax: second,
  third_quarter_tax: third,
  fourth_quarter_tax: fourth,
});

/** Too much for the IRS and too little for Oregon, so that there is a refund as well as dues. */
const PAID_AHEAD = {
  11: ['Freelancing', 'W2 income'],
  44: 12_000,
  64: 90,
  65: { Oregon: 50 },
  66: true,
  31: inQuarters(3800, 3800, 3800, 3800),
  67: { Oregon: true },
  32: { Oregon: inQuarters(310, 310, 310, 0) },
};

const seed: Feature['seed'] = (backend, user, scenario) => {
  if (scenario !== 'tax-return') return;
  const year = new Date(backend.now()).getFullYear() - 1;
  user.taxAnswers[year] = { ...user.taxAnswers[year], ...PAID_AHEAD };
  advanceTo(user, year, 6);
  returnPrepared.later(backend, user, 0, { year });
};

export const filing: Feature = { routes, seed };
