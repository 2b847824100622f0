/*
 * Opens the scheduler for a new call or for moving a booked one. The page is generated as HTML and
 * given to `BookingPage` along with the website's base address. Bookings go straight to the owner,
 * while closing is logged first.
 */
import { useEffect, useState } from 'react';
import { CalendlyConfig, VelmorWebConfig } from '@/constants/buildConfig';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaCallData } from '@/contract/records/cpa';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import {
  type CallBookingResult,
  createSchedulingPage,
  getInviteeQuery,
  getReschedulingUrl,
} from '@/services/bookings';
import { BookingPage } from '@/shared/BookingPage';
import { getState } from '@/store/storeRef';

type Props = {
  /** The call that is booked already, if any. */
  eventData: CpaCallData;
  /** Moves that call. */
  reschedule: boolean;
  /**
   * Enters the query for a new booking only; a move relies on the invitee's id.
   */
  userPhoneNumber: string;
  onBooked: (booking: CallBookingResult) => void;
  closeCalendly: () => void;
};

export const CalendlyOverlay = (props: Props) => {
  const { eventData, reschedule, userPhoneNumber, onBooked, closeCalendly } = props;
  // Built once per mount, so a re-render cannot replace the page while the user is filling it in.
  // The form mounts a new overlay for each opening and thereby gets a fresh page.
  const [html] = useState(() =>
    createSchedulingPage(
      reschedule
        ? getReschedulingUrl(eventData.calendly_invitee_uuid)
        : `${CalendlyConfig.baseUrl}?${getInviteeQuery(getState(), userPhoneNumber)}`,
    ),
  );
  const logOpening = useEffectEvent(() => {
    // A move without an invitee id is recorded separately; the opening is tracked all the same.
    if (reschedule && !eventData.calendly_invitee_uuid)
      captureSentryEvent('RescheduleUUIDMissing', { eventData });
    trackPopUpOpen({ short_desc: 'CalendlyOpened', extraParams: { reschedule, eventData } });
  });
  // The empty list limits the log to one entry per opening.
  useEffect(() => logOpening(), []);
  const close = () => {
    logClickEvent({ short_desc: 'CloseCalendly', text: 'Close', type: CLICK_EVENT_TYPE.TEXT });
    closeCalendly();
  };
  return (
    <BookingPage
      url={VelmorWebConfig.baseUrl}
      html={html}
      hasLogo
      loader="CalendlyOverlay"
      onBooked={onBooked}
      onClose={close}
    />
  );
};
