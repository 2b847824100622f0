import { notify, notifyError } from '@/services/notices';

/** For who has left a step before its answer was saved. */
export const notifySaved = () => notify({ message: 'Your answer was saved.' });

/** Tells of a save that failed; the step stays as it is, so that it can be tried again. */
export const notifyNotSaved = () => notifyError('This could not be saved. Please try again.');
