/*
 * Draws an on/off control whose state belongs to the caller. A press only calls onChange; the
 * thumb and the colours follow once value comes back changed. The thumb then slides, while the
 * colours change at once.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Touchable } from '../Buttons';
import { themeColor } from '../theme';

export type SwitchProps = {
  value?: boolean;
  /**
   * Gets no argument, so the caller has to flip its own value. Without it a press changes nothing.
   */
  onChange?: () => void;
  activeBackgroundColor?: string;
  inActiveBackgroundColor?: string;
  activeThumbBackgroundColor?: string;
  inActiveThumbBackgroundColor?: string;
  /**
   * Styles the track, not the touchable around it.
   */
  containerStyles?: StyleProp<ViewStyle>;
  thumbStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

const MOVE_MS = 300;

export const Switch = (props: SwitchProps) => {
  const {
    value = false,
    onChange,
    activeBackgroundColor = themeColor.dashboardGreenDisabled,
    inActiveBackgroundColor = themeColor.black80,
    activeThumbBackgroundColor = themeColor.velmorGreen,
    inActiveThumbBackgroundColor = themeColor.offWhite,
  } = props;
  // 0 is off and 1 is on. Starting at the current value lets a switch that mounts as on stand
  // there without sliding in.
  const place = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    place.value = withTiming(value ? 1 : 0, { duration: MOVE_MS });
  }, [place, value]);
  // A share of the track rather than points, so the way to go follows a track that containerStyles
  // makes wider: place 0.5 gives a left of 25%, and 1 gives 50%.
  const moving = useAnimatedStyle(() => ({ left: `${place.value * 50}%` }));
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={props.accessibilityLabel}
      aria-checked={value}
      testID={props.testID}
      hitSlop={10}
      onPress={() => onChange?.()}
      style={switchStyles.touchable}
    >
      <View
        style={[
          switchStyles.track,
          { backgroundColor: value ? activeBackgroundColor : inActiveBackgroundColor },
          props.containerStyles,
        ]}
      >
        <Animated.View
          style={[
            switchStyles.thumb,
            { backgroundColor: value ? activeThumbBackgroundColor : inActiveThumbBackgroundColor },
            moving,
            props.thumbStyles,
          ]}
        />
      </View>
    </Touchable>
  );
};

/**
 * The thumb has no width of its own: aspectRatio takes it from the height, so it stays round when
 * the track gets another height.
 */
const switchStyles = StyleSheet.create({
  touchable: { alignSelf: 'flex-start', borderRadius: 100 },
  track: { width: 40, height: 25, padding: 4, borderRadius: 100, justifyContent: 'center' },
  thumb: { height: '92%', aspectRatio: 1, alignSelf: 'flex-start', borderRadius: 100 },
});
