/*
 * Tells the user that no income deposits were found and offers to connect accounts. It fills the
 * shared income frame with an animation, two texts and a button at the bottom. Going back is left
 * to the caller through onBack, while the button leads to PlaidLink. Both ways log their press
 * first and then leave, and all events carry the same screen name.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton } from '@/kit/Buttons';
import { useHeldLowerEdge } from '@/kit/Layers';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { IncomeScreen } from '.';

const SCREEN = 'Nodepositsdetected';
const FRAME_EVENT = { shortDesc: SCREEN, screen: SCREEN };

/**
 * Limits the type to the two kinds of press on this screen and adds the screen name, so that the
 * handlers cannot forget it.
 */
const logPress = (short_desc: string, type: 'BACK' | 'PRIMARY', text: string) =>
  logClickEvent({ short_desc, type: CLICK_EVENT_TYPE[type], text, screen: SCREEN });

/** Nothing came in on the linked accounts, so the person is asked for more of them. */
export const NoDepositScreen = ({ onBack }: { onBack: () => void }) => {
  const { navigate } = useAppNavigation();
  useHeldLowerEdge();
  // The empty list ties this to the mount: rendering again does not count as another opening.
  useEffect(() => trackScreenOpen(SCREEN), []);
  // Logs with an empty text, as the back button has no label.
  const back = () => {
    logPress('back_button_noincome', 'BACK', '');
    onBack();
  };
  const connect = () => {
    logPress('connect_statements_noincome', 'PRIMARY', 'Connect statements');
    navigate('PlaidLink');
  };
  return (
    <IncomeScreen logEvent={FRAME_EVENT} onBack={back}>
      <View style={styles.body}>
        <Animation source={animationIndex.noDepositsDetected} style={styles.animation} />
        <Text accessibilityRole="header" type="L" fontWeight="SemiBold" center>
          No income deposits detected
        </Text>
        <Text type="BASE" color={themeColor.silver} center style={styles.hint}>
          Please connect your statements to track your income
        </Text>
      </View>
      <View style={styles.footer}>
        <PrimaryButton title="Connect income accounts " onPress={connect} />
      </View>
    </IncomeScreen>
  );
};

/**
 * The body takes all the free height and centres its content, which pushes the footer with the
 * button to the lower edge.
 */
const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  animation: { width: '100%', height: 232 },
  hint: { marginTop: 4 },
  footer: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: BUTTON_TO_EDGE },
});
