/*
 * Sends booked, moved and cancelled calls to the backend, then updates the stored call and leads
 * the user on. The three handlers build an operation and pass it to `run`, which guards against
 * overlap, reports failures and resolves to a boolean instead of throwing. On success the
 * handler's `finish` works on the store and hands `whenInFront` two outcomes, a navigation and a
 * notice.
 */
import { useRef, useState } from 'react';
import { CALL_ACTION, CPA_CALL_USER_ACTION } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { Body, Reply } from '@/contract/endpoints';
import { useWhenInFront } from '@/kit/hooks';
import { setCpaCallDetails } from '@/services/actions/cpaQuestions';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postCpaCallAction } from '@/services/api/cpa';
import { notify } from '@/services/notices';
import { dispatch, getState } from '@/store/storeRef';
import type { BookedCall } from '../data/bookingPage';
import { openCallQuestion } from '../data/openCallQuestion';
import type { CenterNavigation } from '../flow';

type Operation = Body<'POST /cpa_question/query_call_operations/'>;
type Answer = NonNullable<Reply<'POST /cpa_question/query_call_operations/'>>;
type Subject = Pick<Operation, 'query' | 'cpa_question_id' | 'cpa_message_id' | 'type'>;

const { SCHEDULE_CALL, RESCHEDULE_CALL, CANCEL_CALL } = CPA_CALL_USER_ACTION;

const FAILURES: Record<string, string> = {
  [SCHEDULE_CALL]: 'ScheduleCallFailed',
  [RESCHEDULE_CALL]: 'RescheduleCallFailed',
  [CANCEL_CALL]: 'CancelCallFailed',
};

export const CANCELLED = 'Your video call was cancelled.';

const getCall = () => getState().cpaCenter.cpaCallData;

/**
 * Read from the store when the operation starts, so moving and cancelling need the call to be
 * stored still.
 */
const namesOfCall = () => {
  const { calendly_event_uuid, calendly_invitee_uuid, queryId } = getCall();
  return { calendly_event_uuid, calendly_invitee_uuid, cpa_question_id: queryId };
};

/** Tells the backend of calls that were booked, moved or cancelled. Each resolves to its success. */
export const useCalendly = (navigation: CenterNavigation) => {
  const whenInFront = useWhenInFront();
  const [loading, setLoading] = useState(false);
  // A ref changes at once, whereas `loading` keeps its old value until the next render and would
  // let a second report in the same tick through.
  const isRunning = useRef(false);

  // A call made during a running one resolves to true without sending anything, so its caller
  // shows no failure; the first one's result decides. `finish` runs before true is returned, so
  // the store is up to date when the caller goes on.
  const run = async (operation: Operation, finish: (answer: Answer) => void) => {
    // The scheduling service may tell of one booking in two ways.
    if (isRunning.current) return true;
    isRunning.current = true;
    setLoading(true);
    try {
      const { data } = await postCpaCallAction(operation);
      finish(data ?? {});
      return true;
    } catch (error) {
      // Keeps the question's text out of the extras that go with the error report.
      const { query, ...extras } = operation;
      captureSentryException(error, FAILURES[operation.call_action], extras);
      return false;
    } finally {
      // Released on failure too, otherwise a retry would be taken for a duplicate.
      isRunning.current = false;
      setLoading(false);
    }
  };

  const handleScheduleCall = (booked: BookedCall, subject: Subject) => {
    const { appYear: app_year } = getState();
    return run({ call_action: SCHEDULE_CALL, ...booked, ...subject, app_year }, (answer) => {
      // `answer` is spread last, so a field it shares with those above wins. The three lines
      // before it are needed where the names differ, as with `call_start_time` and `start_time`.
      dispatch(
        setCpaCallDetails({
          ...booked,
          queryType: subject.type,
          app_year,
          start_time: answer.call_start_time,
          end_time: answer.call_end_time,
          queryId: answer.cpa_question_id,
          ...answer,
        }),
      );
      logInfoEvent({ short_desc: 'cpa_call_success_screen_seen', extraParams: answer });
      const callStatusType = CALL_ACTION.SCHEDULE_SUCCESS;
      whenInFront(
        () => navigation.replace('CpaCenterCallStatus', { callStatusType }),
        () => notify({ message: 'Your video call is scheduled.' }),
      );
    });
  };

  const handleRescheduleCall = () =>
    run({ call_action: RESCHEDULE_CALL, ...namesOfCall() }, (answer) => {
      // The answer is laid over the stored call. If it brings just new times, both ids stay as
      // they were.
      const call = getCall();
      const { calendly_event_uuid, calendly_invitee_uuid, start_time, end_time } = {
        ...call,
        ...answer,
      };
      // Picks four fields, so nothing else in the answer reaches the store.
      const moved = { calendly_event_uuid, calendly_invitee_uuid, start_time, end_time };
      dispatch(setCpaCallDetails({ ...call, ...moved }));
      // Back to the screen that led here, which now shows the new time.
      const callStatusType = CALL_ACTION.VIEW_DETAILS;
      // `merge` keeps params the status screen already has, such as `showQuery`, while
      // `callStatusType` is replaced.
      whenInFront(
        () =>
          navigation.navigate(
            'CpaCenterCallStatus',
            { callStatusType },
            { pop: true, merge: true },
          ),
        () => notify({ message: 'Your video call was moved.' }),
      );
    });

  const handleCancelCall = (options: Pick<Operation, 'cpa_message_id'> = {}) =>
    run({ call_action: CANCEL_CALL, ...namesOfCall(), ...options }, () => {
      logClickEvent({
        short_desc: 'call_cancelled',
        type: CLICK_EVENT_TYPE.PRIMARY,
        text: 'Cancel call',
      });
      // Taken before the store is emptied below, as the navigation needs its `queryType` and
      // `queryId`.
      const call = getCall();
      whenInFront(
        () => {
          if (call.queryType) openCallQuestion(navigation, call);
          else navigation.navigate('CpaMessageCenter', undefined, { pop: true });
        },
        () => notify({ message: CANCELLED }),
      );
      // An empty object is what `isCallKnown` reads as no call.
      dispatch(setCpaCallDetails({}));
    });

  return { loading, handleScheduleCall, handleRescheduleCall, handleCancelCall };
};
