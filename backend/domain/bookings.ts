import { randomUUID } from 'node:crypto';
import type { Store } from './store';
import type { Booking, User } from './types';
import { normalizeAddress } from './users';

const HALF_AN_HOUR = 30 * 60_000;

/** Newest first. */
const bookingsOf = ({ db }: Store): Booking[] => {
  db.bookings ??= [];
  return db.bookings;
};

/** By the id of the call or of the person invited, also when the call has moved since. */
export const findBooking = (store: Store, id: string) =>
  bookingsOf(store).find(
    ({ calendly_event_uuid, calendly_invitee_uuid, formerIds }) =>
      id !== '' && [calendly_event_uuid, calendly_invitee_uuid, ...formerIds].includes(id),
  );

const timesFrom = (start: number) => ({
  start_time: new Date(start).toISOString(),
  end_time: new Date(start + HALF_AN_HOUR).toISOString(),
});

/** Whoever sends the same form twice has one call. */
export const bookCall = (store: Store, invitee: string, email: string, start: number): Booking => {
  const known = findBooking(store, invitee);
  if (known) return known;
  const booking = {
    calendly_event_uuid: randomUUID(),
    calendly_invitee_uuid: invitee,
    formerIds: [],
    invitee_email: email,
    ...timesFrom(start),
  };
  bookingsOf(store).unshift(booking);
  store.save();
  return booking;
};

/** The service makes a new call of it. */
export const moveCall = (store: Store, booking: Booking, invitee: string, start: number) => {
  if (booking.calendly_invitee_uuid === invitee) return;
  booking.formerIds.push(booking.calendly_event_uuid, booking.calendly_invitee_uuid);
  Object.assign(booking, timesFrom(start), {
    calendly_event_uuid: randomUUID(),
    calendly_invitee_uuid: invitee,
  });
  store.db.bookings = [booking, ...bookingsOf(store).filter((one) => one !== booking)];
  store.save();
};

export const cancelCall = (store: Store, booking: Booking) => {
  store.db.bookings = bookingsOf(store).filter((one) => one !== booking);
  store.save();
};

/** Also those that the app has not reported: they carry the person's address. */
export const cancelCallsOf = (store: Store, { record }: User) => {
  const isTheirs = ({ userId, invitee_email }: Booking) =>
    userId === undefined
      ? [record.email, record.secondary_email].includes(normalizeAddress(invitee_email))
      : userId === record.id;
  store.db.bookings = bookingsOf(store).filter((booking) => !isTheirs(booking));
  store.save();
};

/** The app names the call only by the address it was booked with. */
export const claimCall = (store: Store, user: User, email: string, flow: string | undefined) => {
  const userId = user.record.id;
  const booking = bookingsOf(store).find(
    (one) => one.invitee_email === email && (one.userId ?? userId) === userId,
  );
  if (!booking) return false;
  Object.assign(booking, { userId, flow: flow ?? booking.flow });
  store.save();
  return true;
};

export const callsOf = (store: Store, user: User, now: number) =>
  bookingsOf(store).filter(
    ({ userId, end_time }) => userId === user.record.id && Date.parse(end_time) > now,
  );

/** Whether the user has booked a call of this kind that takes place in this year, or did. */
export const hasCallIn = (store: Store, { record }: User, flow: string, year: number) =>
  bookingsOf(store).some(
    (booking) =>
      booking.userId === record.id &&
      booking.flow === flow &&
      new Date(booking.start_time).getFullYear() === year,
  );
