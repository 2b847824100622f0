export const sleep = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** A whole number from `min` up to, but never, `max`. */
export const getRandomNumberBetween = (min: number, max: number): number =>
  min + Math.floor(Math.random() * (max - min));

/** Milliseconds that only run forward, also while somebody sets the device's clock. */
export const steadyNow = (): number => performance.now();

/** Also once the clock has been set back: what it noted before may lie far ahead. */
export const isFresh = (since: number, duration: number, now = Date.now()): boolean =>
  Math.abs(now - since) <= duration;

export const getSecondsSinceEpoch = (): number => Math.floor(Date.now() / 1000);
