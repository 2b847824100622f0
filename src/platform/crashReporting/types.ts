export type SeverityLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug';
export type Data = Record<string, unknown>;

export type Breadcrumb = {
  message?: string | number;
  category?: string;
  level?: SeverityLevel;
  data?: Data;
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
  dsn: string;
  environment: string;
  maxBreadcrumbs?: number;
  normalizeDepth?: number;
  attachStacktrace?: boolean;
  enableAutoPerformanceTracing?: boolean;
  tracePropagationTargets?: (string | RegExp)[];
  tracesSampler?: (context: { name?: string }) => number;
  beforeSend?: (event: CrashEvent, hint: EventHint) => CrashEvent | null;
  beforeBreadcrumb?: (breadcrumb: Breadcrumb, hint?: BreadcrumbHint) => Breadcrumb | null;
  initialTags?: Record<string, string>;
};

export type SpanContext = { op?: string; description?: string; data?: Data };

export interface Span {
  setData(key: string, value: unknown): void;
  finish(): void;
}

export interface Transaction extends Span {
  readonly name: string;
  setName(name: string): void;
  startChild(context: SpanContext): Span;
}
