/*
 * Sends a routine to the server or has it deleted, and keeps a status that the summary renders. In
 * both actions the request comes first and the store follows on success, so a failed request
 * leaves the stored routine as it was. The result is told on this screen while it is in front, and
 * otherwise by a notice.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useWhenInFront } from '@/kit/hooks';
import type { AppNavigation } from '@/kit/navigation/types';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException, webengageTrackEvent } from '@/services/analytics/sinks';
import { deleteReminder, postReminder } from '@/services/api/reminders';
import { notify, notifyError } from '@/services/notices';
import {
  addManageReminderAction,
  deleteManageReminderAction,
} from '@/services/reviewRoutine/actions';
import type { ExpenseReminderForm } from '@/services/reviewRoutine/routine';
import { formatManageReminderUILogicToDBPayload } from '@/services/reviewRoutine/serverFormat';
import { dispatch, getState } from '@/store/storeRef';
import type { FallBack } from '../routes';

const SCREEN = 'velmor.ManageReminder.ActionScreen';
/** A quick deletion shows no loader, and on iOS a dialog must have closed before the next opens. */
const LOADER_AFTER_MS = 100;

/** Saves and deletes the routine; each ends on a screen that says so. */
export const useRoutineActions = (navigation: AppNavigation, fallBack?: FallBack) => {
  const whenInFront = useWhenInFront();
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');

  const fail = (error: unknown, errorName: string, what: 'saved' | 'deleted') => {
    captureSentryException(error, errorName);
    whenInFront(
      () => setStatus('failed'),
      () => notifyError(`Your routine could not be ${what}. Please try again.`),
    );
  };

  const commit = async (routine: ExpenseReminderForm) => {
    setStatus('loading');
    try {
      await postReminder(formatManageReminderUILogicToDBPayload(routine));
    } catch (error) {
      fail(error, 'handleCommitToRoutine', 'saved');
      return;
    }
    logClickEvent({
      short_desc: 'ReminderCommit',
      text: 'Start routine',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    webengageTrackEvent('ReminderCommit');
    // Has to be read before the dispatch, which fills in after. An empty after means a first
    // routine and leads to 'created', one such as RECEIVING PAYCHECK to 'updated'.
    const isUpdate = Boolean(getState().manageReminder.after);
    dispatch(addManageReminderAction(routine));
    setStatus('idle');
    // Passing fallBack on lets the Continue button of the next screen call it.
    whenInFront(
      () => navigation.replace(SCREEN, { actionScreenType: 'congrats', isUpdate, fallBack }),
      () => notify({ message: 'Your routine was saved.' }),
    );
  };

  const remove = async () => {
    const loader = setTimeout(() => setStatus('loading'), LOADER_AFTER_MS);
    try {
      await deleteReminder();
    } catch (error) {
      fail(error, 'handleDeleteReminderError', 'deleted');
      return;
    } finally {
      // Runs on failure too, despite the return; a loader still pending would otherwise overwrite
      // the failed or idle status.
      clearTimeout(loader);
    }
    setStatus('idle');
    whenInFront(
      () => navigation.replace(SCREEN, { actionScreenType: 'deleteSuccess', fallBack }),
      () => notify({ message: 'Your routine was deleted.' }),
    );
    // Empties after, so that the next routine saved counts as created.
    dispatch(deleteManageReminderAction());
  };

  // retry sends nothing: it takes the overlay away, and the user presses the button again.
  return { status, commit, remove, retry: () => setStatus('idle') };
};
