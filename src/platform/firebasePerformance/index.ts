/*
 * Measures requests and traces through Firebase. The first call of `performanceService` looks for
 * the native part and leaves `start` to `afterTrackingAnswer`; until `start` has run, callers get
 * undefined and must do without. Metrics and traces are already started when they are handed out,
 * so the caller adds values and stops them.
 */
import type { PerformanceTrace } from '@react-native-firebase/perf';
import { VelmorConfig } from '@/constants/buildConfig';
import { hideInText } from '../crashReporting/privacy';
import type { HttpMethod, HttpMetric } from '../httpMetrics/types';
import { hasNativePart } from '../nativePart';
import { afterTrackingAnswer } from '../trackingPermission';

type PerformanceService = {
  startHttpMetric(url: string, method: HttpMethod): HttpMetric;
  startTrace(name: string): PerformanceTrace;
};

const LONGEST_VALUE = 100;

/** The service drops a call that names no host, and groups calls by their path alone. */
const fullAddress = (url: string) => {
  // '/cards?id=7' becomes `apiBasePath` followed by '/cards'; an address with a host only loses
  // what follows the question mark.
  const [path] = url.split('?');
  return path.startsWith('/') ? `${VelmorConfig.apiBasePath}${path}` : path;
};

let isLookedFor = false;
let service: PerformanceService | undefined;

const start = () => {
  // Required here, so the package is loaded only once the native part was found.
  const { getPerformance, httpMetric, trace } =
    require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf');
  const performance = getPerformance();
  performance.dataCollectionEnabled = true;
  service = {
    startHttpMetric: (url, method) => {
      const metric = httpMetric(performance, fullAddress(url), method);
      metric.start();
      return {
        setHttpResponseCode: (code) => metric.setHttpResponseCode(code),
        setResponsePayloadSize: (bytes) => metric.setResponsePayloadSize(bytes),
        // Hidden first, cut second: a cut could leave a piece that `hideInText` no longer
        // recognises.
        putAttribute: (name, value) =>
          metric.putAttribute(name, hideInText(value).slice(0, LONGEST_VALUE)),
        stop: () => metric.stop(),
      };
    },
    startTrace: (name) => {
      const started = trace(performance, name);
      started.start();
      return started;
    },
  };
};

/** What takes the app's measurements, where there is such a service and it may be used already. */
export const performanceService = (): PerformanceService | undefined => {
  if (!isLookedFor) {
    // Set before the lookup, so `start` is registered at most once.
    isLookedFor = true;
    if (hasNativePart('NativeRNFBTurboPerf')) afterTrackingAnswer(start);
  }
  return service;
};
