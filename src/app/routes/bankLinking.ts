/*
 * Describes the bank linking routes as plain data.
 */
import type { RouteRegistration } from '@/common/navigation/types';

/**
 * The first two entries carry a name alone. `UnlinkedHowItWorks` is the one whose `screenView`
 * differs from its name.
 */
export const bankLinkingRoutes: RouteRegistration[] = [
  { name: 'ConnectStatementsIntro' },
  { name: 'BankSearch' },
  { name: 'UnlinkedHowItWorks', screenView: 'home_tutorial_details' },
  { name: 'PlaidLink', screenView: 'PlaidLink' },
  { name: 'BankIssueTryAnother', screenView: 'BankIssueTryAnother' },
  { name: 'PreFinicity', screenView: 'PreFinicity' },
  { name: 'SelectCardUseType', screenView: 'SelectCardUseType' },
  { name: 'LessExpenses', screenView: 'LessExpenses' },
  { name: 'FetchingExpenses', screenView: 'FetchingExpenses' },
];
