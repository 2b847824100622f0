/*
 * Presents a call with a CPA and takes the user through booking it without leaving the route. One
 * step value decides what lies over the intro: nothing, the booking page or the closing thanks.
 * The link is obtained by a hook while the intro is shown, and is handed to the booking page when
 * that opens. Skipping goes home directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';
import { getCpaScheduleCalendlyLink } from '@/services/api/users';
import { useBookingLink } from '@/shared/BookingPage';
import { CpaDrawing } from './components/CpaDrawing';
import { IntroLineContent } from './components/IntroLineContent';
import { ScheduleCallWithCpa } from './components/ScheduleCallWithCpa';
import { ThankyouFeedbackPopup } from './components/ThankyouFeedbackPopup';

const SCHEDULE = 'Schedule a call';
const SKIP = 'Skip';

/**
 * The title of the pressed button is logged as its text, which is why both titles are constants
 * shared with the layout.
 */
const log = (short_desc: string, text: string) =>
  logInfoEvent({ short_desc, extraParams: { text } });

/** Offers a call with a CPA about the user's expenses. */
export const ScheduleCallIntro = ({ navigation }: ScreenProps<'ScheduleCallIntro'>) => {
  // One value instead of two flags, so the booking page and the thanks can never be open together.
  const [step, setStep] = useState<'intro' | 'booking' | 'booked'>('intro');
  const goBack = useGoBack();
  // The hook also supplies the overlay of the screen, and receives goBack as the way out.
  const { link, overlayProps } = useBookingLink(getCpaScheduleCalendlyLink, goBack);
  // While booking, the device's back closes just the booking page and returns to the intro. In the
  // other two steps it leaves the screen, as the header's button does.
  useBackHandler(() => {
    if (step === 'booking') setStep('intro');
    else goBack();
  });
  const schedule = () => {
    log('ScheduleCallIntroReviewWithCPA', SCHEDULE);
    setStep('booking');
  };
  // Skipping is logged before the navigation and goes to the home screen, not to the questions the
  // user may have come from.
  const skip = () => {
    log('ScheduleCallIntroSkip', SKIP);
    goBackToHome(navigation);
  };
  return (
    <VelmorScreen
      screen="ScheduleCallIntro"
      overlayProps={overlayProps}
      middleTitle="Review with CPA"
      withBack
      withoutLogo
      onBackPress={goBack}
      scrollableChildren
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={SCHEDULE}
      primaryButtonOnPress={schedule}
      tertiaryButtonTitle={SKIP}
      tertiaryButtonOnPress={skip}
    >
      <View style={styles.content}>
        <Text fontSize={20} fontWeight="SemiBold" center accessibilityRole="header">
          Get your doubts resolved by a CPA
        </Text>
        <CpaDrawing />
        <IntroLineContent />
      </View>
      {step === 'booking' ? (
        <ScheduleCallWithCpa
          url={link}
          onClose={() => setStep('intro')}
          onSuccess={() => setStep('booked')}
        />
      ) : null}
      {step === 'booked' ? (
        <ThankyouFeedbackPopup subTitle="Your call with the CPA is scheduled." />
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
