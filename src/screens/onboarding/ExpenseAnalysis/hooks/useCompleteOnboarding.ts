import { useState } from 'react';
import { WEBENGAGE_EVENT_NAMES } from '@/constants/events';
import { OVERLAY_TYPE, type OverlayType } from '@/constants/loadStatus';
import { setLastTransactionUpdationTime } from '@/services/actions/bookkeeping';
import { fetchMissingExpenses } from '@/services/actions/missingExpenses';
import { onboardPlaidCardsAndStatements } from '@/services/actions/onboardingCompletion';
import { captureSentryException, webengageTrackEvent } from '@/services/analytics/sinks';
import { getShouldTransactionsUpdate } from '@/services/api/transactions';
import { fetchPossibleTxns, fetchTransactions } from '@/services/transactions/loads';
import { dispatch, getState } from '@/store/storeRef';

type ShowOverlay = (overlayType: OverlayType) => void;

/** Tells the backend what the user has now seen, brings in the expenses, and leads on. */
export const useCompleteOnboarding = (
  showOverlay?: ShowOverlay,
  afterLoads?: () => void,
  navigateForward?: () => void,
) => {
  const [isBtnPressed, setIsBtnPressed] = useState(false);

  const refresh = async () => {
    let updatedAt: number | null;
    try {
      updatedAt = (await getShouldTransactionsUpdate()).data.last_updated_at;
    } catch (error) {
      showOverlay?.(OVERLAY_TYPE.ERROR);
      captureSentryException(error, 'GetShouldTransactionsUpdateError');
      return;
    }
    dispatch(fetchTransactions());
    dispatch(fetchPossibleTxns());
    dispatch(setLastTransactionUpdationTime(updatedAt));
    void dispatch(fetchMissingExpenses());
    afterLoads?.();
    navigateForward?.();
  };

  const completeOnboarding = () => {
    webengageTrackEvent(WEBENGAGE_EVENT_NAMES.STATUS_COMPLETE_ONPRESS_NEXT, {});
    setIsBtnPressed(true);
    showOverlay?.(OVERLAY_TYPE.LOADING);
    const { plaidAccountInfo, uploadStatements } = getState();
    void dispatch(
      onboardPlaidCardsAndStatements({
        plaidAccounts: plaidAccountInfo.plaidAccounts,
        statements: uploadStatements.statements,
        onSuccess: () => {
          void refresh();
          setIsBtnPressed(false);
        },
        onError: (error) => {
          showOverlay?.(OVERLAY_TYPE.ERROR);
          setIsBtnPressed(false);
          captureSentryException(error, 'UserCardAndStatementOnboardingErr');
        },
      }),
    );
  };

  return { completeOnboarding, isBtnPressed };
};
