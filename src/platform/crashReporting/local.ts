/*
 * Builds the reporter that works without the outside service, and the error summary that the
 * Sentry side uses too. Captured exceptions and messages are recorded first and then go through
 * one shared step, which adds scope and trail, asks the app's filter and records the outcome. The
 * current scope is held by reference, so tags set on it later still reach later events.
 */
import { record } from '../recorder';
import type { Scope } from './scope';
import type { Breadcrumb, CrashEvent, CrashReportingOptions, Reporter } from './types';

const SERVICE = 'crashReporting';
const DEFAULT_TRAIL = 100;

const describe = (scope?: Scope) => ({
  tags: { ...scope?.tags },
  level: scope?.level,
  extras: { ...scope?.extras },
});

/**
 * Accepts whatever was thrown. Undefined gives the name "Error" and the message "undefined"; a
 * thrown string "x" gives "Error" and "x".
 */
export const summaryOf = (error: unknown): { name: string; message: string; stack?: string } => {
  const { name, message, stack } = (error ?? {}) as Partial<Error>;
  return { name: name ?? 'Error', message: message ?? String(error), stack };
};

/**
 * Stands in for the service: every call is recorded, and what a started service would send leaves as
 * the operation "send", after the app's own filters.
 */
export const createLocalReporter = (current: Scope, options?: CrashReportingOptions): Reporter => {
  // Belongs to this reporter alone, so a newly created one begins with an empty trail.
  let trail: Breadcrumb[] = [];
  if (options) record(SERVICE, 'start', { environment: options.environment });

  const send = (own: CrashEvent, scope: Scope | undefined, originalException?: unknown) => {
    if (!options) return;
    // The report's own scope wins over the current one: tag a=1 on the current scope and a=2 on
    // the report's gives a=2. The trail is copied, so later crumbs do not change this event.
    const event: CrashEvent = {
      ...own,
      level: scope?.level ?? own.level,
      tags: { ...current.tags, ...scope?.tags },
      extra: { ...current.extras, ...scope?.extras },
      user: scope?.user ?? current.user,
      breadcrumbs: [...trail],
      environment: options.environment,
    };
    // A filter that returns null drops the event; without a filter it passes unchanged.
    const finished = options.beforeSend ? options.beforeSend(event, { originalException }) : event;
    if (finished) record(SERVICE, 'send', finished);
  };

  return {
    addBreadcrumb: (breadcrumb, hint) => {
      const kept = options?.beforeBreadcrumb
        ? options.beforeBreadcrumb(breadcrumb, hint)
        : breadcrumb;
      if (!kept) return;
      trail.push(kept);
      const limit = options?.maxBreadcrumbs ?? DEFAULT_TRAIL;
      if (trail.length > limit) trail = trail.slice(-limit);
      record(SERVICE, 'addBreadcrumb', kept);
    },
    captureException: (error, scope) => {
      // A failed request carries its headers, so only the error's summary is kept.
      const { name, message, stack } = summaryOf(error);
      record(SERVICE, 'captureException', { name, message }, describe(scope));
      const value = { type: name, value: message, stacktrace: stack };
      // The original error travels only as the filter's hint and is not part of the event.
      send({ level: 'error', exception: { values: [value] } }, scope, error);
    },
    captureMessage: (message, scope) => {
      record(SERVICE, 'captureMessage', message, describe(scope));
      send({ level: 'info', message }, scope);
    },
    // These setters only record. Their values reach events through the current scope, which the
    // callers update themselves.
    setUser: (user) => record(SERVICE, 'setUser', user),
    setExtra: (name, value) => record(SERVICE, 'setExtra', name, value),
    setTag: (name, value) => record(SERVICE, 'setTag', name, value),
    finishTransaction: (transaction) => record(SERVICE, 'finishTransaction', transaction),
  };
};
