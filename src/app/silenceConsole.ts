const LOGGING = ['info', 'log', 'assert', 'warn', 'debug', 'error', 'time', 'timeEnd'] as const;

/** What the app has to tell goes to its reports; the console of a device is open to others. */
export const silenceConsole = () => {
  for (const name of LOGGING) console[name] = () => {};
};
