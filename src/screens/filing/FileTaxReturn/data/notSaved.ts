import { notifyError } from '@/services/notices';

/** Tells of a save that failed; the step stays as it is, so that it can be tried again. */
export const notifyNotSaved = () => notifyError('This could not be saved. Please try again.');
