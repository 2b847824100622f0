import { withinTime } from '@/constants/helpers/withinTime';
import { logInfoEvent } from '@/services/analytics/events';
import { currentLogoutCount } from '@/services/api/logoutCount';
import { saveOpenChanges } from '@/services/transactions/changeJournal';
import { forgetUnsavedChanges } from '@/services/transactions/unsavedChanges';
import { dispatch } from '@/store/storeRef';

import { setMachineRestartTime } from './bookkeeping';
import { logoutUserAndSetInitialValues } from './session';
import { endYearLook } from './yearLook';

/** Somebody who wants to leave waits no longer than this for a slow save. */
const PATIENCE = 5000;
/** Most decisions are saved long before: nothing flashes up for them. */
const QUIET_TIME = 400;

export type LogOutStep =
  | { name: 'none' }
  | { name: 'saving' }
  | { name: 'asking'; unsaved: number; answer: (logsOut: boolean) => void };

const none: LogOutStep = { name: 'none' };
let step: LogOutStep = none;
let isRunning = false;
const listeners = new Set<() => void>();

const show = (next: LogOutStep) => {
  step = next;
  for (const listener of [...listeners]) listener();
};

/** For the one dialog that speaks for every log-out. */
export const logOutSteps = {
  current: () => step,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

const mayLose = (unsaved: number) =>
  new Promise<boolean>((answer) => show({ name: 'asking', unsaved, answer }));

const isFreeToGo = async () => {
  const session = currentLogoutCount();
  const timer = setTimeout(() => show({ name: 'saving' }), QUIET_TIME);
  try {
    const unsaved = await saveOpenChanges(PATIENCE);
    clearTimeout(timer);
    // The answer to a save may have ended the session meanwhile.
    if (session !== currentLogoutCount()) return false;
    return unsaved === 0 || (await mayLose(unsaved));
  } finally {
    clearTimeout(timer);
    show(none);
  }
};

/**
 * What every "Log out" calls. Saves the decisions that are on their way first; should some be lost,
 * the person decides. Tells whether they have gone; the app then opens anew by itself.
 */
export const logOut = async (): Promise<boolean> => {
  if (isRunning) return false;
  isRunning = true;
  try {
    if (!(await isFreeToGo())) return false;
    await withinTime(dispatch(endYearLook()), PATIENCE).catch(() => undefined);
  } finally {
    isRunning = false;
  }
  void forgetUnsavedChanges();
  dispatch(logoutUserAndSetInitialValues());
  dispatch(setMachineRestartTime());
  logInfoEvent({ short_desc: 'user_logged_out' });
  return true;
};
