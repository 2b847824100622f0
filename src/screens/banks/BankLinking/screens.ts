/*
 * Maps each route name of this folder to its component, renaming several on import so that the
 * keys match. The routes are imported as a type only, so this module does not load them at run
 * time.
 */
import type { ScreensOf } from '@/kit/navigation/types';
import { BankIssueTryAnother } from './BankIssueTryAnother/BankIssueTryAnother';
import { BankSearch } from './BankSearch/BankSearch';
import { ConnectStatementsIntroFC as ConnectStatementsIntro } from './ConnectStatementsIntro/ConnectStatementsIntroFC';
import { FetchingExpensesFC as FetchingExpenses } from './FetchingExpenses/FetchingExpensesFC';
import { PreFinicityContainerFC as PreFinicity } from './Finicity/PreFinicity';
import { LessExpensesFC as LessExpenses } from './LessExpenses/LessExpensesFC';
import { PlaidLinkContainer as PlaidLink } from './PlaidLink/PlaidLinkContainer';
import type { routes } from './routes';
import { UnlinkedHowItWorks } from './UnlinkedHowItWorks/UnlinkedHowItWorks';

/**
 * The keys are the route names, so a new route needs an entry here as well.
 */
export const screens: ScreensOf<typeof routes> = {
  ConnectStatementsIntro,
  BankSearch,
  PlaidLink,
  PreFinicity,
  BankIssueTryAnother,
  UnlinkedHowItWorks,
  FetchingExpenses,
  LessExpenses,
};
