import { record } from '../recorder';
import { tellListeners } from './listeners';
import { createLocalReporter } from './local';
import { Scope } from './scope';
import { hasService, startService } from './service';
import { createTransaction } from './transactions';
import type {
  Breadcrumb,
  BreadcrumbHint,
  CrashReportingOptions,
  CrashUser,
  Reporter,
  Transaction,
} from './types';
import { createWaitingReporter } from './waiting';

export { onReport, type Report } from './listeners';
export { startTrace, type Trace } from './performance';
export { Scope } from './scope';
export type * from './types';

let scope = new Scope();
let reporter: Reporter = createLocalReporter(scope);

export const startCrashReporting = (options: CrashReportingOptions) => {
  if (!hasService(options)) {
    reporter = createLocalReporter(scope, options);
    return;
  }
  const waiting = createWaitingReporter();
  reporter = waiting.reporter;
  startService(options, (service) => {
    reporter = service;
    waiting.handOver(service);
  });
};

/** Back to the state before the start; for tests. */
export const resetCrashReporting = () => {
  scope = new Scope();
  reporter = createLocalReporter(scope);
};

export const currentScope = () => scope;

export const hasActiveTransaction = () => scope.getTransaction() !== undefined;

export const addBreadcrumb = (breadcrumb: Breadcrumb, hint?: BreadcrumbHint) =>
  reporter.addBreadcrumb(breadcrumb, hint);

export const captureException = (error: unknown, reportScope?: Scope) => {
  const name = (error as Partial<Error> | undefined)?.name ?? 'Error';
  tellListeners({ name: String(reportScope?.tags.errorName ?? name), error });
  reporter.captureException(error, reportScope);
};

export const captureMessage = (message: string, reportScope?: Scope) => {
  tellListeners({ name: message, error: reportScope?.extras });
  reporter.captureMessage(message, reportScope);
};

export const setCrashUser = (user: CrashUser) => {
  scope.setUser(user);
  reporter.setUser(user);
};

export const setCrashExtra = (name: string, value: unknown) => {
  scope.setExtra(name, value);
  reporter.setExtra(name, value);
};

export const setCrashTag = (name: string, value: string) => {
  scope.setTag(name, value);
  reporter.setTag(name, value);
};

/** Starts a transaction and binds it to the current scope until it finishes. */
export const startTransaction = (name: string): Transaction => {
  const boundTo = scope;
  const transaction = createTransaction(name, (finished) => {
    // A finished transaction left on the scope would keep every later one from starting.
    if (boundTo.getTransaction() === transaction) boundTo.setTransaction(undefined);
    reporter.finishTransaction(finished);
  });
  boundTo.setTransaction(transaction);
  return transaction;
};

/** Crash collection of the phone's own runtime knows the user by a separate entry. */
export const setNativeCrashUser = (id: string) => record('crashlytics', 'setUserId', id);
