import type { CrashReportingOptions, Reporter } from './types';

export const hasService = ({ dsn }: CrashReportingOptions) => dsn !== '';

/** Its scripts come on their own, so that nobody waits for them. */
export const startService = (
  options: CrashReportingOptions,
  onStarted: (reporter: Reporter) => void,
) => {
  import('./browser')
    .then(({ startSentry }) => onStarted(startSentry(options)))
    .catch(() => undefined);
};
