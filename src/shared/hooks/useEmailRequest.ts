/*
 * Wraps one API call in the state a screen needs: a busy flag, and the props of an error overlay
 * that closes by its own button.
 */
import { useState } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { useWhenInFront } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { sendEmailRequestCsv } from '@/services/api/transactions';
import { notifyError } from '@/services/notices';

/** Asks for the e-mail to which the user replies with the statements. */
export const useEmailRequest = (
  params: Parameters<typeof sendEmailRequestCsv>[0],
  onSent: () => void,
) => {
  const whenInFront = useWhenInFront();
  const [isRequesting, setIsRequesting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const request = async () => {
    setIsRequesting(true);
    // A new try takes away the overlay of the one before.
    setHasFailed(false);
    try {
      await sendEmailRequestCsv(params);
      // Still inside the try, so that an exception thrown here is handled like a failed request.
      onSent();
    } catch (error) {
      whenInFront(
        () => setHasFailed(true),
        () => notifyError('The email could not be sent. Please try again.'),
      );
      captureSentryException(error, 'RequestEmailError');
    }
    // Reached after a failure too, since the catch does not throw again.
    setIsRequesting(false);
  };
  return {
    request,
    isRequesting,
    overlayProps: {
      overlayType: OVERLAY_TYPE.ERROR,
      isVisible: hasFailed,
      buttonTitle: 'Go back',
      onButtonPress: () => setHasFailed(false),
    },
  };
};
