/*
 * Starts the phone's Sentry package once the tracking question is answered. The package is loaded,
 * initialised and only then handed on as a Reporter, so calls replayed by the receiver reach a
 * running SDK.
 */
import { hasNativePart } from '../nativePart';
import { afterTrackingAnswer } from '../trackingPermission';
import { createSentryReporter, settingsOf } from './sentry';
import type { CrashReportingOptions, Reporter } from './types';

export const hasService = ({ dsn }: CrashReportingOptions) =>
  dsn !== '' && hasNativePart('RNSentry');

/** The system itself reports each request too, with all that it asks for. */
const NATIVE_SETTINGS = { enableNetworkBreadcrumbs: false };

export const startService = (
  options: CrashReportingOptions,
  onStarted: (reporter: Reporter) => void,
) =>
  afterTrackingAnswer(() => {
    // An import at the top would run the package's code before the answer, and even where its
    // native part is absent.
    const sentry = require('@sentry/react-native') as typeof import('@sentry/react-native');
    sentry.init({
      ...settingsOf(options),
      ...NATIVE_SETTINGS,
      enableAutoPerformanceTracing: options.enableAutoPerformanceTracing,
      tracePropagationTargets: options.tracePropagationTargets,
      integrations: [sentry.breadcrumbsIntegration({ console: false })],
    });
    onStarted(createSentryReporter(sentry));
  });
