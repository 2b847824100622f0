/*
 * Declares the routes around linking a bank with their parameters and, for most, the name of their
 * screen view, apart from the components that show them.
 */
import type { FlowEventName } from '@/flows/levels/types';
import { route } from '@/kit/navigation/route';
import type { Opener } from '@/services/actions/levelsNavigation';
import type { PlaidLinkParams } from './types';

/** The ways into the link of a bank, the link itself, and the wait after it. */
export const routes = {
  ConnectStatementsIntro: route(),
  BankSearch: route(),
  PlaidLink: route<PlaidLinkParams | undefined>({ screenView: 'PlaidLink' }),
  PreFinicity: route<{ prevState?: Opener } | undefined>({ screenView: 'PreFinicity' }),
  BankIssueTryAnother: route({ screenView: 'BankIssueTryAnother' }),
  UnlinkedHowItWorks: route({ screenView: 'home_tutorial_details' }),
  FetchingExpenses: route({ screenView: 'FetchingExpenses' }),
  LessExpenses: route<{ linkItLaterAction?: FlowEventName } | undefined>({
    screenView: 'LessExpenses',
  }),
};

/**
 * The dynamic import leaves the screens and all they import unloaded until this is called.
 */
export const load = () => import('./screens');
