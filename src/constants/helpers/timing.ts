export const sleep = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** A whole number from `min` up to, but never, `max`. */
export const getRandomNumberBetween = (min: number, max: number): number =>
  min + Math.floor(Math.random() * (max - min));

/** Milliseconds that only run forward, also while somebody sets the device's clock. */
export const steadyNow = (): number => performance.now();

export const getSecondsSinceEpoch = (): number => Math.floor(Date.now() / 1000);
