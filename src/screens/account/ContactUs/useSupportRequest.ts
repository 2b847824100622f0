/*
 * Turns the outcome of a support request into a boolean, so that callers need no catch, and keeps
 * the flags for loading and failure.
 */
import { useState } from 'react';
import { useWhenInFront } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { postHelpPopUpQueries } from '@/services/api/users';
import { notifyError } from '@/services/notices';

/** Sends a text to the support team and says whether it has arrived. */
export const useSupportRequest = () => {
  const whenInFront = useWhenInFront();
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const send = async (query: string) => {
    setIsSending(true);
    try {
      await postHelpPopUpQueries({ query, usecase: 'CONTACT_US_QUERY' });
      return true;
    } catch (error) {
      // The error overlay belongs to the screen and serves only while that is in front; otherwise
      // a notice tells the user.
      whenInFront(
        () => setHasFailed(true),
        () => notifyError('Your message could not be sent. Please try again.'),
      );
      captureSentryException(error, 'ContactUs');
      return false;
    } finally {
      // Runs after both returns, so the loader ends on failure too.
      setIsSending(false);
    }
  };
  return { isSending, hasFailed, send, forgetFailure: () => setHasFailed(false) };
};
