/*
 * Keeps the state of a booked call and reports new bookings to the backend. A booking passes
 * through `report`: it is held as unreported, posted, and then taken over as the current call, or
 * left in place for `reportAgain` if the post fails. Each outcome has two forms, a change of state
 * and a notice, and `useWhenInFront` is given both.
 */
import { useState } from 'react';
import type { CpaCallData } from '@/contract/records/cpa';
import { useWhenInFront } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { postCalendlyCallDetails } from '@/services/api/cpa';
import type { CallBookingResult } from '@/services/bookings';
import { notify, notifyError } from '@/services/notices';
import { flowOf, logBooked } from '../data/flows';

export const UNREPORTED = 'Your call is booked, but we could not note it down yet.';

/** The call that is booked. The backend has to hear of each booking before it counts. */
export const useBookedCall = (known: CpaCallData, currentFlow?: string) => {
  const whenInFront = useWhenInFront();
  const [call, setCall] = useState(known);
  // A call that already has a start time counts as booked from the first render.
  const [isBooked, setIsBooked] = useState(Boolean(known.start_time));
  const [isReporting, setIsReporting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** Booked at the scheduling service, but unknown to the backend. */
  const [unreported, setUnreported] = useState<CallBookingResult>();

  const report = async (booking: CallBookingResult) => {
    // Stored before the request, so a failure still leaves something to send again. Only `show`
    // clears it.
    setUnreported(booking);
    setHasFailed(false);
    setIsReporting(true);
    try {
      const { flow } = flowOf(currentFlow);
      await postCalendlyCallDetails({ invitee_email: booking.invitee_email, flow });
      const show = () => {
        setUnreported(undefined);
        setIsBooked(true);
        setCall({
          ...call,
          calendly_invitee_uuid: booking.calendly_invitee_uuid ?? undefined,
          start_time: booking.start_time ?? undefined,
        });
      };
      whenInFront(show, () => notify({ message: 'Your video call is scheduled.' }));
      // Reads the value of the render that made this `report`, so `setIsBooked(true)` above does
      // not affect it. A first booking is logged; moving a booked call is not.
      if (!isBooked) logBooked(currentFlow);
    } catch (error) {
      captureSentryException(error, 'CalendlyPostCallDetailsFailed', { flow: currentFlow });
      whenInFront(
        () => setHasFailed(true),
        () => notifyError(UNREPORTED),
      );
    } finally {
      setIsReporting(false);
    }
  };
  return {
    call,
    isBooked,
    isReporting,
    hasFailed,
    hideFailure: () => setHasFailed(false),
    report,
    /** Present while a booking still has to be reported: another one would make a second call. */
    reportAgain: unreported && (() => report(unreported)),
  };
};
