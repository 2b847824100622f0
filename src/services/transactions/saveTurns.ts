import { withinTime } from '@/constants/helpers/withinTime';
import { inTurnOfTabs } from '@/platform/otherTabs';
import { currentLogoutCount, untilLogout } from '@/services/api/logoutCount';
import { getState } from '@/store/storeRef';

let saving = { session: currentLogoutCount(), last: Promise.resolve<unknown>(undefined) };

/**
 * One change after the other, in all tabs together, else an older one could arrive after a newer.
 * Nobody waits for a save that hangs from an earlier session.
 */
export const inTurn = async <T>(task: () => Promise<T>): Promise<T> => {
  let result: Promise<T> | undefined;
  const turn = inTurnOfTabs(`changes of ${getState().profile.id}`, async () => {
    result = task();
    await Promise.race([result.catch(() => undefined), untilLogout()]);
  });
  const done = turn.then(() => result as Promise<T>);
  saving = { session: currentLogoutCount(), last: done.catch(() => undefined) };
  return done;
};

const PATIENCE_MS = 10_000;

/** Changes that are made from now on are sent once this is over, however it ends. */
export const sendChangesAfter = (task: Promise<unknown>) =>
  void inTurn(() => withinTime(task, PATIENCE_MS).catch(() => undefined));

/** Resolves once the backend has answered every change made so far. */
export const allChangesAnswered = async () => {
  if (saving.session === currentLogoutCount()) await saving.last;
};
