/*
 * Draws a horizontal line of fixed width from one or two pieces side by side. Without a progress,
 * one piece takes the whole width in the given colour; with one, a coloured piece grows and the
 * grey rest shrinks.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { themeColor } from '@/kit/theme';

type Props = { color: string; progress?: SharedValue<number>; width: number };

/**
 * A component of its own because a hook may not be called conditionally, and a line may have no
 * progress.
 */
const Filling = ({ color, progress }: { color: string; progress: SharedValue<number> }) => {
  // The progress counts in percent of the segment: 42.7 becomes '42%'.
  const filled = useAnimatedStyle(() => ({ width: `${Math.trunc(progress.value)}%` }));
  return <Animated.View style={[lineStyles.line, { borderColor: color }, filled]} />;
};

/** Leads to a milestone; one with a progress fills with its colour. */
export const Line = ({ color, progress, width }: Props) => (
  <View style={[lineStyles.segment, { width }]}>
    {progress ? <Filling color={color} progress={progress} /> : null}
    <View
      style={[
        lineStyles.line,
        lineStyles.rest,
        { borderColor: progress ? themeColor.black70 : color },
      ]}
    />
  </View>
);

const lineStyles = StyleSheet.create({
  segment: { flexDirection: 'row', alignItems: 'center' },
  line: { maxHeight: 2, borderWidth: 1.2, borderRadius: 16 },
  rest: { flex: 1 },
});
