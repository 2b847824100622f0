/*
 * Shows the booking page for the link it is given, after `useInviteeUrl` has prepared the address.
 * A booking is logged here and then passed to the owner, which decides when to close.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { logInfoEvent, trackPopUpOpen } from '@/services/analytics/events';
import type { CallBookingResult } from '@/services/bookings';
import { BookingPage, useInviteeUrl } from '@/shared/BookingPage';

type Props = {
  /** The booking page. */
  url: string;
  onSuccess: (booking: CallBookingResult) => void;
  onClose: () => void;
};

export const CalendlyOverlay = ({ url, onSuccess, onClose }: Props) => {
  const page = useInviteeUrl(url);
  // `useFocusEffect` runs again whenever its callback changes, so the memoised callback keeps
  // re-renders from counting as new openings.
  useFocusEffect(
    useCallback(() => trackPopUpOpen({ short_desc: 'PlanRenewal_CalendlyOverlay' }), []),
  );
  const handleBooking = (booking: CallBookingResult) => {
    const { start_time, calendly_invitee_uuid } = booking;
    logInfoEvent({
      short_desc: 'CalendlyOverlaySuccess',
      extraParams: { start_time, calendly_invitee_uuid },
    });
    onSuccess(booking);
  };
  return <BookingPage url={page} onBooked={handleBooking} onClose={onClose} />;
};
