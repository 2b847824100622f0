/*
 * Builds a tour for users who left the bank linking, as a chain of screens that ends in LinkLater
 * or back at the intro. Most screens differ only in their neighbours, so a small helper makes
 * them. Some targets, such as ShareStatement and the Plaid states, come from other configs of the
 * same machine.
 */
import { PLAID_DROP_OFF_BUCKETS } from '@/constants/buckets';

import { hasSeenHowItWorks } from '@/services/actions/levelsConditions';
import type { StateMap, Transition } from '../types';

/** Explains to somebody who left the linking why it is worth it. */
export const plaidDropOffExperimentCMachineConfig = (): StateMap => {
  // The parameters are named after the events so that they can be used directly as keys. The id
  // equals the state's name.
  const step = (id: string, PREV: string, NEXT: Transition): StateMap => ({
    [id]: { id, on: { PREV, NEXT } },
  });
  // PREV and NEXT must mirror each other: a screen added to the chain changes the NEXT of the one
  // before and the PREV of the one after. At the end, users who have seen how it works go to
  // LinkLater and the others return to the intro.
  return {
    NotComfortableConnectingAccounts: {
      id: 'NotComfortableConnectingAccounts',
      on: {
        PREV: 'ConnectStatementsIntro',
        NEXT: 'StaticExpenseAnalysis',
        GO_TO_PLAID: '#plaid.PlaidComp',
      },
    },
    ...step('StaticExpenseAnalysis', 'NotComfortableConnectingAccounts', 'PossibleCardsOverview'),
    ...step('PossibleCardsOverview', 'StaticExpenseAnalysis', 'FinancesOverview'),
    ...step('FinancesOverview', 'PossibleCardsOverview', 'TaxRecommendationOverview'),
    ...step('TaxRecommendationOverview', 'FinancesOverview', 'StaticDeductionSummary'),
    ...step('StaticDeductionSummary', 'TaxRecommendationOverview', [
      { target: 'LinkLater', guard: hasSeenHowItWorks },
      { target: 'ConnectStatementsIntro' },
    ]),
    LinkLater: {
      id: 'LinkLater',
      on: {
        NEXT: '#plaid.PlaidComp',
        EMAIL_STATEMENT: 'ShareStatement',
        GO_TO_SECURELY_LINK_EXPENSES: 'ConnectStatementsIntro',
        GO_TO_WELCOME_BACK: 'WelcomeBack',
      },
    },
  };
};

const builders = new Map<number, () => StateMap>([
  [PLAID_DROP_OFF_BUCKETS.C, plaidDropOffExperimentCMachineConfig],
]);

/**
 * An id without an entry gets variant C.
 */
export const plaidDropOffBucketToConfigMapper = (plaidDropOffBucketId: number): StateMap =>
  (builders.get(plaidDropOffBucketId) ?? plaidDropOffExperimentCMachineConfig)();
