/*
 * Builds the address of the booking page, with name, email and phone digits as query parameters.
 */
import { CalendlyConfig } from '@/constants/buildConfig';
import { getOnlyDigitsFromPhoneNumberUS } from '@/constants/helpers/shared';
import type { UserName } from '@/services/userName';

type Invitee = { name: UserName; email?: string | null; phone: string };

/** The booking page with everything filled in that we know. */
export const getBookingUrl = ({ name, email, phone }: Invitee) => {
  // The order must match the names on the left. Encoding keeps a plus or an ampersand in an email
  // from breaking the query: a+b becomes a%2Bb.
  const [firstName, lastName, address, digits] = [
    name.firstName,
    name.lastName,
    email ?? '',
    getOnlyDigitsFromPhoneNumberUS(phone) ?? '',
  ].map(encodeURIComponent);
  return `${CalendlyConfig.baseUrl}?name=${firstName}%20${lastName}&email=${address}&a1=${digits}`;
};
