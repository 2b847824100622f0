/*
 * Fills the screen with an animation and a progress bar that runs from start to end in a fixed
 * time and then calls onDone. The bar follows the clock and knows nothing of any request, so the
 * parent decides when to replace this view.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { ProgressBar } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';

type Props = { start: number; end: number; onDone: () => void };

/**
 * How long the bar takes whatever its range, so 0 to 95 and 0 to 99 last equally long.
 */
const DURATION_MS = 1000;

export const ProgressLoader = ({ start, end, onDone }: Props) => (
  <View style={loaderStyles.space}>
    <Animation source={animationIndex.Calculator} style={loaderStyles.calculator} />
    <ProgressBar
      startingStep={start}
      stoppingStep={end}
      time={DURATION_MS}
      finishCallback={onDone}
      showPercentage
    />
    <Text type="BASE" center style={loaderStyles.text}>
      Analyzing your total estimated deductions
    </Text>
  </View>
);

const loaderStyles = StyleSheet.create({
  space: { flex: 1, justifyContent: 'center', backgroundColor: themeColor.onbRevampBgColor },
  calculator: { width: '100%', height: 150 },
  text: { marginTop: 24, marginHorizontal: 16 },
});
