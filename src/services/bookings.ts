import { SchedulingConfig, VelmorWebConfig } from '@/constants/buildConfig';
import {
  getFormattedPhoneNumberUS,
  getOnlyDigitsFromPhoneNumberUS,
} from '@/constants/helpers/formats';
import type { RootState } from '@/store/rootState';
import { selectEmail } from '@/store/selectors/user';
import { getName } from './userName';

export type CallBookingResult = {
  invitee_email: string | null;
  /** ISO date-time. */
  start_time: string | null;
  calendly_invitee_uuid: string | null;
};

const hostOf = (address: string) => {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
};

/** After a booking the scheduling service sends people to our website, with the call in the address. */
export const readBooking = (address: string): CallBookingResult | undefined => {
  const host = SchedulingConfig.redirectHost ?? hostOf(VelmorWebConfig.baseUrl);
  if (!host || hostOf(address) !== host) return undefined;
  const { searchParams } = new URL(address);
  const booking = {
    invitee_email: searchParams.get('invitee_email'),
    start_time: searchParams.get('event_start_time'),
    calendly_invitee_uuid: searchParams.get('invitee_uuid'),
  };
  // The booking page may link to any other page of the website.
  return Object.values(booking).some(Boolean) ? booking : undefined;
};

/** Fills the form of the booking page in with what is known of the user; `phone` as it was typed. */
export const getInviteeQuery = (
  state: RootState,
  phone = getFormattedPhoneNumberUS(state.profile.phoneNumber),
) => {
  const { firstName, lastName } = getName(state);
  const email = encodeURIComponent(selectEmail(state) ?? '');
  const name = [firstName, lastName].map(encodeURIComponent).join('%20');
  return `name=${name}&email=${email}&a1=${getOnlyDigitsFromPhoneNumberUS(phone) ?? ''}`;
};

export const getReschedulingUrl = (inviteeId = '') =>
  `${SchedulingConfig.reschedulingUrl}/${encodeURIComponent(inviteeId)}`;

const escapeAttribute = (text: string) =>
  text.replace(
    /[&"<>]/g,
    (letter) => ({ '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' })[letter] ?? letter,
  );

/** A page that holds the scheduling service's widget, which shows the page at `address`. */
export const createSchedulingPage = (address: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Schedule a call</title>
<style>html, body { height: 100%; margin: 0; }</style>
</head>
<body>
<div class="calendly-inline-widget" data-url="${escapeAttribute(address)}" style="height: 100%"></div>
<script src="${escapeAttribute(SchedulingConfig.widgetScriptUrl)}"></script>
</body>
</html>`;
