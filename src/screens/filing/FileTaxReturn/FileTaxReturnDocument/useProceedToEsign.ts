/*
 * Runs the step from reading the return to signing it: read the current status, write the new one,
 * read again, then send the event that moves the flow on. The requests run strictly one after
 * another, and a failure in any of them ends the sequence with a report and a notice instead of
 * the event.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { EsignReviewData } from '@/contract/records/taxFiling';
import { useWhenInFront } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { updateReviewEsignDocStatus } from '@/services/api/taxEngine';
import { navigateToTaxProgressScreen } from '../data/navigateToTaxProgressScreen';
import { notifyNotSaved } from '../data/notSaved';
import { SCREEN_EVENT } from '../data/vocabulary';
import { type SendFilingEvent, useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { FilingNavigation } from '../flow';

type Options = {
  navigation: FilingNavigation;
  sendFilingEvent: SendFilingEvent;
  /**
   * Has to resolve with the fresh data, because proceed decides by the status in it and not by
   * what was held before.
   */
  reload: () => Promise<Partial<EsignReviewData>>;
};

/** Opens the signing page, once the backend knows that the signature begins. */
export const useProceedToEsign = ({ navigation, sendFilingEvent, reload }: Options) => {
  const whenInFront = useWhenInFront();
  const { appYear } = useFileTaxReturnContext();
  const [isPreparing, setIsPreparing] = useState(false);

  const proceed = async () => {
    logClickEvent({
      short_desc: 'click_proceed_to_esign',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Proceed to e-sign',
      platformsInfo: { uxcam: true },
    });
    setIsPreparing(true);
    try {
      // It may have been signed on a computer meanwhile; that must not be undone.
      const { status } = await reload();
      // An accepted return leaves here before anything is written; the finally block still runs
      // and ends the preparing state.
      if (status === 'ACCEPTED') return whenInFront(() => navigateToTaxProgressScreen(navigation));
      await updateReviewEsignDocStatus({ year: appYear, status: 'E_SIGN' });
      await reload();
      whenInFront(() => sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK));
    } catch (error) {
      captureSentryException(error, 'FailedGotoEsign');
      notifyNotSaved();
    } finally {
      setIsPreparing(false);
    }
  };
  return { isPreparing, proceed };
};
