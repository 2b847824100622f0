import { performanceService } from '../firebasePerformance';
import { startLocalMetric } from './local';
import type { HttpMethod, HttpMetric } from './types';

export type { HttpMethod, HttpMetric } from './types';

/** Starts measuring one call; what was measured is handed over when the metric stops. */
export const startHttpMetric = (url: string, method: HttpMethod): HttpMetric =>
  performanceService()?.startHttpMetric(url, method) ?? startLocalMetric(url, method);
