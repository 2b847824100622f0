/*
 * Shows the invitation to set a reminder, with one button that starts the form and one that puts
 * it off. Starting passes the route params on to the frequency step, so that what was asked of
 * this screen is still known there. Putting it off picks one of three ways out. The exported
 * screen is wrapped so that it is also registered under its own visited-screen name.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler, usePictureHeight } from '@/kit/hooks';
import { VARIANT } from '@/kit/NavBar';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';

/**
 * Both texts are button titles and event texts at once.
 */
const START = 'Set a reminder';
const LATER = 'I’ll do this later';

const SetUp = ({ navigation, route }: ScreenProps<'velmor.ManageReminder.SetupMyReminder'>) => {
  // The screen may be opened without params; both values are then undefined, and postpone falls
  // through to its later cases.
  const { fallBack, shouldGoHomeOnBack } = route.params ?? {};
  const goBack = useGoBack();
  const height = usePictureHeight(160, 420);
  // The back key gets goBack itself and not postpone, so neither of the two events for setting it
  // later is sent from here.
  useBackHandler(goBack);

  const start = () => {
    logClickEvent({
      short_desc: 'reminder_start',
      text: START,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { section: 'Expense' },
      platformsInfo: { uxcam: true },
    });
    webengageTrackEvent('ReminderHomeSetReminder');
    navigation.navigate('velmor.ManageReminder.ExpenseHabitForm', { fallBack, shouldGoHomeOnBack });
  };

  // Serves the tertiary button and the button of the navigation bar alike, so both log the same
  // event and leave the same way.
  const postpone = () => {
    logClickEvent({
      short_desc: 'ReminderHomeSetLater',
      text: LATER,
      type: CLICK_EVENT_TYPE.TERTIARY,
    });
    webengageTrackEvent('ReminderHomeSetLater');
    // The order decides. Home wins when it was asked for or the onboarding is unfinished, even if
    // a fallBack callback was passed. The callback comes next, with its own params, and plain
    // going back is left for when neither applies.
    if (shouldGoHomeOnBack || !isOnboardingComplete()) leaveForHome(navigation);
    else if (fallBack?.cb) fallBack.cb(fallBack.params);
    else goBack();
  };

  return (
    <VelmorScreen
      navBarVariant={shouldGoHomeOnBack ? VARIANT.HOME : VARIANT.BACK}
      onBackPress={postpone}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={START}
      primaryButtonOnPress={start}
      tertiaryButtonTitle={LATER}
      tertiaryButtonOnPress={postpone}
      scrollableChildren
      wrapperStyles={styles.content}
    >
      <Image
        source={assetIndex.manageReminderTintAqua}
        resizeMode="contain"
        style={{ width: 160, height }}
      />
      <View style={styles.texts}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          Start a simple habit to easily save tax dollars
        </Text>
        <Text center color={themeColor.silver} style={styles.subtitle}>
          Freelancers save $3,700 on avg. in taxes when they set a reminder
        </Text>
      </View>
    </VelmorScreen>
  );
};

/** Invites to a routine of reviewing expenses. */
export const SetupMyReminder = withPostScreenVisited(
  SetUp,
  VISITED_SCREEN_NAMES_IN_BACKEND.SET_UP_REMINDER,
);

const styles = StyleSheet.create({
  content: { justifyContent: 'center', alignItems: 'center', gap: 32, paddingVertical: 24 },
  texts: { gap: 12 },
  subtitle: { lineHeight: 24 },
});
