import type { ScreensOf } from '@/kit/navigation/types';
import BankIssueTryAnother from './BankIssueTryAnother/BankIssueTryAnother';
import BankSearch from './BankSearch/BankSearch';
import ConnectStatementsIntro from './ConnectStatementsIntro/ConnectStatementsIntroFC';
import FetchingExpenses from './FetchingExpenses/FetchingExpensesFC';
import PreFinicity from './Finicity/PreFinicity';
import LessExpenses from './LessExpenses/LessExpensesFC';
import PlaidLink from './PlaidLink/PlaidLinkContainer';
import type { routes } from './routes';
import UnlinkedHowItWorks from './UnlinkedHowItWorks/UnlinkedHowItWorks';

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
