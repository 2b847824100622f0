/*
 * Draws one line of text and, when a second title comes in, slides the old one up and out while
 * the new one rises and fades in. A single progress value from 0 to 1 drives both lines; at 1 the
 * owner is told to make the incoming title the current one, and progress returns to 0.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '@/kit/Text';

const RISE = 20;

type Props = {
  title: string;
  /** Rises into the place of the title. */
  incomingTitle?: string;
  onReplaced: () => void;
  color: string;
};

export const Title = ({ title, incomingTitle, onReplaced, color }: Props) => {
  const progress = useSharedValue(0);
  // Before the new title, which may read the same, is drawn in the place of the old one.
  useLayoutEffect(() => {
    if (title && incomingTitle === undefined) progress.value = 0;
  }, [title, incomingTitle, progress]);
  useEffect(() => {
    if (incomingTitle === undefined) return;
    // An interrupted animation ends with isFinished false and reports nothing. The callback runs
    // on the UI thread, hence the hop back before onReplaced.
    progress.value = withTiming(1, { duration: 500 }, (isFinished) => {
      if (isFinished) scheduleOnRN(onReplaced);
    });
  }, [incomingTitle, onReplaced, progress]);

  // At progress 0.5 both lines are half opaque, this one 10 above its place and the other 10
  // below.
  const leaving = useAnimatedStyle(() => ({
    opacity: 1 - progress.value,
    transform: [{ translateY: -RISE * progress.value }],
  }));
  const arriving = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: RISE * (1 - progress.value) }],
  }));
  const line = (text: string) => (
    <Text type="S" fontWeight="SemiBold" color={color} numberOfLines={1}>
      {text}
    </Text>
  );
  return (
    <View style={styles.box}>
      <Animated.View style={leaving}>{line(title)}</Animated.View>
      {incomingTitle === undefined ? null : (
        <Animated.View style={[StyleSheet.absoluteFill, arriving]}>
          {line(incomingTitle)}
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ box: { width: '90%' } });
