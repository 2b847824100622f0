/*
 * Offers to classify pending expenses below the cards, and fades out on the way from the last card
 * to the page after it. The opacity follows the scroll position, while `isPastCards` takes the
 * faded footer away from touch and screen readers. It keeps its room even then, so the cards do
 * not change their height.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { HyperLinkButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useClassifyExpenses } from '@/shared/hooks/useClassifyExpenses';

type Props = {
  scrollX: SharedValue<number>;
  /** How many cards there are; past the last one the footer is gone. */
  cards: number;
  isPastCards: boolean;
};

/** Expenses still to be reviewed may bring further recommendations. */
export const PendingFooter = ({ scrollX, cards, isPastCards }: Props) => {
  const { width } = useWindowDimensions();
  const { remainingAmountToReview, goToPossibleCards } = useClassifyExpenses();
  // With 3 cards and a width of 400 the opacity is 1 up to an offset of 800, 0.5 at 1000 and 0
  // from 1200 on.
  const fading = useAnimatedStyle(
    () => ({
      opacity: interpolate(
        scrollX.value,
        [(cards - 1) * width, cards * width],
        [1, 0],
        Extrapolation.CLAMP,
      ),
    }),
    [cards, width],
  );
  // Stands below the hooks, as these have to run in every render, whatever the amount.
  if (remainingAmountToReview <= 0) return null;
  return (
    <Animated.View
      aria-hidden={isPastCards}
      style={[styles.footer, fading, isPastCards && styles.gone]}
    >
      <Text type="S" center color={themeColor.silver}>
        Get more such A.I. based recommendations
      </Text>
      <HyperLinkButton title="Classify Pending Expenses" onPress={goToPossibleCards} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
  gone: { pointerEvents: 'none' },
});
