/*
 * Works out the texts and buttons of the booked call's screen and carries out what they do. The
 * route's `callStatusType` picks one of three variants in `getTexts`, which gets the call from the
 * screen. Cancelling goes through `useCalendly`, either directly or after the question whose
 * visibility is held here. The question's conversation opens through `openQuestion`, which first
 * brings the app to the right year.
 */
import { useState } from 'react';
import { CALL_ACTION } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { CpaCallData } from '@/contract/records/cpa';
import { useToast } from '@/kit/ToastBar';
import { setCurrentYear } from '@/services/actions/session';
import { logClickEvent } from '@/services/analytics/events';
import { notify, notifyError } from '@/services/notices';
import { yearSwitched } from '@/shared/YearSwitcher';
import { dispatch, getState } from '@/store/storeRef';
import { getCallDate, isCallKnown } from '../data/calls';
import { loadCpaCenter } from '../data/loadCpaCenter';
import { openCallQuestion } from '../data/openCallQuestion';
import type { CenterProps } from '../flow';
import { CANCELLED, useCalendly } from './useCalendly';
import { useLeaveCall } from './useLeaveCall';

const { CANCEL, SCHEDULE_SUCCESS } = CALL_ACTION;
const { PRIMARY, TERTIARY } = CLICK_EVENT_TYPE;

const logPress = (type: string, text: string) =>
  logClickEvent({ short_desc: 'call_details_screen_button_clicked', type, text });

/** What the screen of the booked call says and does, by why it was opened. */
export const useCallStatus = ({ navigation, route }: CenterProps<'CpaCenterCallStatus'>) => {
  const { callStatusType, showQuery, cpaMessageId: cpa_message_id } = route.params;
  const { loading, handleCancelCall } = useCalendly(navigation);
  const { showToast } = useToast();
  const goBack = useLeaveCall(navigation);
  const [isAsking, setIsAsking] = useState(false);

  // Success needs nothing more, as `handleCancelCall` has led on or notified already. After a
  // failure the data is loaded anew: a call that is gone counts as cancelled, one that is still
  // there gives the error. If loading fails before the call is replaced, the stored call remains
  // and the error is shown.
  const cancel = async (options?: { cpa_message_id?: number }) => {
    if (await handleCancelCall(options)) return;
    // Another device may have cancelled or moved it.
    await loadCpaCenter().catch(() => undefined);
    if (isCallKnown(getState().cpaCenter.cpaCallData))
      notifyError('The call could not be cancelled. Please try again.');
    else notify({ message: CANCELLED });
  };
  // Without a question there is nothing to open, so the screen is left instead.
  const openQuestion = (call: CpaCallData) => {
    if (!call.queryId) return goBack();
    const { app_year } = call;
    // With the app at 2024 and a question of 2023, the app switches to 2023 and a toast says so. A
    // call without a year leaves the app's year alone.
    if (app_year && app_year !== getState().appYear) {
      dispatch(setCurrentYear(app_year));
      showToast(yearSwitched(app_year));
    }
    openCallQuestion(navigation, call);
  };

  // An unknown `callStatusType` falls through to the last variant, which matters because a link
  // can bring any text.
  const getTexts = (call: CpaCallData) => {
    if (callStatusType === CANCEL)
      return {
        title: 'Cancel the call',
        status: 'Are you sure you want to cancel the call?',
        primary: { title: 'Yes, cancel the call', onPress: () => cancel({ cpa_message_id }) },
        tertiary: { title: 'No, keep my scheduled call', onPress: () => openQuestion(call) },
      };
    // Cancelling from here asks first; the `CANCEL` variant is itself the question and cancels at
    // once.
    if (callStatusType === SCHEDULE_SUCCESS)
      return {
        title: 'Call with a CPA',
        status: 'Your video call is scheduled successfully',
        primary: {
          title: 'Continue',
          onPress: () => {
            logPress(PRIMARY, 'Continue');
            openQuestion(call);
          },
        },
        tertiary: {
          title: 'Cancel call',
          onPress: () => {
            logPress(TERTIARY, 'Cancel call');
            setIsAsking(true);
          },
        },
      };
    // Both are needed: a known question and a caller that allows opening it. The button's title
    // and its action follow this one value, so they cannot disagree.
    const leadsToQuestion = Boolean(call.queryId && showQuery);
    return {
      title: 'Call with a CPA',
      // The day stays in one line with its month.
      status: `Your video call is scheduled on ${getCallDate(call.start_time).replace(' ', '\u00a0')}`,
      primary: {
        title: leadsToQuestion ? 'Show query' : 'Back',
        onPress: () => (leadsToQuestion ? openQuestion(call) : goBack()),
      },
      tertiary: { title: 'Cancel call', onPress: () => setIsAsking(true) },
    };
  };

  return {
    loading,
    getTexts,
    question: {
      isVisible: isAsking,
      handleClose: () => setIsAsking(false),
      // The wrapper passes nothing on, so an argument from the button cannot be taken for
      // `options`.
      handleCancelCall: () => cancel(),
    },
  };
};
