/*
 * Draws the running tutorial: an instruction on top and, below it, either a practice card or the
 * message about the finished swipe. Its state comes in through `lessons`, whose callbacks are
 * handed on to the parts. The instruction and the card get the same timing and a loop ref each,
 * through which the hook starts and resets both hints together. A finished swipe swaps the card
 * for the message, and the end of the message brings the next card.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { NavBar } from '@/kit/NavBar';
import { unselectable } from '@/kit/styles/unselectable';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { ExpenseLoader } from '@/shared/SwipeLesson/ExpenseLoader';
import type { useIncomeLessons } from '../hooks/useIncomeLessons';
import { IncomeCardStack } from './IncomeCardStack';
import { PostSwipeAnimation } from './PostSwipeAnimation';
import { TopSection } from './TopSection';

/** Of the hints, in milliseconds. */
const TIMING = { initialDelay: 2000, animationDuration: 500, animationDelay: 500 };

type Props = {
  lessons: ReturnType<typeof useIncomeLessons>;
  handleSkip: () => void;
  /**
   * Goes only to the loader; the NavBar is given no back handler here.
   */
  onBack: () => void;
};

const Skip = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={12} style={styles.skip}>
    <Text color={themeColor.velmorGreen}>Skip</Text>
  </Touchable>
);

/** One gesture after the other: what to do, a card to do it with, and what came of it. */
export const Lessons = ({ lessons, handleSkip, onBack }: Props) => {
  // Feeds isPaused, so the card is told to pause while another screen is in front or the loader is
  // still up.
  const isFocused = useIsFocused();
  // The index is also the key of the card stack, so going from 3 to 2 mounts a new stack and
  // nothing of the swiped card is carried over.
  const { index, swipeDirection, isOutcomeShown, isLoading } = lessons;
  return (
    <SafeArea style={[styles.page, unselectable]}>
      <NavBar
        withBack
        withoutLogo
        middleTitle="Tutorial"
        rightCta={<Skip onPress={handleSkip} />}
        mainContainerStyles={styles.header}
      />
      <TopSection
        {...TIMING}
        swipeDirection={swipeDirection}
        startAnimation={isOutcomeShown}
        loopAnimationRef={lessons.arrowLoopRef}
      />
      <View style={styles.cardArea}>
        {isOutcomeShown ? (
          <PostSwipeAnimation swipeDirection={swipeDirection} onEnd={lessons.onOutcomeEnd} />
        ) : (
          <IncomeCardStack
            {...TIMING}
            key={index}
            index={index}
            swipeDirection={swipeDirection}
            isPaused={!isFocused || isLoading}
            loopAnimationRef={lessons.cardLoopRef}
            startAnimation={lessons.startAnimation}
            stopAnimation={lessons.stopAnimation}
            onSwipeStart={lessons.onSwipeStart}
            onSwiped={lessons.onSwiped}
          />
        )}
      </View>
      {isLoading ? <ExpenseLoader onEnd={lessons.onLoaded} onBack={onBack} /> : null}
    </SafeArea>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: themeColor.black },
  header: { backgroundColor: themeColor.black },
  skip: { paddingHorizontal: 11, paddingVertical: 4 },
  cardArea: { flex: 4 },
});
