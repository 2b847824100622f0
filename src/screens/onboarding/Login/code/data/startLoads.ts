/*
 * Starts a user's background loads by dispatching store actions one after another without awaiting
 * any of them. Eight dispatches go out for everybody, beginning with the device registration,
 * which needs the user type. A user who is not new then gets eight more, for accounts,
 * transactions, expenses, statements and reminders. The order here fixes only when each load
 * starts, not when its answer lands, so no load may count on an earlier one having finished.
 */
import type { UserType } from '@/constants/buckets';
import { fillPreSignUpAnswersFromTaxProfile } from '@/flows/questions/preSignUpAnswers';
import { fetchDynamicWebFlowDataIfNeeded } from '@/flows/screens/DynamicWebFlow/data';
import { fetchPlaidAccountInfo } from '@/services/actions/accounts';
import { fetchTaxEngineStaticData, fetchUserVisitedScreen } from '@/services/actions/appData';
import { registerDevice } from '@/services/actions/deviceRegistration';
import { fetchHistoricalTxnsIfNeeded } from '@/services/actions/historicalTxns';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { fetchMissingExpensesIfNeeded } from '@/services/actions/missingExpenses';
import { fetchPendingAccountInfo } from '@/services/actions/pendingAccounts';
import { fetchProfileIfNeeded, setUserTimezoneNameIfNeeded } from '@/services/actions/profile';
import { dispatchReferralLink } from '@/services/actions/referralLink';
import { fetchAllUploadedStatementsIfNeeded } from '@/services/actions/statements';
import { fetchUserExpenseReminders } from '@/services/reviewRoutine/actions';
import { fetchTransactions } from '@/services/transactions/loads';
import { dispatch } from '@/store/storeRef';
import { fetchTaxProfileDetails } from '@/taxProfile/backendActions';

/** What only someone who has been here before can have. */
const startLoadsOfReturningUser = () => {
  dispatch(fetchPlaidAccountInfo());
  dispatch(fetchPendingAccountInfo());
  dispatch(fetchTransactions());
  dispatch(fetchPlaidLinkTokenIfNeeded());
  dispatch(fetchHistoricalTxnsIfNeeded({ get_all_acc_data: true }));
  dispatch(fetchMissingExpensesIfNeeded());
  dispatch(fetchAllUploadedStatementsIfNeeded());
  dispatch(fetchUserExpenseReminders());
};

/** Nothing here is waited for: each answer finds its own way into the store. */
export const startLoads = (user: { isThisNewUser: boolean; userType: UserType }) => {
  dispatch(registerDevice(user.userType));
  // The pre-sign-up answers are filled from inside the callback because they need the fetched
  // details and filed taxes. Dispatched as a next step instead, they would run before either
  // exists.
  dispatch(
    fetchTaxProfileDetails((details, filedTaxes) => {
      dispatch(fillPreSignUpAnswersFromTaxProfile(details, filedTaxes));
    }),
  );
  dispatch(fetchTaxEngineStaticData());
  dispatch(fetchProfileIfNeeded());
  dispatch(fetchDynamicWebFlowDataIfNeeded());
  dispatch(dispatchReferralLink());
  dispatch(fetchUserVisitedScreen());
  dispatch(setUserTimezoneNameIfNeeded());
  // Comes last, so a returning user makes sixteen dispatches here and a new one stops at eight.
  if (!user.isThisNewUser) startLoadsOfReturningUser();
};
