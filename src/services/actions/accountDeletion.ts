import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import type { ApiError } from '@/services/api/http';
import { makeSure } from '@/services/api/makeSure';
import { deleteUserAccount, getProfile } from '@/services/api/users';
import { forgetUnsavedChanges } from '@/services/transactions/unsavedChanges';
import { dispatch, getState } from '@/store/storeRef';
import { logoutUserAndSetInitialValues } from './session';

let running: Promise<void> | undefined;

/** The end of the deletion that is under way, whether it succeeds or not. */
export const endOfDeletion = () => running;

const isAccountGone = () =>
  getProfile().then(
    () => false,
    (error: ApiError) => error.response?.status === 401,
  );

const deleteOnBackend = () =>
  makeSure(deleteUserAccount(getState().profile.id ?? ''), async () =>
    (await isAccountGone()) ? { data: undefined } : undefined,
  );

type Options = {
  /** Names the deletion in the analytics. */
  intent?: string;
  /** Takes away the screens, which would only load their data again. */
  onDeleted: () => void;
};

const deleteEverywhere = async ({ intent, onDeleted }: Options) => {
  await deleteOnBackend();
  logInfoEvent({ short_desc: 'USER_ACCOUNT_DELETED', extraParams: { intent } });
  onDeleted();
  void forgetUnsavedChanges();
  dispatch(logoutUserAndSetInitialValues());
  logDebugEvent({ short_desc: 'DeleteAccountRemoveAuthToken' });
};

/** Deletes the account with all its data, and then what this device knows of the person. */
export const deleteAccount = async (options: Options): Promise<void> => {
  const deletion = deleteEverywhere(options);
  running = deletion.catch(() => undefined);
  try {
    await deletion;
  } finally {
    running = undefined;
  }
};
