/*
 * Decides what crash reporting sends: the share of performance traces that is sampled, how failed
 * HTTP calls are grouped, and what a request leaves behind in a breadcrumb. startReporting hands
 * these functions to the reporting client, which calls them later, and they share no state. Crash
 * reporting starts only where an environment is set and is not DEV, while the Facebook events are
 * initialised in either case.
 */
import { environmentConfig, SentryConfig, VelmorConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { facebookEvents, firebaseAnalytics } from '@/platform/analyticsClients';
import {
  type Breadcrumb,
  type BreadcrumbHint,
  type CrashEvent,
  type EventHint,
  setCrashTag,
  startCrashReporting,
} from '@/platform/crashReporting';

const HTTP_ERROR = 'AxiosError';

export const sampleRateOf = (name = ''): number => {
  // The prefix is tested first, so 'Imp-HomeScreenLoad' gives 1 and not 0.25; a trace without a
  // name falls through to 0.05.
  if (name.startsWith('Imp-')) return 1;
  return name === 'HomeScreenLoad' ? 0.25 : 0.05;
};

/** Failures of one call are one fault, wherever in the app the call was made. */
export const groupFailedCalls = (event: CrashEvent, hint: EventHint): CrashEvent => {
  const [first] = event.exception?.values ?? [];
  if (event.level !== 'error' || first?.type !== HTTP_ERROR) return event;
  const error = hint.originalException as
    | { config?: { url?: string }; message?: string }
    | undefined;
  const url = error?.config?.url ?? '';
  const message = error?.message ?? first.value;
  // The message is part of the group, so the same address failing with two different messages
  // makes two groups. Tags are extended only if the event already has some.
  return {
    ...event,
    fingerprint: [`${first.type} ${url} ${message}`],
    tags: event.tags && { ...event.tags, transaction: url, status_code: message },
  };
};

/** Of a request only this much is kept: the rest may hold the user's data or token. */
export const withoutRequestData = (breadcrumb: Breadcrumb, hint?: BreadcrumbHint): Breadcrumb =>
  breadcrumb.category === 'xhr'
    ? {
        ...breadcrumb,
        data: {
          status: hint?.xhr?.status,
          responseUrl: hint?.xhr?.responseURL,
          method: breadcrumb.data?.method,
        },
      }
    : breadcrumb;

const tagWithAppInstance = async () => {
  // A failed lookup counts as no id, because startReporting does not await this call and nobody
  // would handle its rejection.
  const id = await firebaseAnalytics.getAppInstanceId().catch(() => null);
  if (id) setCrashTag('user_pseudo_id', id);
};

/** Once for each process, before anything is drawn. */
export const startReporting = () => {
  const { environment } = environmentConfig;
  if (environment && environment !== ENVIRONMENTS.DEV) {
    startCrashReporting({
      dsn: SentryConfig.dsn ?? '',
      environment,
      normalizeDepth: 10,
      attachStacktrace: true,
      maxBreadcrumbs: 600,
      enableAutoPerformanceTracing: true,
      tracesSampler: ({ name }) => sampleRateOf(name),
      tracePropagationTargets: ['localhost', VelmorConfig.apiBasePath],
      beforeSend: groupFailedCalls,
      beforeBreadcrumb: withoutRequestData,
    });
    void tagWithAppInstance();
  }
  facebookEvents.initialize();
};
