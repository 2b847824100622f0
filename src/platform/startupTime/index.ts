type WithStartUp = { rnStartupTiming?: { startTime?: number | null } };

const loadedAt = performance.now();

/** A browser's clock starts with the page; a phone's has run since the phone itself was started. */
const startedAt = (): number => {
  const { rnStartupTiming } = performance as unknown as WithStartUp;
  return rnStartupTiming ? (rnStartupTiming.startTime ?? loadedAt) : 0;
};

/** Milliseconds since the app's process, or its page, was started. */
export const getTimeSinceStartup = async (): Promise<number> => performance.now() - startedAt();
