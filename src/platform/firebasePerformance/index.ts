import type { HttpMethod, HttpMetric, PerformanceTrace } from '@react-native-firebase/perf';
import { hasNativePart } from '../nativePart';
import { afterTrackingAnswer } from '../trackingPermission';

export type PerformanceService = {
  newHttpMetric(url: string, method: HttpMethod): HttpMetric;
  newTrace(name: string): PerformanceTrace;
};

let isLookedFor = false;
let service: PerformanceService | undefined;

const start = () => {
  const { getPerformance, httpMetric, trace } =
    require('@react-native-firebase/perf') as typeof import('@react-native-firebase/perf');
  const performance = getPerformance();
  performance.dataCollectionEnabled = true;
  service = {
    newHttpMetric: (url, method) => httpMetric(performance, url, method),
    newTrace: (name) => trace(performance, name),
  };
};

/** What takes the app's measurements, where there is such a service and it may be used already. */
export const performanceService = (): PerformanceService | undefined => {
  if (!isLookedFor) {
    isLookedFor = true;
    if (hasNativePart('NativeRNFBTurboPerf')) afterTrackingAnswer(start);
  }
  return service;
};
