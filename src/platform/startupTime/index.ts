type WithStartUp = { rnStartupTiming?: { startTime?: number | null } };

/** Phones tell when the process began; a browser's clock starts with the page. */
const startedAt = (): number =>
  (performance as unknown as WithStartUp).rnStartupTiming?.startTime ?? 0;

/** Milliseconds since the app's process, or its page, was started. */
export const getTimeSinceStartup = async (): Promise<number> => performance.now() - startedAt();
