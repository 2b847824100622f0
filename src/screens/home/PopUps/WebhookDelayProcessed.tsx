/*
 * Announces banks whose delayed transactions have arrived and takes their accounts in when the
 * person confirms. The institutions are derived from the linked accounts, and they supply the
 * wish, the names and the ids whose new expenses are counted. The button lowers the accounts'
 * flags, onboards them and then loads the transactions again.
 */
import { useMemo } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { countOf } from '@/constants/helpers/texts';
import { setPlaidAccountShowPopToFalse } from '@/services/actions/accounts';
import { onboardPlaidCardsAndStatements } from '@/services/actions/onboardingCompletion';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  getDisplayableProcessingBankNamesForPopUp,
  getPlaidInstitutionsForPopUp,
  getProcessingAccountIds,
} from '@/services/transactions/institutions';
import {
  fetchPossibleTxns,
  fetchTransactions,
  setTransactionsIdle,
  setTransactionsPending,
} from '@/services/transactions/loads';
import { homeScreenAndItsDependentLoader } from '@/store/selectors/home';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { EaseInPopUp } from './components/EaseInPopUp';
import { useCurrentRoute } from './hooks/useCurrentRoute';
import { useNewExpenseCount } from './hooks/useNewExpenseCount';
import { type PopUpProps, useCanInterrupt, usePopUp } from './popUp';

const SCREEN = 'WebhookDelayProcessed';
const GOT_IT = 'Got it';
/**
 * Admits undefined in its type so that includes accepts a current route that is not known yet.
 */
const ROUTES: (string | undefined)[] = ['HomeScreen', 'Profile', 'MyCards'];

/** Takes the expenses of the new accounts into the app. */
const welcomeAccounts = () => {
  // Sets the pending state before the onboarding starts, so the wait is visible from the tap on. A
  // failure has to set it back to idle, since no fetch follows then.
  dispatch(setTransactionsPending());
  logClickEvent({
    short_desc: `${SCREEN}OnClick${GOT_IT}`,
    text: GOT_IT,
    type: CLICK_EVENT_TYPE.PRIMARY,
    screen: SCREEN,
  });
  // Lowered without waiting for the onboarding, so the pop-up can go at once. The accounts passed
  // below are read from the store after this change.
  dispatch(setPlaidAccountShowPopToFalse());
  void dispatch(
    onboardPlaidCardsAndStatements({
      plaidAccounts: getState().plaidAccountInfo.plaidAccounts,
      // The fetches wait for the onboarding to succeed.
      onSuccess: () => {
        dispatch(fetchTransactions());
        dispatch(fetchPossibleTxns());
      },
      onError: (error) => {
        dispatch(setTransactionsIdle());
        captureSentryException(error, 'webhookDelayOnboardUserCardsError');
      },
    }),
  );
};

/** Tells that a bank has sent the history of an account that was linked a while ago. */
export const WebhookDelayProcessed = (props: PopUpProps) => {
  const { visible, navigation } = props;
  const accounts = useSelector(({ plaidAccountInfo }) => plaidAccountInfo.plaidAccounts);
  // Remembered per accounts array, so other renders keep the same institutions object.
  const institutions = useMemo(() => getPlaidInstitutionsForPopUp(accounts), [accounts]);
  const isHomeLoaded = useSelector(homeScreenAndItsDependentLoader);
  const isOnItsRoute = ROUTES.includes(useCurrentRoute(navigation));
  const canInterrupt = useCanInterrupt(props);
  const hasNews = isHomeLoaded && institutions.size > 0;
  // Has no onClose further down, so the button is the way to settle this news.
  usePopUp(props, hasNews && isOnItsRoute && canInterrupt, SCREEN);

  const expenseCount = useNewExpenseCount(visible, getProcessingAccountIds(institutions));
  const names = getDisplayableProcessingBankNamesForPopUp(institutions);
  // Counts institutions, not accounts: one bank with three accounts still reads "account is", two
  // banks read "accounts are".
  const are = institutions.size > 1 ? 'accounts are' : 'account is';
  return (
    <EaseInPopUp
      visible={visible}
      title={`Your ${names} ${are} now processed`}
      message={`${countOf(expenseCount, 'new expense')} to review`}
      buttonTitle={GOT_IT}
      onPress={welcomeAccounts}
    />
  );
};
