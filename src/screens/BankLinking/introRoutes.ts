import type { RouteRegistration } from '@/common/navigation/types';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';

const { Levels, LinkLater } = APP_ROUTE_NAMES;

/** The ways into the link of a bank, and the wait after it. How they are reported is known already. */
export const routes: RouteRegistration[] = [
  {
    name: Levels.ConnectStatementsIntro,
    load: () => import('./ConnectStatementsIntro/ConnectStatementsIntroFC'),
  },
  { name: Levels.BankSearch, load: () => import('./BankSearch/BankSearch') },
  {
    name: Levels.BankIssueTryAnother,
    load: () => import('./BankIssueTryAnother/BankIssueTryAnother'),
  },
  {
    name: LinkLater.UnlinkedHowItWorks,
    load: () => import('./UnlinkedHowItWorks/UnlinkedHowItWorks'),
  },
  { name: Levels.FetchingExpenses, load: () => import('./FetchingExpenses/FetchingExpensesFC') },
  { name: Levels.LessExpenses, load: () => import('./LessExpenses/LessExpensesFC') },
];
