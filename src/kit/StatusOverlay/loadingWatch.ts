import { LOADING_TIME_THREASHOLD } from '@/constants/years';
import { startTrace, type Trace } from '@/platform/crashReporting';
import { holdAwake } from '@/platform/keepAwake';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';

/** Trace names have a limit. */
export const getValidMetricName = (kind: string, screen = ''): string =>
  `${kind}${screen}`.slice(0, 32).trim();

export const logLoadingTimeExceededEvent = (info?: {
  screen?: string;
  [more: string]: unknown;
}) => {
  const name = `LoadingOverlayTimeExceeded-${info?.screen ?? 'Unknown'}`;
  const extraParams = { LOADING_TIME_THREASHOLD, ...info };
  captureSentryEvent(name, extraParams);
  logInfoEvent({ short_desc: name, extraParams });
};

/**
 * While a loader shows, the phone stays awake, the time is measured and a slow one is reported.
 * Returns the end of the loading.
 */
export const watchLoading = (kind: string, screen: string | undefined, onStarted: () => void) => {
  const letSleep = holdAwake();
  const slow = setTimeout(() => logLoadingTimeExceededEvent({ screen }), LOADING_TIME_THREASHOLD);
  let hasEnded = false;
  let trace: Trace | undefined;
  startTrace(getValidMetricName(kind, screen)).then((started) => {
    if (hasEnded) started.stop();
    else trace = started;
    onStarted();
  });
  return () => {
    hasEnded = true;
    letSleep();
    clearTimeout(slow);
    trace?.stop();
    trace = undefined;
  };
};
