/*
 * Explains the app with a video and offers two ways on. Linking a bank goes through the levels
 * machine, while the sample tutorial is opened by plain navigation. Each of the three handlers
 * logs its click before it moves, and the back button of the screen shares its handler with that
 * of the device.
 */
import { StyleSheet, View } from 'react-native';
import { videoIndex } from '@/assets/videos';
import { SWIPE_LEARN_FLOW } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goBack } from '@/kit/NavBar/goBack';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { Video } from '../../../onboarding/Welcome/Video';

const { LinkLater, Levels } = APP_ROUTE_NAMES;
/**
 * Used both as button title and as logged text, so a new wording changes the analytics too.
 */
const LINK = 'Link Account';
const TRY = 'Try it with sample expenses';

/** Shows a user without a bank what the app would do with one. */
export const UnlinkedHowItWorks = () => {
  const { send } = useLevelsSubscriber();
  const navigation = useAppNavigation();

  const leave = () => {
    logClickEvent({ short_desc: 'HowItWorkBackClick', text: '', type: CLICK_EVENT_TYPE.BACK });
    goBack(navigation, LinkLater.UnlinkedHowItWorks);
  };
  useBackHandler(leave);

  const linkAccount = () => {
    logClickEvent({
      short_desc: 'LinkAccountHowItWorks',
      text: LINK,
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    // The time makes each press a new request, which the link screen needs in order to open again.
    // `prevState` names the screen the user returns to, and that is `UnLinkedScreen`, not this
    // explanation.
    send('NEXT', {
      invokeKey: `${LinkLater.UnLinkedScreen}${Date.now()}`,
      prevState: LinkLater.UnLinkedScreen,
    });
  };

  const tryWithSamples = () => {
    logClickEvent({
      short_desc: 'SampleExpensesHowItWorks',
      text: TRY,
      type: CLICK_EVENT_TYPE.TERTIARY,
    });
    // Bypasses the machine, so going back from the tutorial returns to this screen.
    navigation.navigate(Levels.SampleTutorial, { flow: SWIPE_LEARN_FLOW.UNLINKED_SCREEN });
  };

  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={leave}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={LINK}
      primaryButtonOnPress={linkAccount}
      tertiaryButtonTitle={TRY}
      tertiaryButtonOnPress={tryWithSamples}
    >
      <View style={styles.content}>
        <Text center fontWeight="SemiBold" accessibilityRole="header" style={styles.heading}>
          Velmor finds every possible deduction
        </Text>
        <View style={styles.video}>
          <Video source={videoIndex.unlinkedHowItWorks} />
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * The video keeps its proportions as it shrinks: 343 wide gives a height of 285, 300 wide gives
 * about 249.
 */
const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center' },
  heading: { marginBottom: 12, fontSize: 24, lineHeight: 36 },
  video: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 343,
    aspectRatio: 343 / 285,
    alignSelf: 'center',
  },
});
