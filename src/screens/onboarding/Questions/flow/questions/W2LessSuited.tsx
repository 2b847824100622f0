/*
 * Tells people who work only as W-2 employees that the app suits them less, and lets them go back
 * or carry on. Both ways out are events sent to the levels flow, which decides what comes next;
 * the screen does not navigate by itself. W2LessSuitedFC takes send from the flow's context and
 * hands it to W2LessSuitedRevamp, which draws the screen. The box with the message wiggles once
 * after it appears.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { PREV, STILL_TRY } from '@/flows/levels/events';
import type { Send } from '@/flows/levels/service';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useIsSmallWindow } from './QuestionFrame';

/**
 * Serves as the title of the button and as the text of its click event, so the event reports the
 * words that were on screen.
 */
const TRY = 'I still want to try it';
/**
 * The texts are also the React keys of their rows, so no two may be the same.
 */
const POINTS = [
  'Velmor is ideal for those who itemize their deductions, like freelancers, independent contractors and W-2 employees with a side hustle.',
  'If you own a home or have rental or other income, Velmor is for you, too.',
];

/** Draws the eye to the box, once. */
const useWiggle = () => {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Starts after half a second and takes one second, so the box is at rest again after 1.5
    // seconds. The shared value keeps its identity between renders, so the effect does not start
    // the movement anew.
    progress.value = withDelay(500, withTiming(1, { duration: 1000 }));
  }, [progress]);
  return useAnimatedStyle(() => {
    // One progress from 0 to 1 makes the whole movement: at 0.25 the box is turned by 5 degrees,
    // at 0.5 it is upright, at 0.75 it is at -5 and at 1 upright again. Halfway to the first
    // point, at 0.125, it is at 2.5 degrees.
    const degrees = interpolate(progress.value, [0, 0.25, 0.5, 0.75, 1], [0, 5, 0, -5, 0]);
    return { transform: [{ rotate: `${degrees}deg` }] };
  });
};

export const W2LessSuitedRevamp = ({ send }: { send: Send }) => {
  // A small window makes the content scrollable and tightens the box: 44 instead of 64 above and
  // below, and 16 instead of 32 under the heading, which saves 56 points.
  const isSmall = useIsSmallWindow();
  // The asset is drawn as a component, and JSX takes a plain name for one only if it starts with a
  // capital.
  const { W2LessSuitedGrid } = assetIndex;
  const wiggling = useWiggle();
  // Shared by the back button of the screen, the "Go back" button and the hardware key, so the
  // three send the same event.
  const goBack = () => send(PREV);
  // By the convention of React Native's BackHandler, true marks the press as handled; otherwise
  // the default action would follow on top of PREV.
  useBackHandler(() => {
    goBack();
    return true;
  });
  const stillTry = () => {
    const short_desc = 'W2LessSuitedOnClickStillWantToTry';
    // Logged before the event is sent, since sending it can take the person off this screen.
    logClickEvent({ short_desc, text: TRY, type: CLICK_EVENT_TYPE.TEXT });
    send(STILL_TRY);
  };
  return (
    <VelmorScreen
      useNewBackground
      hasExplicitStatusBar
      withoutLogo
      withBack
      onBackPress={goBack}
      screen="W2LessSuited"
      scrollableChildren={isSmall}
      containerStyle={styles.wide}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={TRY}
      primaryButtonOnPress={stillTry}
      tertiaryButtonTitle="Go back"
      tertiaryButtonOnPress={goBack}
    >
      <View style={styles.content}>
        <View>
          <View style={styles.grid} aria-hidden>
            <W2LessSuitedGrid />
          </View>
          <Animated.View style={[styles.box, { paddingVertical: isSmall ? 44 : 64 }, wiggling]}>
            <Text
              center
              fontSize={24}
              fontWeight="SemiBold"
              accessibilityRole="header"
              style={[styles.heading, isSmall && styles.closeHeading]}
            >
              This app is less suited for people who only work as W-2 employees.
            </Text>
            {POINTS.map((point) => (
              <View key={point} style={styles.point}>
                <Icon type={Icon.TYPE.TICK_COLORED} color={themeColor.velmorGreen} />
                <Text style={styles.text}>{point}</Text>
              </View>
            ))}
          </Animated.View>
        </View>
      </View>
    </VelmorScreen>
  );
};

export const W2LessSuitedFC = () => <W2LessSuitedRevamp send={useLevelsSubscriber().send} />;

/**
 * The content puts back the side margin that wide takes away, as padding inside the full width, so
 * the text keeps its distance while the box has room to turn.
 */
const styles = StyleSheet.create({
  // The turning box may not be cut off at the sides.
  wide: { marginHorizontal: 0 },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: MARGIN_SIDE },
  grid: { position: 'absolute', top: -129, alignSelf: 'center' },
  box: {
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.offBlack,
  },
  heading: { lineHeight: 32, marginBottom: 32 },
  closeHeading: { marginBottom: 16 },
  point: { flexDirection: 'row', gap: 5, marginBottom: 12 },
  text: { flex: 1 },
});
