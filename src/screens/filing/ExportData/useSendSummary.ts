/*
 * Sends the request and tracks it as idle, sending or failed. The year is read once at the start,
 * so the log entry and the request agree even if the selection changes meanwhile. The outcome is
 * shown by the screen if it is in front, and by a notice otherwise.
 */
import { useState } from 'react';
import { useWhenInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { setUserHasExportedData } from '@/services/actions/bookkeeping';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { submitExportData } from '@/services/api/taxEngine';
import { notify, notifyError } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';
import { showAlone } from './exportRoutes';

/** Has the backend e-mail the report of the selected year. */
export const useSendSummary = () => {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const [status, setStatus] = useState<'idle' | 'sending' | 'failed'>('idle');

  const sendSummary = async (otherEmail: string) => {
    const year = getState().appYear;
    setStatus('sending');
    // Whose address it is, is nobody's business.
    logInfoEvent({
      short_desc: 'SendEmail',
      extraParams: { year, otherEmail: otherEmail !== '' },
    });
    try {
      await submitExportData({ year, other_email: otherEmail });
    } catch (error) {
      captureSentryException(error, 'ExportDataSendEmailFailure');
      whenInFront(
        () => setStatus('failed'),
        () => notifyError('Your summary could not be sent. Please try again.'),
      );
      return;
    }
    setStatus('idle');
    whenInFront(
      () => showAlone(navigation, 'ExportSuccess'),
      () => notify({ message: 'Your summary was sent.' }),
    );
    // Reached only after the request has succeeded, because the catch block returns. It does not
    // depend on whether the screen is still in front.
    dispatch(setUserHasExportedData(true));
  };

  return {
    isSending: status === 'sending',
    hasFailed: status === 'failed',
    sendSummary,
    forgetFailure: () => setStatus('idle'),
  };
};
