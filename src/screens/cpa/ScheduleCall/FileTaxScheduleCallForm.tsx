/*
 * Takes a phone number, opens the scheduler and then shows the booked call, which can be moved
 * from the same screen. `useBookedCall` holds the call and its reporting state, and `isBooked`
 * switches the body, the buttons and what the scheduler does. A booking travels from the overlay
 * to `booking.report`; if reporting fails, a cover offers to try again. While `reportAgain` is
 * set, both Next and Reschedule retry that report instead of opening the scheduler.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  getFormattedPhoneNumberUS,
  isPhoneNumberInSupportedFormatUS,
} from '@/constants/helpers/formats';
import { APP_FLOWS } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { ScreenCover, useShieldedTurns } from '@/kit/Layers';
import { LoadFailure } from '@/kit/LoadFailure';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { setExpenseActionTime } from '@/services/actions/bookkeeping';
import { backendAndReduxSetPhoneNumber } from '@/services/actions/profile';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { UXCamScreenTrack } from '@/services/analytics/sinks';
import { postCPACallInfo } from '@/services/api/cpa';
import { dispatch, getState } from '@/store/storeRef';
import { BookedView } from './components/BookedView';
import { CalendlyOverlay } from './components/CalendlyOverlay';
import { PhoneView } from './components/PhoneView';
import { flowOf } from './data/flows';
import { UNREPORTED, useBookedCall } from './hooks/useBookedCall';
import { useLeaveCall } from './hooks/useLeaveCall';

const SCREEN = 'FileTaxScheduleCallForm';
const ignore = () => undefined;

export const FileTaxScheduleCallForm = (props: ScreenProps<'FileTaxScheduleCallForm'>) => {
  const { navigation, route } = props;
  const { currentFlow = '', eventData = {} } = route.params ?? {};
  const booking = useBookedCall(eventData, currentFlow);
  const { call, isBooked, hasFailed, hideFailure, reportAgain } = booking;
  useShieldedTurns(isBooked);
  // The initialiser reads the stored number once, on mount, so a later change in the store cannot
  // overwrite what is being typed.
  const [phone, setPhone] = useState(() =>
    getFormattedPhoneNumberUS(getState().profile.phoneNumber),
  );
  // Set by `submit` for an unsupported number and cleared on the next change or focus. While set,
  // it keeps Next disabled.
  const [isWrong, setIsWrong] = useState(false);
  // Turns true on the first focus and stays so. Even a number filled in from the profile needs the
  // field to be focused before Next is enabled.
  const [isTouched, setIsTouched] = useState(false);
  const [isSchedulerOpen, setIsSchedulerOpen] = useState(false);
  const leave = useLeaveCall(route.params, isBooked);

  useEffect(() => UXCamScreenTrack(SCREEN), []);
  useFocusEffect(
    useCallback(() => {
      // The event name depends on the flow; a flow without `formSeen` sends nothing.
      const { formSeen } = flowOf(currentFlow);
      if (formSeen) trackScreenOpen(formSeen);
    }, [currentFlow]),
  );
  // Peels off one layer at a time: the scheduler, then the failure cover, and only then the screen
  // itself.
  useBackHandler(() => {
    if (isSchedulerOpen) setIsSchedulerOpen(false);
    else if (hasFailed) hideFailure();
    else leave();
  });

  // Shared by a first booking and a move. The post is not awaited, so the scheduler opens at once
  // even when the request is slow or fails.
  const openScheduler = () => {
    // The call is booked by the scheduling service, so none of this has to succeed.
    postCPACallInfo(currentFlow, getState().appYear, phone).catch(ignore);
    setIsSchedulerOpen(true);
  };
  const submit = () => {
    Keyboard.dismiss();
    // Stops before anything is logged, saved or opened. For example, 202555014 has nine digits, so
    // it is marked and the scheduler stays closed.
    if (!isPhoneNumberInSupportedFormatUS(phone)) return setIsWrong(true);
    logClickEvent({
      short_desc: 'FileTaxPhoneNumberButtonPress',
      text: 'Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // A booking already exists but its report did not get through. Opening the scheduler here
    // could book a second call.
    if (reportAgain) return reportAgain();
    // Saving the number to the profile is a side task; its failure is ignored and the booking goes
    // on.
    dispatch(backendAndReduxSetPhoneNumber(phone)).catch(ignore);
    return openScheduler();
  };
  // Reached from the booked view. An outstanding report comes first, since the move builds on the
  // booking it describes.
  const reschedule = () => {
    if (reportAgain) return reportAgain();
    openScheduler();
    logClickEvent({ short_desc: 'CPASchedule', text: 'Reschedule', type: CLICK_EVENT_TYPE.TEXT });
    return dispatch(setExpenseActionTime());
  };
  // Only a booked call in the quarterly tax flow gets the second button; every other case shows
  // one.
  const hasStartAgain = isBooked && currentFlow === APP_FLOWS.QtcFlow;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={leave}
      buttonCase={hasStartAgain ? BUTTON_GROUP.PRIMARY_TERTIARY : BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={isBooked ? 'Back' : 'Next'}
      primaryButtonOnPress={isBooked ? leave : submit}
      primaryButtonDisabled={!isBooked && (isWrong || !isTouched || phone === '')}
      tertiaryButtonTitle="Start Again"
      tertiaryButtonOnPress={() => goTo(navigation, 'QtcFlow', { screen: 'QuarterlyTax' })}
    >
      {isBooked ? (
        <BookedView start={call.start_time} onReschedule={reschedule} />
      ) : (
        <PhoneView
          phone={phone}
          isWrong={isWrong && phone !== ''}
          onChange={(text) => {
            // Each edit lifts the mark, so Next is available again and the number is checked anew
            // on the next press.
            setPhone(text);
            setIsWrong(false);
          }}
          onFocus={() => {
            setIsTouched(true);
            setIsWrong(false);
          }}
          onSubmit={submit}
        />
      )}
      {isSchedulerOpen ? (
        <CalendlyOverlay
          eventData={call}
          reschedule={isBooked}
          userPhoneNumber={phone}
          onBooked={(booked) => {
            // The scheduler closes before the report starts, which leaves the form to show the
            // loading overlay or the failure cover.
            setIsSchedulerOpen(false);
            booking.report(booked);
          }}
          closeCalendly={() => setIsSchedulerOpen(false)}
        />
      ) : null}
      {hasFailed && reportAgain ? (
        <ScreenCover>
          <LoadFailure
            text={UNREPORTED}
            retryTitle="Try again"
            onRetry={reportAgain}
            onLeave={hideFailure}
          />
        </ScreenCover>
      ) : null}
      <LoadingOverlay isVisible={booking.isReporting} screen={SCREEN} />
    </VelmorScreen>
  );
};
