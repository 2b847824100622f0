import { isAnalysing } from '../../domain/analysis';
import { reanalysis } from '../../domain/reanalysis';
import type { User } from '../../domain/types';
import type { Feature } from '../../feature';
import { historyCounts } from './counts';

/** 202 while nothing is known yet or all is gone through again, 206 while more is coming, 200 once all is there. */
const statusOf = (user: User) => {
  if (reanalysis.isUpcoming(user)) return 202;
  if (!isAnalysing(user)) return 200;
  return user.transactions.length === 0 ? 202 : 206;
};

const routes: Feature['routes'] = (router, { now }) => {
  router.get('/users/historical_txns_status/', (c) => {
    const year = new Date(now()).getFullYear();
    const user = c.get('user');
    return c.json(historyCounts(user, [year - 1, year]), statusOf(user));
  });
};

export const analysis: Feature = { routes };
