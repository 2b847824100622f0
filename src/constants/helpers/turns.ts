/** Tasks given to the returned function run one after the other, also after one has failed. */
export const createTurns = () => {
  let last: Promise<unknown> = Promise.resolve();
  const inTurn = <T>(task: () => Promise<T>): Promise<T> => {
    const done = last.then(task);
    last = done.catch(() => undefined);
    return done;
  };
  return { inTurn, settled: () => last };
};
