/*
 * Shows a bar that fills in stages over a given time and then calls `finishCallback`. Timers start
 * each stage and decide when the end has come, while the shared value `progress` moves the bar. A
 * reaction copies its whole numbers into React state for the texts and for screen readers.
 * Unmounting stops both timer and animation, so no end is reported after that.
 */
import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/platform/effectEvent';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { progressStages } from './progressStages';

export type ProgressBarProps = {
  startingStep?: number;
  stoppingStep?: number;
  /** Of all four stages together, in milliseconds. */
  time: number;
  delay?: number;
  finishCallback: () => void;
  showPercentage?: boolean;
  showBottomPercentage?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
};

/**
 * Drawn anew for each stage, so two runs rarely look alike.
 */
const easings = [
  Easing.in(Easing.exp),
  Easing.inOut(Easing.elastic(0.3)),
  Easing.in(Easing.quad),
  Easing.out(Easing.elastic(0.3)),
];
const anyEasing = () => easings[Math.floor(Math.random() * easings.length)];

/** Stands for a wait whose real progress is unknown; runs once, from its mount. */
export const ProgressBar = (props: ProgressBarProps) => {
  const { startingStep: from = 0, time, finishCallback } = props;
  // Here and for the delay, 0 counts as not given and yields 100 or 500.
  const to = props.stoppingStep || 100;
  const delay = props.delay || 500;
  const barWidth = useWindowDimensions().width * 0.7;
  const [percentage, setPercentage] = useState(from);
  const progress = useSharedValue(from);
  const finish = useEffectEvent(finishCallback);

  // Returns its own cleanup, which the effect below passes to React.
  const begin = useEffectEvent(() => {
    const stages = progressStages(from, to);
    // Rounded up, so the whole may last slightly longer than `time`: 1001 becomes four times 251,
    // or 1004.
    const duration = Math.ceil(time / stages.length);
    let timer: ReturnType<typeof setTimeout>;
    const run = (stage: number) => {
      // Reached one full duration after the last stage began, so the bar has had time to fill.
      if (stage === stages.length) return finish();
      progress.value = withTiming(stages[stage], { duration, easing: anyEasing() });
      // The same variable is reused, so the cleanup clears whichever timer is pending.
      timer = setTimeout(run, duration, stage + 1);
    };
    timer = setTimeout(run, delay, 0);
    return () => {
      clearTimeout(timer);
      cancelAnimation(progress);
    };
  });
  // No dependencies: new steps or a new `time` after the mount don't restart the run.
  useEffect(() => begin(), []);

  // Elastic stages overshoot; nobody is more than done.
  useAnimatedReaction(
    () => Math.trunc(Math.min(Math.max(progress.value, 0), to)),
    (now, before) => {
      // The reaction runs on the UI thread, and state has to be set on the React Native one. Going
      // from 45.2 to 45.9 changes nothing and so costs no render.
      if (now !== before) scheduleOnRN(setPercentage, now);
    },
  );
  // Held to the same limits as the number, but not truncated, so the bar moves smoothly between
  // whole percents.
  const filled = useAnimatedStyle(() => ({
    width: `${Math.min(Math.max(progress.value, 0), to)}%`,
  }));

  return (
    <>
      {props.showPercentage ? (
        <View style={[styles.above, { width: barWidth }, props.style]}>
          <Text fontSize={12} color={themeColor.velmorGreen}>{`${percentage}%`}</Text>
        </View>
      ) : null}
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel="Progress"
        accessibilityValue={{ min: 0, max: 100, now: percentage }}
        style={[styles.track, { width: barWidth }, props.containerStyle]}
      >
        <Animated.View style={[styles.fill, filled, props.barStyle]} />
      </View>
      {props.showBottomPercentage ? (
        <Text center style={styles.below}>
          <Text fontWeight="SemiBold">{`${percentage}%`}</Text>
          {' completed'}
        </Text>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  above: { alignSelf: 'center', alignItems: 'flex-end', marginTop: 40, marginBottom: 5 },
  track: { alignSelf: 'center', height: 5, borderRadius: 8, backgroundColor: '#A3A3A3' },
  fill: { height: 5, borderRadius: 8, backgroundColor: themeColor.velmorGreen },
  below: { marginTop: 24 },
});
