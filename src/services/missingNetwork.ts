import { isOffline } from '@/platform/installedBuild';
import { setNetworkStatus } from '@/services/actions/bookkeeping';
import { dispatch } from '@/store/storeRef';

/** After a failure that may be the network's: messages then speak of that. */
export const noteMissingNetwork = async () => {
  if (await isOffline().catch(() => false)) dispatch(setNetworkStatus(false));
};
