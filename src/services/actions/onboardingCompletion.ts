/*
 * Picks the accounts and statements whose onboarding can be closed, reports them to the backend,
 * and marks them in the store only when every request has succeeded. The outcome goes to the
 * callbacks; a failed request does not reject the returned promise.
 */
import { StatementStatus } from '@/constants/taxProfileVocabulary';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import type { UploadedStatement } from '@/contract/records/statements';
import { sendUserCardOnboardingComplete } from '@/services/api/accounts';
import { sendStatementsOnboardingComplete } from '@/services/api/statements';
import type { Thunk } from '@/store/storeRef';

import { onboardPlaidAccounts } from './accounts';
import { onboardStatements } from './statements';

/**
 * A statement that ended in an error counts as finished too, so it does not stay in onboarding.
 */
const FINISHED_STATUSES: readonly string[] = [
  StatementStatus.PARSED,
  StatementStatus.ERROR,
  StatementStatus.SUBMITTED,
];

type Completion = {
  plaidAccounts?: LinkedAccount[];
  statements?: UploadedStatement[];
  onSuccess?: () => void;
  onError?: (error: unknown) => void;
};

/** Tells the backend, then the store, whose accounts and statements have been through onboarding. */
export const onboardPlaidCardsAndStatements =
  ({
    plaidAccounts = [],
    statements = [],
    onSuccess = () => undefined,
    onError = () => undefined,
  }: Completion): Thunk<Promise<void>> =>
  async (dispatch) => {
    // Both comparisons are strict: an account whose flag is missing or null is left out, not taken
    // for false.
    const accountIds = plaidAccounts
      .filter(
        (account) =>
          account.is_user_onboarding_complete === false && account.historical_txns_synced === true,
      )
      .map(({ id }) => id);
    const statementIds = statements
      .filter(
        (statement) =>
          statement.is_user_onboarding_complete === false &&
          FINISHED_STATUSES.includes(statement.status),
      )
      .map(({ id }) => id);
    try {
      // Accounts take one request each, statements share one: two accounts and three statements
      // make three requests. The first failure skips both dispatches, even if other requests got
      // through.
      await Promise.all([
        ...accountIds.map(sendUserCardOnboardingComplete),
        ...(statementIds.length > 0 ? [sendStatementsOnboardingComplete(statementIds)] : []),
      ]);
      if (accountIds.length > 0) dispatch(onboardPlaidAccounts(accountIds));
      if (statementIds.length > 0) dispatch(onboardStatements(statementIds));
      // Also reached when nothing was eligible, without any request.
      onSuccess();
    } catch (error) {
      onError(error);
    }
  };
