/*
 * Fills the place of the cards once a category is finished: praise, the names of what was
 * finished, and a bar that moves from the old percentage to the new one. The exported component
 * reads the completion details from the card screen context, sets off the applause when it mounts
 * and hands both percentages to the bar. Its button then either ends the review or closes the
 * details, which lets the cards come back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Vibration, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { animationIndex } from '@/assets/animations';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton } from '@/kit/Buttons';
import { useHeldAttention, useShieldedTurns } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { isIOS } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { playSound } from '@/platform/sound';
import { namesOfFinished, soundBandOf } from '../../data/completion';
import { useCardScreenContext } from './context';

/**
 * The bar, the fading number and the timer that changes the number share this delay, so they stay
 * in step with each other.
 */
const START_MS = 600;
const EASE = Easing.inOut(Easing.ease);

/** One sound for each quarter of the review that is reached, and one vibration every time. */
const useApplause = (percentage: number) => {
  const { soundAtCateogryCompletion, setSoundAtCateogryCompletion } =
    useCardScreenContext().completion;
  // The vibration comes before the check of the band, so it is felt even when the sound is
  // skipped. A band that is already marked stays silent; the spread keeps the marks of the other
  // bands.
  const celebrate = useEffectEvent(() => {
    Vibration.vibrate(isIOS ? [200] : 200);
    const band = soundBandOf(percentage);
    if (!band || soundAtCateogryCompletion[band]) return;
    setSoundAtCateogryCompletion({ ...soundAtCateogryCompletion, [band]: true });
    playSound(require('@/assets/sounds/LC_Complete.mp3'), { volume: 0.5 });
  });
  // The empty list ties the applause to mounting: a percentage that changes while the panel is up
  // does not set it off again.
  useEffect(() => celebrate(), []);
};

const Progress = ({ from, to }: { from: number; to: number }) => {
  const [shown, setShown] = useState(from);
  const width = useSharedValue(from);
  const opacity = useSharedValue(1);
  useEffect(() => {
    // The bar moves from 600 to 1200 ms. Meanwhile the number fades out until 900 ms and back in
    // until 1200 ms, and the timer changes its text at 600 + 300 = 900 ms, when it cannot be seen.
    width.value = withDelay(START_MS, withTiming(to, { duration: 600, easing: EASE }));
    const fade = { duration: 300, easing: EASE };
    opacity.value = withDelay(START_MS, withSequence(withTiming(0, fade), withTiming(1, fade)));
    const timer = setTimeout(() => setShown(to), START_MS + 300);
    // Without this, a timer from an earlier target could still write its old number, or fire after
    // the panel is gone.
    return () => clearTimeout(timer);
  }, [to, width, opacity]);
  const fill = useAnimatedStyle(() => ({ width: `${width.value}%` }));
  const label = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <>
      <Animated.View style={label}>
        <Text fontWeight="SemiBold" fontSize={themefonts.font12} color={themeColor.velmorGreen}>
          {`${shown}%`}
        </Text>
      </Animated.View>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="Reviewed"
        aria-valuenow={to}
        style={doneStyles.track}
      >
        <Animated.View style={[doneStyles.fill, fill]} />
      </View>
    </>
  );
};

export const CategoryDoneFeedback = () => {
  const { pile, completion, frame } = useCardScreenContext();
  // The previous percentage may be NaN, as 0 / 0 would give; the bar then starts from 0, since NaN
  // makes no valid width.
  const { title, lastCategoryShown, newPercentageCompleted, prevPercentageCompleted } =
    completion.categoryCompletionDetails;
  useApplause(newPercentageCompleted);
  useHeldAttention();
  useShieldedTurns();
  const isComplete = newPercentageCompleted === 100;
  // Both conditions count. At 100% with groups still in the pile, the button just closes the
  // details and the review goes on.
  const canEnd = isComplete && pile.groupedPossibleExpenses.length === 0;
  return (
    <View style={doneStyles.panel}>
      <View style={doneStyles.middle}>
        <Animation source={animationIndex.lcDone} loop={false} style={doneStyles.animation} />
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
          Great work!
        </Text>
        <Text center color={themeColor.silver} style={doneStyles.line}>
          You've classified all expenses in
        </Text>
        <Text center fontWeight="SemiBold">
          {namesOfFinished(pile.learningCategoryArr, title, lastCategoryShown)}
        </Text>
      </View>
      <Progress
        from={Number.isNaN(prevPercentageCompleted) ? 0 : prevPercentageCompleted}
        to={newPercentageCompleted}
      />
      <Text center color={themeColor.silver} style={doneStyles.summary}>
        {`Classified ${newPercentageCompleted}% of all possible deductions.${isComplete ? '' : ' Keep going.'}`}
      </Text>
      <PrimaryButton
        title="Continue"
        onPress={() =>
          canEnd ? frame.handleComplete?.() : completion.actions.closeCategoryCompletionDetails()
        }
        containerStyle={doneStyles.button}
      />
    </View>
  );
};

const doneStyles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    padding: 16,
    paddingBottom: BUTTON_TO_EDGE,
    backgroundColor: '#0d0f0f',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 180, height: 180 },
  line: { marginTop: 12, marginBottom: 4 },
  track: {
    width: '70%',
    height: 5,
    marginTop: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: themeColor.dashboardGreenDisabled,
  },
  fill: { height: 5, borderRadius: 3, backgroundColor: themeColor.velmorGreen },
  summary: { width: 300, marginTop: 16, marginBottom: 24, lineHeight: 24 },
  button: { alignSelf: 'stretch' },
});
