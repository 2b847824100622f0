import { record } from '../recorder';
import { tellListeners } from './listeners';
import { Scope } from './scope';
import type {
  Breadcrumb,
  BreadcrumbHint,
  CrashEvent,
  CrashReportingOptions,
  CrashUser,
  SpanContext,
  Transaction,
} from './types';

export { onReport, type Report } from './listeners';
export { startTrace, type Trace } from './performance';
export { Scope } from './scope';
export type * from './types';

/**
 * Works without an account: every call is recorded as the service was given it, and what a
 * started service would send leaves as the operation "send", after the app's own filters.
 */
const SERVICE = 'crashReporting';
const DEFAULT_TRAIL = 100;

let options: CrashReportingOptions | undefined;
let trail: Breadcrumb[] = [];
let scope = new Scope();

export const startCrashReporting = (given: CrashReportingOptions) => {
  options = given;
  for (const [name, value] of Object.entries(given.initialTags ?? {})) scope.setTag(name, value);
  record(SERVICE, 'start', { environment: given.environment });
};

/** Back to the state before the start; for tests. */
export const resetCrashReporting = () => {
  options = undefined;
  trail = [];
  scope = new Scope();
};

export const currentScope = () => scope;

export const hasActiveTransaction = () => scope.getTransaction() !== undefined;

export const addBreadcrumb = (breadcrumb: Breadcrumb, hint?: BreadcrumbHint) => {
  const kept = options?.beforeBreadcrumb ? options.beforeBreadcrumb(breadcrumb, hint) : breadcrumb;
  if (!kept) return;
  trail.push(kept);
  const limit = options?.maxBreadcrumbs ?? DEFAULT_TRAIL;
  if (trail.length > limit) trail = trail.slice(-limit);
  record(SERVICE, 'addBreadcrumb', kept);
};

const send = (own: CrashEvent, reportScope: Scope | undefined, originalException?: unknown) => {
  if (!options) return;
  const event: CrashEvent = {
    ...own,
    level: reportScope?.level ?? own.level,
    tags: { ...scope.tags, ...reportScope?.tags },
    extra: { ...scope.extras, ...reportScope?.extras },
    user: reportScope?.user ?? scope.user,
    breadcrumbs: [...trail],
    environment: options.environment,
  };
  const finished = options.beforeSend ? options.beforeSend(event, { originalException }) : event;
  if (finished) record(SERVICE, 'send', finished);
};

const describe = (reportScope?: Scope) => ({
  tags: { ...reportScope?.tags },
  level: reportScope?.level,
  extras: { ...reportScope?.extras },
});

const summaryOf = (error: unknown): { name: string; message: string; stack?: string } => {
  const { name, message, stack } = (error ?? {}) as Partial<Error>;
  return { name: name ?? 'Error', message: message ?? String(error), stack };
};

export const captureException = (error: unknown, reportScope?: Scope) => {
  // A failed request carries its headers, so only the error's summary is kept.
  const { name, message, stack } = summaryOf(error);
  record(SERVICE, 'captureException', { name, message }, describe(reportScope));
  tellListeners({ name: String(reportScope?.tags.errorName ?? name), error });
  const value = { type: name, value: message, stacktrace: stack };
  send({ level: 'error', exception: { values: [value] } }, reportScope, error);
};

export const captureMessage = (message: string, reportScope?: Scope) => {
  record(SERVICE, 'captureMessage', message, describe(reportScope));
  tellListeners({ name: message, error: reportScope?.extras });
  send({ level: 'info', message }, reportScope);
};

export const setCrashUser = (user: CrashUser) => {
  scope.setUser(user);
  record(SERVICE, 'setUser', user);
};

export const setCrashExtra = (name: string, value: unknown) => {
  scope.setExtra(name, value);
  record(SERVICE, 'setExtra', name, value);
};

export const setCrashTag = (name: string, value: string) => {
  scope.setTag(name, value);
  record(SERVICE, 'setTag', name, value);
};

const startSpan = (context: SpanContext, done: (duration: number) => void) => {
  const startedAt = Date.now();
  const data = { ...context.data };
  let finished = false;
  return {
    data,
    setData: (key: string, value: unknown) => {
      data[key] = value;
    },
    finish: () => {
      if (finished) return;
      finished = true;
      done(Date.now() - startedAt);
    },
  };
};

/** Starts a transaction and binds it to the current scope until it finishes. */
export const startTransaction = (firstName: string): Transaction => {
  let name = firstName;
  const spans: (SpanContext & { duration: number })[] = [];
  const boundTo = scope;
  const own = startSpan({}, (duration) => {
    // A finished transaction left on the scope would keep every later one from starting.
    if (boundTo.getTransaction() === transaction) boundTo.setTransaction(undefined);
    record(SERVICE, 'finishTransaction', name, { spans, duration, data: own.data });
    const rate = options?.tracesSampler?.({ name }) ?? 0;
    if (Math.random() < rate) record(SERVICE, 'sendTransaction', name);
  });
  const transaction: Transaction = {
    get name() {
      return name;
    },
    setName: (next) => {
      name = next;
    },
    setData: own.setData,
    finish: own.finish,
    startChild: (context) => {
      const child = startSpan(context, (duration) =>
        spans.push({ ...context, data: child.data, duration }),
      );
      return { setData: child.setData, finish: child.finish };
    },
  };
  boundTo.setTransaction(transaction);
  record(SERVICE, 'startTransaction', firstName);
  return transaction;
};

/** Crash collection of the phone's own runtime knows the user by a separate entry. */
export const setNativeCrashUser = (id: string) => record('crashlytics', 'setUserId', id);
