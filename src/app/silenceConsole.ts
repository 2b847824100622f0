import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { onReport } from '@/platform/crashReporting';

const LOGGING = ['info', 'log', 'assert', 'warn', 'debug', 'error', 'time', 'timeEnd'] as const;

/** What the app has to tell goes to its reports; the console of a device is open to others. */
export const silenceConsole = () => {
  for (const name of LOGGING) console[name] = () => {};
};

/** Must run before the console falls silent. */
export const showReportsToDevelopers = () => {
  if (environmentConfig.environment !== ENVIRONMENTS.DEV) return;
  const write = console.error.bind(console);
  onReport(({ name, error }) => write(name, error));
};
