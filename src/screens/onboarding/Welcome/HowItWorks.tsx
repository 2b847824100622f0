/*
 * Shows a clip about the app under a heading, with one button to sign up and one to try sample
 * expenses. It does no navigation itself: each choice is logged as a click and then sent as an
 * event to the surrounding flow. Both the back button and signing up send PREV, so only the log
 * tells them apart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { videoIndex } from '@/assets/videos';
import { SWIPE_LEARN_FLOW } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { Video } from './Video';

const signUpTitle = 'Sign Up';
const tryTitle = 'Try it with sample expenses';

export const HowItWorks = () => {
  const { send } = useLevelsSubscriber();
  // The lazy initial state reads the clip once and keeps that same source for as long as the
  // screen is mounted.
  const [steps] = useState(() => videoIndex.howItWorksSteps);

  const onBack = () => {
    logClickEvent({ short_desc: 'HowItWorkBackClick', type: CLICK_EVENT_TYPE.BACK });
    send('PREV');
  };
  // The hardware button takes the same path as the one on screen, log included.
  useBackHandler(onBack);

  const onSignUp = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'HowItWorkSignUpClick', text: signUpTitle, type });
    send('PREV');
  };
  const onTry = () => {
    const type = CLICK_EVENT_TYPE.TERTIARY;
    logClickEvent({ short_desc: 'HowItWorkSampleExpenseClick', text: tryTitle, type });
    // The flow goes along with the event, so that the next step can know where the user came from.
    send('NEXT', { flow: SWIPE_LEARN_FLOW.SIGN_UP });
  };

  return (
    <VelmorScreen
      withoutLogo
      withBack
      backText={signUpTitle}
      onBackPress={onBack}
      screen="HowItWorks"
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={signUpTitle}
      primaryButtonOnPress={onSignUp}
      tertiaryButtonTitle={tryTitle}
      tertiaryButtonOnPress={onTry}
    >
      <View style={stepsStyles.content}>
        <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
          Velmor finds every possible deduction
        </Text>
        <View style={stepsStyles.video}>
          <Video source={steps} />
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * The clip is at most 343 wide and may shrink below its height of 285 when the window is low.
 */
const stepsStyles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: 24 },
  video: { flexShrink: 1, width: '100%', maxWidth: 343, height: 285, alignSelf: 'center' },
});
