/*
 * Shows an animation, a message and one button at the end of the setup. The button, the bar's
 * arrow and the back handler share one function, so none of them returns to the steps before. Only
 * the arrow has its click logged by hand here; the button passes its event to the frame.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logClickEvent } from '@/services/analytics/events';

const LOG = { shortDesc: 'FTSetup_continue' };

/** Ends the setup of the tracker; every way from here leads to it. */
export const FTSetupDone = ({ navigation }: ScreenProps<'FinancialTracker.FTSetupDone'>) => {
  const openTracker = () => goTo(navigation, 'FinancialTracker');
  useBackHandler(openTracker);
  // Logs first, while this screen is still the one shown. The back handler goes to `openTracker`
  // directly and so leaves no such event.
  const back = () => {
    logClickEvent({ short_desc: 'back', type: CLICK_EVENT_TYPE.BACK, text: '' });
    openTracker();
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      onBackPress={back}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="View Financial tracker"
      primaryLogEvent={LOG}
      primaryButtonOnPress={openTracker}
    >
      <View style={styles.middle}>
        <Animation source={animationIndex.ReviewComplete} style={styles.animation} />
        <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
          Congrats!
        </Text>
        <Text type="BASE" fontWeight="SemiBold" center>
          Your Monthly Financial Tracker is set up
        </Text>
      </View>
    </VelmorScreen>
  );
};

/**
 * On a short screen the animation gives up some of its 300 points of height, which keeps the texts
 * below it in view.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  animation: { width: 300, height: 300, flexShrink: 1 },
});
