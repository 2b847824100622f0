/** Something that happens once, and for which others wait. */
export type Signal = { fire: () => void; fired: Promise<void>; hasFired: () => boolean };

export const createSignal = (): Signal => {
  let hasFired = false;
  let resolve = () => {};
  const fired = new Promise<void>((done) => {
    resolve = done;
  });
  return {
    fired,
    hasFired: () => hasFired,
    fire: () => {
      hasFired = true;
      resolve();
    },
  };
};
