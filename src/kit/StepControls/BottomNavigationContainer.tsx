/*
 * Draws the foot of a stepped screen: a row of bars filled up to the current step, above a Back
 * and a Next button. The screen owns the step; a new currentIndex moves the bars and also ends the
 * wait that withinStep put around the last onNext. Back is called directly, with no such wait
 * around it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ButtonContainer } from '../BottomContainer';
import { PrimaryButton, TertiaryButton } from '../Buttons';
import { useHeldLowerEdge } from '../Layers';
import { themeColor } from '../theme';
import { useWithinStep } from './useWithinStep';

export type BottomNavigationContainerProps = {
  /**
   * Sets both how many bars are drawn and the maximum that is announced. With 4 bars, index 0
   * fills one bar and is announced as 1.
   */
  numberOfProgressBar: number;
  /** The current step, from 0. */
  currentIndex: number;
  onBack: () => unknown;
  /**
   * A promise returned here is raced against the change of step before the button gets it; any
   * other value is passed through unchanged.
   */
  onNext: () => unknown;
  disableBack?: boolean;
  disableNext?: boolean;
  isLoading?: boolean;
};

const Segment = ({ isFilled }: { isFilled: boolean }) => {
  // Starts at its target, so a bar that mounts filled is full at once; only later changes of
  // isFilled are seen to move.
  const share = useSharedValue(isFilled ? 1 : 0);
  useEffect(() => {
    share.value = withTiming(isFilled ? 1 : 0);
  }, [isFilled, share]);
  const filled = useAnimatedStyle(() => ({ width: `${share.value * 100}%` }));
  return (
    <View style={styles.segment}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
};

/** The foot of a screen that asks step by step. */
export const BottomNavigationContainer = (props: BottomNavigationContainerProps) => {
  const { numberOfProgressBar, currentIndex, onBack, onNext } = props;
  useHeldLowerEdge();
  const withinStep = useWithinStep(currentIndex);
  return (
    <View>
      <View
        role="progressbar"
        aria-label="Steps"
        aria-valuemin={0}
        aria-valuemax={numberOfProgressBar}
        aria-valuenow={currentIndex + 1}
        style={styles.segments}
      >
        {Array.from({ length: numberOfProgressBar }, (_, step) => (
          <Segment key={step} isFilled={step <= currentIndex} />
        ))}
      </View>
      <ButtonContainer direction="ROW" justify="BETWEEN">
        <TertiaryButton title="Back" onPress={onBack} disabled={props.disableBack} />
        <PrimaryButton
          title="Next"
          onPress={() => withinStep(onNext())}
          disabled={props.disableNext}
          isLoading={props.isLoading}
        />
      </ButtonContainer>
    </View>
  );
};

const styles = StyleSheet.create({
  segments: { flexDirection: 'row', gap: 4, marginBottom: 16 },
  segment: {
    flex: 1,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: themeColor.black80,
  },
  fill: { height: 4, borderRadius: 2, backgroundColor: themeColor.velmorGreen8 },
});
