import { route } from '@/kit/navigation/route';

/** The way from linked accounts to the first classified expenses. */
export const routes = {
  AnalyzingExpenses: route({ screenView: 'AnalyzingExpenses' }),
  ClassificationComplete: route({ screenView: 'ClassificationComplete' }),
  RtoNotificationRedirect: route({ screenView: 'RtoNotificationRedirect' }),
};

export const load = () => import('./screens');
