/*
 * Plays two parts on one screen: a progress bar that fills and fades, then a heading with the
 * Continue and help buttons. Control goes from the bar's finishCallback to hideProgress, and from
 * the end of that fade to showRest. The second heading and the bottom container share restOpacity,
 * so they appear together. Continue sends NEXT to the levels, while help opens a pop-up over the
 * screen.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { shallowEqual } from 'react-redux';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { OpacityView } from '@/kit/OpacityView';
import { ProgressBar } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { getName } from '@/services/userName';
import { EmailStatementHelpPopUp } from '@/shared/HelpPopUp';
import { selectEmail } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';

/** The statements sent by e-mail are analyzed; a few questions are left. */
export const AlmostDone = () => {
  const { send } = useLevelsSubscriber();
  // Compared field by field, so a new object with the same name in it does not cause another
  // render.
  const { firstName } = useSelector(getName, shallowEqual);
  const email = useSelector(selectEmail);
  const [isProgressOver, setIsProgressOver] = useState(false);
  const [isHelpShown, setIsHelpShown] = useState(false);
  // The fades run on shared values and need no renders of their own; only isProgressOver swaps the
  // parts.
  const progressOpacity = useSharedValue(1);
  const restOpacity = useSharedValue(0);
  useBackHandler();

  const showRest = () => {
    // The first part has faded to 0 by now and the second starts at 0, so the swap itself is not
    // seen. The buttons are enabled here, at the start of the 500 ms fade and not at its end.
    setIsProgressOver(true);
    restOpacity.value = withTiming(1, { duration: 500 });
  };
  const hideProgress = () => {
    progressOpacity.value = withTiming(0, { duration: 2000 }, (isFinished) => {
      'worklet';
      // This callback runs on the UI thread, where React state cannot be set, so showRest is
      // scheduled on the RN thread. A cancelled fade gives false for isFinished, and the second
      // part is then not shown.
      if (isFinished) scheduleOnRN(showRest);
    });
  };
  const goOn = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'PF2LandingPageContinueClick', text: 'Continue', type });
    send('NEXT');
  };
  const askForHelp = () => {
    const type = CLICK_EVENT_TYPE.TERTIARY;
    logClickEvent({ short_desc: 'PF2LandingPageHelpClick', text: 'Need help?', type });
    setIsHelpShown(true);
  };

  return (
    <>
      <VelmorScreen
        buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
        bottomContainerOpacityValue={restOpacity}
        primaryButtonTitle="Continue"
        primaryButtonDisabled={!isProgressOver}
        primaryButtonOnPress={goOn}
        tertiaryButtonTitle="Need help?"
        tertiaryButtonDisabled={!isProgressOver}
        tertiaryButtonOnPress={askForHelp}
      >
        <View style={styles.content}>
          {isProgressOver ? (
            <OpacityView opacity={restOpacity} style={styles.part}>
              <Image source={assetIndex.target} style={styles.target} />
              <Text {...heading}>You’re almost done!</Text>
            </OpacityView>
          ) : (
            <OpacityView opacity={progressOpacity} style={styles.part}>
              <Text {...heading}>{'A.I. analyzed all your\nstatements'}</Text>
              <ProgressBar
                time={500}
                startingStep={50}
                stoppingStep={100}
                showPercentage
                finishCallback={hideProgress}
              />
              <Text center>Completed</Text>
            </OpacityView>
          )}
        </View>
      </VelmorScreen>
      <EmailStatementHelpPopUp
        showPopup={isHelpShown}
        onClose={() => setIsHelpShown(false)}
        userEmail={email}
        userFirstName={firstName}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center' },
  part: { gap: 16 },
  target: { width: 80, height: 80, alignSelf: 'center' },
});

/**
 * Shared by both headings so that they look alike; as const keeps values such as "header" as
 * literal types rather than plain strings.
 */
const heading = {
  fontSize: 24,
  fontWeight: 'SemiBold',
  center: true,
  accessibilityRole: 'header',
} as const;
