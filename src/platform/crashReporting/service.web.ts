import identity from '@/constants/identity.json';
import { createSentryReporter, settingsOf } from './sentry';
import type { CrashReportingOptions, Reporter } from './types';

export const hasService = ({ dsn }: CrashReportingOptions) => dsn !== '';

/** Its scripts come on their own, so that nobody waits for them. */
export const startService = (
  options: CrashReportingOptions,
  onStarted: (reporter: Reporter) => void,
) => {
  import('@sentry/browser')
    .then((sentry) => {
      sentry.init({
        ...settingsOf(options),
        release: `velmor@${identity.version}`,
        integrations: [
          // What people click and where a link led may name them.
          sentry.breadcrumbsIntegration({
            console: false,
            dom: false,
            fetch: false,
            history: false,
          }),
        ],
      });
      onStarted(createSentryReporter(sentry));
    })
    .catch(() => undefined);
};
