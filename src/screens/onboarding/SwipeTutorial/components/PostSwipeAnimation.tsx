/*
 * Shows a short message in the place of a swiped sample card, over a background grid. The words
 * come from outcomeOf, which needs the swipe direction and both experiment flags. The message
 * takes its height from useCardHeight, the source of a sample card's height, and FadeSteps gets
 * onEnd to report that the fade is over.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  useIsAskAIFeatureEnabled,
  useIsPossibleUnsureVariant,
} from '@/shared/hooks/experimentFlags';
import { FadeSteps } from '@/shared/SwipeLesson/FadeSteps';
import { outcomeOf, type SwipeDirection } from '../data/sampleCards';
import { useCardHeight } from '../hooks/useCardHeight';

const { W2LessSuitedGrid } = assetIndex;

/**
 * In over 300 ms, a wait of 1200 ms, out over 300 ms: 1800 ms in all.
 */
const STEPS = [
  { to: 1, duration: 300 },
  { wait: 1200, to: 0, duration: 300 },
];

type Props = { swipeDirection: SwipeDirection; onEnd: () => void };

/** Says what the swipe did to the sample expense. */
export const PostSwipeAnimation = ({ swipeDirection, onEnd }: Props) => {
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  const height = useCardHeight();
  // The second line can be an empty string, for an upward swipe in the unsure variant.
  const [first, second] = outcomeOf(swipeDirection, { isUnsureVariant, isAskAIEnabled });
  return (
    <FadeSteps from={0} steps={STEPS} onEnd={onEnd} style={[messageStyles.message, { height }]}>
      <View style={messageStyles.grid}>
        <W2LessSuitedGrid width="100%" />
      </View>
      <View aria-live="polite">
        <Text type="L" center color={themeColor.silver}>
          {first}
        </Text>
        <Text type="H6" center fontWeight="SemiBold">
          {second}
        </Text>
      </View>
    </FadeSteps>
  );
};

/**
 * The grid is taken out of the layout and drawn first, so the text lies over it.
 */
const messageStyles = StyleSheet.create({
  message: { justifyContent: 'center', paddingHorizontal: 24 },
  grid: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
