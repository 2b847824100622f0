/*
 * Connects the app's reporting to a Sentry package, for phones and browsers alike. The settings
 * place the app's filters and the privacy rules in the SDK's hooks, so they also meet events and
 * crumbs that the SDK gathers itself. The reporter translates the app's calls into SDK calls and
 * reduces some values before they enter it. An error thus passes asError first, then the SDK, then
 * filterEvent and finally cleanEvent.
 */
import type {
  BrowserOptions,
  ErrorEvent,
  EventHint,
  Breadcrumb as SentBreadcrumb,
} from '@sentry/browser';
import { summaryOf } from './local';
import { hideInText, withoutPersonalData } from './privacy';
import type { CrashReportingOptions, FinishedSpan, Reporter } from './types';

/** What the service's packages for phones and for browsers have in common. */
type Sentry = Pick<
  typeof import('@sentry/browser'),
  | 'addBreadcrumb'
  | 'captureException'
  | 'captureMessage'
  | 'setExtra'
  | 'setTag'
  | 'setUser'
  | 'startInactiveSpan'
>;

/**
 * Derived from the hook's own signature, so it follows the type that the package declares.
 */
type TransactionEvent = Parameters<NonNullable<BrowserOptions['beforeSendTransaction']>>[0];

/**
 * Absent messages and data stay absent; only those present are cleaned.
 */
const cleanBreadcrumb = (breadcrumb: SentBreadcrumb): SentBreadcrumb => ({
  ...breadcrumb,
  message: breadcrumb.message && hideInText(breadcrumb.message),
  data: breadcrumb.data && withoutPersonalData(breadcrumb.data),
});

/**
 * Fields not named here pass as they are. Of the request only the User-Agent header is left, and
 * of the user only the id.
 */
const cleanEvent = (event: ErrorEvent): ErrorEvent => ({
  ...event,
  message: event.message && hideInText(event.message),
  exception: event.exception && {
    values: event.exception.values?.map((value) => ({
      ...value,
      value: value.value && hideInText(value.value),
    })),
  },
  extra: event.extra && withoutPersonalData(event.extra),
  breadcrumbs: event.breadcrumbs?.map(cleanBreadcrumb),
  // The browser's name stays: faults may be its own.
  request: event.request?.headers && {
    headers: { 'User-Agent': event.request.headers['User-Agent'] },
  },
  user: event.user && { id: event.user.id },
});

/**
 * Request and breadcrumbs are dropped whole; span descriptions and data are cleaned one by one.
 */
const cleanTransaction = (event: TransactionEvent): TransactionEvent => ({
  ...event,
  request: undefined,
  user: event.user && { id: event.user.id },
  breadcrumbs: undefined,
  spans: event.spans?.map((span) => ({
    ...span,
    description: span.description && hideInText(span.description),
    data: withoutPersonalData(span.data) as typeof span.data,
  })),
});

/**
 * Shows the app's filter a small copy of the event and takes back only fingerprint and tags. A
 * message or level changed by the filter therefore has no effect on what is sent.
 */
const filterEvent = (options: CrashReportingOptions, event: ErrorEvent, hint: EventHint) => {
  // The causes of an error stand before it.
  const thrown = event.exception?.values?.at(-1);
  // Tag values may be numbers or booleans. As text they fit the filter's type and can be compared
  // with its result below.
  const tags: Record<string, string> = Object.fromEntries(
    Object.entries(event.tags ?? {}).map(([name, value]) => [name, String(value)]),
  );
  const filtered = options.beforeSend?.(
    {
      level: event.level,
      message: event.message,
      exception: thrown && { values: [{ type: thrown.type ?? '', value: thrown.value ?? '' }] },
      tags,
      fingerprint: event.fingerprint,
    },
    hint,
  );
  // Null drops the event. Undefined, as when no filter is set, keeps the event's own fingerprint
  // and tags. A result without tags leaves the event with none.
  if (filtered === null) return null;
  const { fingerprint, tags: finalTags = {} } = filtered ?? { ...event, tags };
  // What the filter adds comes from the failed call; the other tags are the app's own.
  const cleanTags = Object.entries(finalTags).map(([name, value]) => [
    name,
    value === tags[name] ? value : hideInText(value),
  ]);
  // Cleaning follows the filter, so the filter can still decide by the full message.
  return cleanEvent({
    ...event,
    fingerprint: fingerprint?.map(hideInText),
    tags: Object.fromEntries(cleanTags),
  });
};

/** The settings that do not depend on where the app runs. */
export const settingsOf = (options: CrashReportingOptions) =>
  ({
    dsn: options.dsn,
    environment: options.environment,
    sendDefaultPii: false,
    maxBreadcrumbs: options.maxBreadcrumbs,
    normalizeDepth: options.normalizeDepth,
    attachStacktrace: options.attachStacktrace,
    // Without a sampler the rate is 0 and no trace is sampled.
    tracesSampler: ({ name }) => options.tracesSampler?.({ name }) ?? 0,
    beforeBreadcrumb: (breadcrumb, hint) => {
      const kept = options.beforeBreadcrumb?.(breadcrumb, hint);
      // The filter may drop the crumb or change its other fields, but the message remains the one
      // that the SDK passed in.
      return kept === null
        ? null
        : cleanBreadcrumb({ ...breadcrumb, ...kept, message: breadcrumb.message });
    },
    beforeSend: (event, hint) => filterEvent(options, event, hint),
    beforeSendTransaction: cleanTransaction,
  }) satisfies BrowserOptions;

/** An answer that was thrown instead of an error would be sent with all that it holds. */
const asError = (error: unknown): Error => {
  // Real errors pass with their own stack and causes. Of a thrown { name, message, headers } only
  // name and message survive; a missing stack replaces the one made here, which would point to
  // this function.
  if (error instanceof Error) return error;
  const { name, message, stack } = summaryOf(error);
  return Object.assign(new Error(message), { name, stack });
};

export const createSentryReporter = (sentry: Sentry): Reporter => ({
  addBreadcrumb: ({ message, ...breadcrumb }, hint) =>
    // Some tell an amount by their message alone.
    sentry.addBreadcrumb(
      { ...breadcrumb, message: typeof message === 'number' ? undefined : message },
      hint,
    ),
  captureException: (error, scope) => {
    sentry.captureException(asError(error), {
      level: scope?.level,
      tags: scope?.tags,
      extra: scope?.extras,
    });
  },
  captureMessage: (message, scope) => {
    sentry.captureMessage(message, {
      level: scope?.level ?? 'info',
      tags: scope?.tags,
      extra: scope?.extras,
    });
  },
  setUser: ({ id }) => sentry.setUser({ id }),
  // The privacy rules judge a value by its name, so it is wrapped under that name and taken out
  // again: an extra called "email" comes out as "[hidden]".
  setExtra: (name, value) => sentry.setExtra(name, withoutPersonalData({ [name]: value })[name]),
  setTag: (name, value) => sentry.setTag(name, value),
  // The transaction is already over when it arrives here, so it is rebuilt from the noted start
  // and end times.
  finishTransaction: ({ name, spans, ...own }) => {
    const start = (span: FinishedSpan, spanName: string) => ({
      name: hideInText(spanName),
      op: span.op,
      startTime: span.startedAt,
      attributes: withoutPersonalData(span.data ?? {}) as Record<string, string | number>,
    });
    // Both options make it a root of its own, even if another span is active at this moment.
    const transaction = sentry.startInactiveSpan({
      ...start(own, name),
      forceTransaction: true,
      parentSpan: null,
    });
    // Children are ended before the root, because the SDK gathers the finished ones when the root
    // ends.
    for (const span of spans) {
      const context = start(span, span.description ?? span.op ?? name);
      sentry.startInactiveSpan({ ...context, parentSpan: transaction }).end(span.endedAt);
    }
    transaction.end(own.endedAt);
  },
});
