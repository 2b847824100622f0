import { fetchTaxEngineStaticData, fetchUserVisitedScreen } from '@/services/actions/appData';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { setUserTimezoneNameIfNeeded } from '@/services/actions/profile';
import { fetchAllUploadedStatementsIfNeeded } from '@/services/actions/statements';
import type { Thunk } from '@/store/storeRef';
import { fetchTaxProfileDetails, fetchTaxProfileRulesIfNeeded } from '@/taxProfile/backendActions';

/** What a signed-in user's screens need, in the order in which it is asked for. */
export const startUpLoads: readonly (() => Thunk<unknown>)[] = [
  () => fetchTaxProfileDetails(),
  fetchPlaidLinkTokenIfNeeded,
  fetchAllUploadedStatementsIfNeeded,
  fetchTaxProfileRulesIfNeeded,
  fetchTaxEngineStaticData,
  fetchUserVisitedScreen,
  setUserTimezoneNameIfNeeded,
];
