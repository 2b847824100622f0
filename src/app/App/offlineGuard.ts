import { CanceledError } from 'axios';
import { NO_NETWORK_ERROR_MESSAGE } from '@/constants/environment';
import { noNetworkSnackbarConfig } from '@/constants/toasts';
import { isOffline } from '@/platform/installedBuild';
import { subscribe } from '@/platform/network';
import { setNetworkStatus } from '@/services/actions/bookkeeping';
import { logDebugEvent } from '@/services/analytics/events';
import { type ApiError, httpClient } from '@/services/api/http';
import { dispatch, getState } from '@/store/storeRef';

type Bar = { show: (config: typeof noNetworkSnackbarConfig) => void; close: () => void };

/** A device that cannot tell counts as online, else nothing would ever be sent. */
const cannotSend = () => isOffline().catch(() => false);

/** Cancels what is sent without a network and says so, until the device or a reply tells of one. */
export const guardAgainstOffline = (bar: Bar) => {
  const { request, response } = httpClient.interceptors;

  const noteOnline = () => {
    if (getState().internetStatus.isAvailable) return;
    logDebugEvent({ short_desc: 'InternetOn' });
    dispatch(setNetworkStatus(true));
    bar.close();
  };

  const noteOffline = () => {
    if (getState().internetStatus.isAvailable) logDebugEvent({ short_desc: 'InternetOff' });
    bar.show(noNetworkSnackbarConfig);
    dispatch(setNetworkStatus(false));
  };

  /** What comes late was sent before the connection went. */
  const hearReply = async () => {
    if (!getState().internetStatus.isAvailable && !(await cannotSend())) noteOnline();
  };

  const requests = request.use(async (config) => {
    if (!(await cannotSend())) return config;
    noteOffline();
    throw new CanceledError(NO_NETWORK_ERROR_MESSAGE);
  });
  const responses = response.use(
    async (reply) => {
      await hearReply();
      return reply;
    },
    async (error: ApiError) => {
      if (error.response) await hearReply();
      // The connection went while the request was on its way.
      else if (getState().internetStatus.isAvailable && (await cannotSend())) noteOffline();
      throw error;
    },
  );
  const stopListening = subscribe((isConnected) => {
    if (isConnected) noteOnline();
  });
  return () => {
    stopListening();
    request.eject(requests);
    response.eject(responses);
  };
};
