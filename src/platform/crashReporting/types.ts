/*
 * Describes the data that the reporting code passes around: what the app hands in, what filters
 * see and what a Reporter must accept. Scope is imported as a type only, because its module takes
 * types from here and a real import would form a circle.
 */
import type { Scope } from './scope';

export type SeverityLevel = 'fatal' | 'error' | 'warning' | 'log' | 'info' | 'debug';
export type Data = Record<string, unknown>;

export type Breadcrumb = {
  /**
   * A number is left out on the way to Sentry; the local reporter keeps it.
   */
  message?: string | number;
  category?: string;
  level?: SeverityLevel;
  data?: Data;
  /** In seconds; by default that of its arrival. */
  timestamp?: number;
};

export type CrashUser = { id: string };

export type CrashEvent = {
  message?: string;
  level?: SeverityLevel;
  exception?: { values: { type: string; value: string; stacktrace?: string }[] };
  tags?: Record<string, string>;
  extra?: Data;
  user?: CrashUser;
  fingerprint?: string[];
  breadcrumbs?: Breadcrumb[];
  environment?: string;
};

export type EventHint = { originalException?: unknown };
export type BreadcrumbHint = { xhr?: { status?: number; responseURL?: string } };

export type CrashReportingOptions = {
  /** Without it nothing leaves the device. */
  dsn: string;
  environment: string;
  /**
   * The local reporter keeps 100 when this is absent.
   */
  maxBreadcrumbs?: number;
  normalizeDepth?: number;
  attachStacktrace?: boolean;
  enableAutoPerformanceTracing?: boolean;
  tracePropagationTargets?: (string | RegExp)[];
  tracesSampler?: (context: { name?: string }) => number;
  /**
   * Null drops the event. The local reporter records the whole result, while the Sentry side takes
   * only its fingerprint and tags.
   */
  beforeSend?: (event: CrashEvent, hint: EventHint) => CrashEvent | null;
  /**
   * Null drops the crumb.
   */
  beforeBreadcrumb?: (breadcrumb: Breadcrumb, hint?: BreadcrumbHint) => Breadcrumb | null;
};

export type SpanContext = { op?: string; description?: string; data?: Data };

export interface Span {
  setData(key: string, value: unknown): void;
  /**
   * Only the first call counts; later ones do nothing.
   */
  finish(): void;
}

export interface Transaction extends Span {
  /**
   * Changed through setName; the name held at the finish is the one reported.
   */
  readonly name: string;
  setName(name: string): void;
  startChild(context: SpanContext): Span;
}

/**
 * Both times are in milliseconds, unlike a breadcrumb's timestamp.
 */
export type FinishedSpan = SpanContext & { startedAt: number; endedAt: number };
/**
 * A child enters the list when it finishes, so the order is that of finishing, not of starting.
 */
export type FinishedTransaction = FinishedSpan & { name: string; spans: FinishedSpan[] };

/** Takes all that is reported: the outside service, or what stands in for it. */
export interface Reporter {
  addBreadcrumb(breadcrumb: Breadcrumb, hint?: BreadcrumbHint): void;
  captureException(error: unknown, scope?: Scope): void;
  captureMessage(message: string, scope?: Scope): void;
  setUser(user: CrashUser): void;
  setExtra(name: string, value: unknown): void;
  setTag(name: string, value: string): void;
  finishTransaction(transaction: FinishedTransaction): void;
}
