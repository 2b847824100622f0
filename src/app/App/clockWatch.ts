import type { AxiosResponse } from 'axios';
import { VelmorConfig } from '@/constants/buildConfig';
import { httpClient } from '@/services/api/http';

const FAR_MS = 24 * 60 * 60 * 1000;

const isFarFrom = ({ config, headers }: AxiosResponse) => {
  // Others may answer from a copy of last year.
  if (!config.url?.startsWith(VelmorConfig.apiBasePath)) return false;
  return Math.abs(Date.parse(String(headers.date)) - Date.now()) > FAR_MS;
};

/** The app takes the tax years from the device's clock; tells when the backend lives on another day. */
export const watchClock = (onWrong: () => void) => {
  const { response } = httpClient.interceptors;
  let isKnown = false;
  const compare = (answer: AxiosResponse) => {
    if (!isKnown && isFarFrom(answer)) {
      isKnown = true;
      onWrong();
    }
    return answer;
  };
  const watch = response.use(compare);
  return () => response.eject(watch);
};
