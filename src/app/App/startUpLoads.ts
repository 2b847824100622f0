import { fetchDynamicWebFlowDataIfNeeded } from '@/flows/screens/DynamicWebFlow/data';
import { fetchRecommendedActionCards } from '@/screens/home/Home/data/actionCards';
import { fetchTaxEngineStaticData, fetchUserVisitedScreen } from '@/services/actions/appData';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { fetchMissingExpensesIfNeeded } from '@/services/actions/missingExpenses';
import { fetchPendingAccountInfo } from '@/services/actions/pendingAccounts';
import { setUserTimezoneNameIfNeeded } from '@/services/actions/profile';
import { fetchSharableStoriesIfNeeded } from '@/services/actions/sharableStories';
import { fetchAllUploadedStatementsIfNeeded } from '@/services/actions/statements';
import { fetchUserExpenseReminders } from '@/services/reviewRoutine/actions';
import { fetchTransactions } from '@/services/transactions/loads';
import type { Thunk } from '@/store/storeRef';
import { fetchTaxProfileDetails, fetchTaxProfileRulesIfNeeded } from '@/taxProfile/backendActions';

/** What a signed-in user's screens need, in the order in which it is asked for. */
export const startUpLoads: readonly (() => Thunk<unknown>)[] = [
  () => fetchTaxProfileDetails(),
  // The home begins with one of these.
  fetchRecommendedActionCards,
  fetchPlaidLinkTokenIfNeeded,
  fetchPendingAccountInfo,
  fetchDynamicWebFlowDataIfNeeded,
  fetchTransactions,
  fetchSharableStoriesIfNeeded,
  fetchUserExpenseReminders,
  fetchAllUploadedStatementsIfNeeded,
  fetchMissingExpensesIfNeeded,
  fetchTaxProfileRulesIfNeeded,
  fetchTaxEngineStaticData,
  fetchUserVisitedScreen,
  setUserTimezoneNameIfNeeded,
];
