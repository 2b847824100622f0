/*
 * Initialises the browser SDK with the shared settings, a release name and quiet breadcrumbs, then
 * wraps the module as a Reporter. The start comes first, so calls through the wrapper find a
 * running client.
 */
import * as sentry from '@sentry/browser';
import identity from '@/constants/identity.json';
import { createSentryReporter, settingsOf } from './sentry';
import type { CrashReportingOptions, Reporter } from './types';

export const startSentry = (options: CrashReportingOptions): Reporter => {
  sentry.init({
    ...settingsOf(options),
    release: `velmor@${identity.version}`,
    integrations: [
      // What people click and where a link led may name them.
      sentry.breadcrumbsIntegration({ console: false, dom: false, fetch: false, history: false }),
    ],
  });
  return createSentryReporter(sentry);
};
