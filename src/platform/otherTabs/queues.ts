/*
 * Keeps one queue for each name, made at its first use, so that tasks of different names do not
 * share turns.
 */
import { createTurns } from '@/constants/helpers/turns';

export type InTurnOfTabs = <T>(name: string, task: () => Promise<T>) => Promise<T>;

/** For where no other tab takes part. */
export const createQueues = (): InTurnOfTabs => {
  const queues = new Map<string, ReturnType<typeof createTurns>>();
  return (name, task) => {
    const queue = queues.get(name) ?? createTurns();
    queues.set(name, queue);
    return queue.inTurn(task);
  };
};
