/*
 * Wraps the shared booking page for the review call: it prepares the address, logs the opening and
 * the booking, and hands the outcome to its parent, which decides what is shown next.
 */
import { useEffect } from 'react';
import { logInfoEvent, trackScreenOpen } from '@/services/analytics/events';
import type { CallBookingResult } from '@/services/bookings';
import { BookingPage, useInviteeUrl } from '@/shared/BookingPage';

type Props = {
  /** The booking page. */
  url: string;
  onClose: () => void;
  onSuccess: () => void;
};

export const ScheduleCallWithCpa = ({ url, onClose, onSuccess }: Props) => {
  const page = useInviteeUrl(url);
  useEffect(() => trackScreenOpen('ScheduleCalendlyCpaReview'), []);
  // The start time and the invitee's id are logged first, since onSuccess makes the parent take
  // this page away.
  const handleBooking = ({ start_time, calendly_invitee_uuid }: CallBookingResult) => {
    logInfoEvent({
      short_desc: 'ScheduleCallWithCpaSuccess',
      extraParams: { start_time, calendly_invitee_uuid },
    });
    onSuccess();
  };
  return (
    <BookingPage
      url={page}
      loader="EsignNowWebViewLoading"
      onBooked={handleBooking}
      onClose={onClose}
    />
  );
};
