/*
 * Covers the screen with a card of thanks whose one button leads home. Both paths of the feedback
 * and the questions themselves end in it, each with its own subtitle. Its opening and its closing
 * are logged with that subtitle, which tells the endings apart in the logs.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { ScreenCover } from '@/kit/Layers';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';

/** The end of the feedback, whichever way it took. */
export const ThankyouFeedbackPopup = ({ subTitle }: { subTitle: string }) => {
  const navigation = useAppNavigation();
  // An empty subtitle is logged as it is, although the card then shows the heading alone.
  const log = (short_desc: string) => logInfoEvent({ short_desc, extraParams: { text: subTitle } });
  // Wrapped as an effect event, the log can use the current subtitle while the effect runs on
  // mount only; a later change of the text is not counted as another opening.
  const logOpening = useEffectEvent(() => log('ThankyouFeedbackPopupSeen'));
  useEffect(() => logOpening(), []);
  // Logs before leaving, while the popup is still mounted.
  const leave = () => {
    log('ThankyouFeedbackPopupContinue');
    leaveForHome(navigation);
  };
  return (
    <ScreenCover>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Icon type="TICK_FILLED" size="M" color={themeColor.velmorGreen} />
          <Text fontSize={20} fontWeight="SemiBold" accessibilityRole="header">
            Thank You!
          </Text>
          {subTitle ? (
            <Text center color={themeColor.offWhite}>
              {subTitle}
            </Text>
          ) : null}
          <PrimaryButton title="Continue" onPress={leave} containerStyle={styles.button} />
        </View>
      </View>
    </ScreenCover>
  );
};

/**
 * The backdrop fills the cover and is nearly opaque, so the screen below shows through only
 * faintly.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 26,
    backgroundColor: 'rgba(0, 0, 0, 0.9)',
  },
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
