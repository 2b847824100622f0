/*
 * Presents a tax planning session and lets the user book it now or have the link emailed. Booking
 * opens an overlay on the prepared link; a finished booking is posted, kept in state and confirmed
 * in a bottom sheet. Saving for later posts a visited screen and, once that succeeds, shows the
 * same sheet with other words. `status` decides whether the sheet is shown and what it says, while
 * `isOverlayOpen` governs the booking page. Dismissing the sheet leads to the home tab.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { ButtonContainer } from '@/kit/BottomContainer';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import { useBackHandler, useWhenInFront } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postCalendlyCallDetails } from '@/services/api/cpa';
import { getCalendlyCallLink, postScreenVisited } from '@/services/api/users';
import type { CallBookingResult } from '@/services/bookings';
import { notify, notifyError } from '@/services/notices';
import { useBookingLink } from '@/shared/BookingPage';
import { Benefits, GRADIENT } from './components/Benefits';
import { CalendlyOverlay } from './components/CalendlyOverlay';
import { ScheduleCPACallBottomSheet } from './components/ScheduleCPACallBottomSheet';
import { CPACallStatus } from './data/callStatus';

/**
 * Used both to request the link and to post the booking, so the two name the same flow.
 */
const FLOW = 'TAX_PLANNING';
const TOPIC = 'Tax planning';

/**
 * Files a failure twice under one name, as a debug event with its parameters and as an exception
 * in Sentry.
 */
const report = (error: unknown, name: string, extraParams: Record<string, string>) => {
  logDebugEvent({ short_desc: name, extraParams });
  captureSentryException(error, name);
};

/** Offers a session with a CPA about the taxes to come. */
export const PlanTaxWithCPA = ({ navigation, route }: ScreenProps<'PlanTaxWithCPA'>) => {
  // The defaults replace undefined only, so a caller has to pass false to turn either option off.
  const { goBackToHomeScreen = true, showSaveForLater = true } = route.params ?? {};
  const goBack = useGoBack();
  const { link, overlayProps } = useBookingLink(() => getCalendlyCallLink(FLOW), goBack);
  const whenInFront = useWhenInFront();
  const [isOverlayOpen, setIsOverlayOpen] = useState(false);
  const [status, setStatus] = useState<CPACallStatus>();
  const [booking, setBooking] = useState<CallBookingResult>();
  const goHome = () => goTo(navigation, 'tabBarScreens', { screen: 'Home' });

  // Serves the header button and, through `useBackHandler`, the device's back action, so both
  // follow the same order.
  const back = () => {
    logClickEvent({ short_desc: 'PlanRenewal_back', type: CLICK_EVENT_TYPE.BACK });
    // The overlay goes first; otherwise back would leave the whole screen in the middle of a
    // booking. Only with the overlay closed does `goBackToHomeScreen` choose between home and the
    // previous screen.
    if (isOverlayOpen) setIsOverlayOpen(false);
    else if (goBackToHomeScreen) goHome();
    else goBack();
  };
  useBackHandler(back);

  const saveForLater = async () => {
    const screen_name = VISITED_SCREEN_NAMES_IN_BACKEND.TAX_PLANNING_CALL_LATER;
    try {
      // Awaited before anything is confirmed, because the sheet states that an email has been
      // sent. A failure skips to the error notice and leaves `status` unset.
      await postScreenVisited({ screen_name });
      // The request takes time and the user may have moved on, hence two ways to confirm: the
      // sheet on this screen or a general notice.
      whenInFront(
        () => setStatus(CPACallStatus.LATER),
        () => notify({ message: 'A link to schedule the call was sent to you by email.' }),
      );
    } catch (error) {
      report(error, 'TaxPlanningScheduleLaterFailed', { screen_name });
      notifyError('The link could not be sent. Please try again.');
    }
  };
  // Runs once the booking page hands over a booking. The overlay stays open until the post has
  // settled, and a failed post is reported without stopping the confirmation.
  const handleOnScheduleCallSuccess = async (booked: CallBookingResult) => {
    const { invitee_email, start_time: callStartTime } = booked;
    logInfoEvent({ short_desc: 'PlanRenewal_CallSuccess', extraParams: { callStartTime } });
    try {
      await postCalendlyCallDetails({ invitee_email, flow: FLOW });
    } catch (error) {
      // The session takes place all the same.
      report(error, 'PostCalendlyFailed', { flow: FLOW });
    }
    // Stored before the sheet is requested, since the sheet takes its date from `booking`.
    setBooking(booked);
    setIsOverlayOpen(false);
    whenInFront(
      () => setStatus(CPACallStatus.SCHEDULED),
      () => notify({ message: 'Your video call is scheduled.' }),
    );
  };
  // Handles the overlay's own close action, which ends without a booking. `back` closes the
  // overlay too, but logs its own event instead.
  const closeOverlay = () => {
    logInfoEvent({ short_desc: 'PlanRenewal_CallFailure' });
    setIsOverlayOpen(false);
  };
  return (
    <VelmorScreen
      screen="PlanTaxWithCPA"
      overlayProps={overlayProps}
      withBack
      withoutLogo
      onBackPress={back}
      scrollableChildren
    >
      <GradientText
        {...GRADIENT}
        type="H5"
        fontWeight="Bold"
        center
        accessibilityRole="header"
        textBeforeGradient="1-on-1 "
        textAfterGradient={'\nsession with CPA'}
      >
        {TOPIC}
      </GradientText>
      <Benefits />
      <Text type="L" fontWeight="SemiBold" center style={styles.invitation}>
        Book your 1-on-1 tax planning session with a licensed CPA
      </Text>
      <ButtonContainer style={styles.buttons}>
        <PrimaryButton
          title="Schedule now"
          logEvent={{ shortDesc: 'PlanRenewal_ScheduleNow' }}
          onPress={() => setIsOverlayOpen(true)}
        />
        {showSaveForLater ? (
          <TertiaryButton
            title="Save for later"
            logEvent={{ shortDesc: 'PlanRenewal_ScheduleLater' }}
            onPress={saveForLater}
          />
        ) : null}
      </ButtonContainer>
      {isOverlayOpen ? (
        <CalendlyOverlay
          url={link}
          onSuccess={handleOnScheduleCallSuccess}
          onClose={closeOverlay}
        />
      ) : null}
      {status ? (
        <ScheduleCPACallBottomSheet
          status={status}
          callDate={booking?.start_time}
          onClose={() => {
            // Clearing the status removes the sheet. Home follows in either case, whatever
            // `goBackToHomeScreen` says, because that option concerns `back` alone.
            setStatus(undefined);
            goHome();
          }}
        />
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  invitation: { marginTop: 32, marginBottom: 24 },
  buttons: { marginBottom: 24 },
});
