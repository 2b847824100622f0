/*
 * Presents a metric of the given service as an `HttpMetric` that is already running when the
 * caller gets it.
 */
import { VelmorConfig } from '@/constants/buildConfig';
import { hideInText } from '../crashReporting/privacy';
import type { PerformanceService } from '../firebasePerformance';
import type { HttpMethod, HttpMetric } from './types';

const LONGEST_VALUE = 100;

/** The service drops a call that names no host, and groups calls by their path alone. */
const fullAddress = (url: string) => {
  // '/cards?id=7' is sent as `apiBasePath` followed by '/cards'.
  const [path] = url.split('?');
  return path.startsWith('/') ? `${VelmorConfig.apiBasePath}${path}` : path;
};

export const startFirebaseMetric = (
  service: PerformanceService,
  url: string,
  method: HttpMethod,
): HttpMetric => {
  const metric = service.newHttpMetric(fullAddress(url), method);
  metric.start();
  return {
    setHttpResponseCode: (code) => metric.setHttpResponseCode(code),
    setResponsePayloadSize: (bytes) => metric.setResponsePayloadSize(bytes),
    // The whole value goes through `hideInText` before the cut to 100 characters, which could
    // otherwise split what has to be recognised.
    putAttribute: (name, value) =>
      metric.putAttribute(name, hideInText(value).slice(0, LONGEST_VALUE)),
    stop: () => metric.stop(),
  };
};
