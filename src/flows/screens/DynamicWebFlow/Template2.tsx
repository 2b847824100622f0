/*
 * Shows the illustration alone at first, then fades in the texts and buttons while the content
 * moves up. One shared value, `offset`, drives it all: the picture's shift, the smaller shift of
 * the texts, and the opacity that the frame also gives to the buttons. It runs from `RISE` to 0
 * once after mounting, so a changed view appears without a new entrance.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useEffectEvent } from '@/platform/effectEvent';
import { logDebugEvent } from '@/services/analytics/events';
import { DynamicIllustration } from './DynamicIllustration';
import { Frame } from './Frame';
import { Headings } from './Headings';
import { TextBox } from './TextBox';
import type { TemplateProps } from './useDynamicWebFlow';

/**
 * The starting distance below the resting place, and the divisor that turns `offset` into an
 * opacity.
 */
const RISE = 90;

/** The picture first; the texts and buttons join it a little later. */
export const Template2 = (props: TemplateProps) => {
  const { templateData, flowName } = props;
  const { textBoxData } = templateData;
  const offset = useSharedValue(RISE);
  const enter = useEffectEvent(() => {
    logDebugEvent({ short_desc: 'ThisIsTemplate2', extraParams: { flowName } });
    // Holds the start position for 2.5 seconds, then moves for 0.3.
    offset.value = withDelay(2500, withTiming(0, { duration: 300 }));
  });
  useEffect(() => enter(), []);
  // An offset of 90 gives 0, 45 gives 0.5 and 0 gives 1.
  const opacity = useDerivedValue(() => 1 - offset.value / RISE);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  // The texts travel a third of the picture's way, 30 against 90, in the same time.
  const appearing = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value / 3 }],
  }));
  return (
    <Frame {...props} buttonOpacity={opacity}>
      <Animated.View style={[styles.picture, rising]}>
        <DynamicIllustration
          illustrationType={templateData.illustrationType}
          illustration={templateData.illustration}
          lottieData={templateData.lottieData}
          cachedFiles={props.cachedFiles}
        />
      </Animated.View>
      <Animated.View style={appearing}>
        {textBoxData?.position === 'TOP' ? <TextBox textBoxData={textBoxData} /> : null}
        <Headings {...props} gap={8} />
        {textBoxData?.position === 'BOTTOM' ? <TextBox textBoxData={textBoxData} /> : null}
      </Animated.View>
      <View style={styles.rest} />
    </Frame>
  );
};

/**
 * The two grow factors add up to 1, so picture and spacer share all the spare height, 95 to 5.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 0.95, justifyContent: 'center' },
  rest: { flexGrow: 0.05 },
});
