/*
 * Times the splash screen for crash reporting, hands the user's identity to analytics and starts
 * the product analytics client. The three exports do not call one another.
 */
import { amplitideConfig } from '@/constants/buildConfig';
import { currentScope, startTrace } from '@/platform/crashReporting';
import { getTimeSinceStartup } from '@/platform/startupTime';
import { amplitudeClient, setUserPropsForAnalytics } from '@/services/analytics/sinks';
import { getName } from '@/services/userName';
import { getState } from '@/store/storeRef';
import type { AppFields } from './fields';

const METRIC = 'actualStartupTime';

/** How long people look at the splash screen. Not worth a failure. */
export const measureStart = async (app: AppFields) => {
  try {
    const trace = await startTrace('SplashScreen');
    const duration = Math.round(await getTimeSinceStartup());
    trace.putMetric(METRIC, duration);
    currentScope()
      .getTransaction()
      ?.startChild({ op: METRIC, description: METRIC, data: { duration } })
      .finish();
    // The awaits above may outlast the first paint. If it has already fired, the trace ends here;
    // if not, it stays on app, still running.
    if (app.firstPaint.hasFired()) trace.stop();
    else app.trace = trace;
  } catch {
    // The app starts all the same.
  }
};

export const identifyUser = () => {
  const state = getState();
  const { id, email } = state.profile;
  // Without an id nothing is sent. Fields from getName come last, so they win over equal names.
  if (id) setUserPropsForAnalytics({ userIdStr: String(id), userEmail: email, ...getName(state) });
};

export const startProductAnalytics = () => amplitudeClient?.init(amplitideConfig.key);
