import type { Backend } from '../../backend';
import { cancelCall, findBooking } from '../../domain/bookings';
import { askQuestion } from '../../domain/cpaTeam';
import type { Booking, CpaQuestion, User } from '../../domain/types';
import { text } from '../../http';

type Fields = Record<string, unknown>;

const namesOf = ({ calendly_event_uuid, calendly_invitee_uuid }: Booking) => ({
  calendly_event_uuid,
  calendly_invitee_uuid,
});

/** Sending the same call again, when the first answer was lost, makes no second question. */
const questionOf = (backend: Backend, user: User, body: Fields, { calendly_event_uuid }: Booking) =>
  user.cpaQuestions.find((one) => one.calendly_event_uuid === calendly_event_uuid) ??
  (body.cpa_question_id === undefined
    ? askQuestion(backend, user, body)
    : user.cpaQuestions.find(({ id }) => id === Number(body.cpa_question_id)));

const schedule = (backend: Backend, user: User, body: Fields, booking: Booking) => {
  const question = questionOf(backend, user, body, booking);
  if (!question) return undefined;
  booking.userId = user.record.id;
  question.call_status = 'CALL_SCHEDULED';
  question.calendly_event_uuid = booking.calendly_event_uuid;
  return {
    call_start_time: booking.start_time,
    call_end_time: booking.end_time,
    cpa_question_id: question.id,
  };
};

const isAbout =
  ({ calendly_event_uuid, formerIds }: Booking) =>
  ({ calendly_event_uuid: id }: CpaQuestion) =>
    Boolean(id) && [calendly_event_uuid, ...formerIds].includes(id!);

/** Books, moves or cancels a call that stands in the calendar; nothing when there is no such call. */
export const operateCall = (backend: Backend, user: User, body: Fields) => {
  const { store } = backend;
  const booking = findBooking(store, text(body.calendly_event_uuid));
  if (!booking || (booking.userId ?? user.record.id) !== user.record.id) return undefined;
  const question = user.cpaQuestions.find(isAbout(booking));
  switch (body.call_action) {
    case 'SCHEDULE_CALL':
      return schedule(backend, user, body, booking);
    case 'RESCHEDULE_CALL':
      if (question) question.calendly_event_uuid = booking.calendly_event_uuid;
      return { ...namesOf(booking), start_time: booking.start_time, end_time: booking.end_time };
    case 'CANCEL_CALL':
      if (question)
        Object.assign(question, { call_status: 'CALL_CANCELLED', calendly_event_uuid: null });
      cancelCall(store, booking);
      return {};
    default:
      return undefined;
  }
};
