/*
 * Texts that an error page falls back on when given none.
 */
import { SUPPORT_MAILBOX } from '@/constants/support';

export const GENERIC_ERROR = {
  title: 'An Error Occurred',
  subTitle: `Something is wrong on our end. Please retry. If the problem persists, please reach out to ${SUPPORT_MAILBOX}`,
};
