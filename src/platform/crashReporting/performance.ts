/*
 * Gives out traces for named stretches of time. Firebase's trace is used when its service is
 * available; otherwise a local one with the same methods gathers figures in memory and records
 * them together at stop.
 */
import { performanceService } from '../firebasePerformance';
import { record } from '../recorder';

/** Figures of one named stretch of time. */
export interface Trace {
  putMetric(name: string, value: number): void;
  putAttribute(name: string, value: string): void;
  stop(): void;
}

const SERVICE = 'performanceTraces';

const startLocalTrace = (name: string): Trace => {
  const startedAt = Date.now();
  const metrics: Record<string, number> = {};
  const attributes: Record<string, string> = {};
  record(SERVICE, 'start', name);
  return {
    putMetric: (metric, value) => {
      // A repeated name overwrites, so the record holds the last value.
      metrics[metric] = value;
    },
    putAttribute: (attribute, value) => {
      attributes[attribute] = value;
    },
    stop: () =>
      record(SERVICE, 'stop', name, { metrics, attributes, duration: Date.now() - startedAt }),
  };
};

export const startTrace = async (name: string): Promise<Trace> =>
  performanceService()?.startTrace(name) ?? startLocalTrace(name);
