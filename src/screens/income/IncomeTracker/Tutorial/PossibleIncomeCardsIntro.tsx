/*
 * Moves a user through the swipe tutorial: a start page, the sample cards, then the completion
 * page, over which a closing text may play. The lessons hook owns all progress, and this screen
 * only picks the view that fits its state. The checks run in order, so the start page wins over
 * the index.
 */
import { StyleSheet, View } from 'react-native';
import { SWIPE_LEARN_FLOW } from '@/constants/classification';
import { goBack } from '@/kit/NavBar/goBack';
import type { ScreenProps } from '@/kit/navigation/types';
import { TextAnimation } from '@/shared/SwipeLesson/TextAnimation';
import { Lessons } from './components/Lessons';
import { StartTutorial } from './components/StartTutorial';
import { TutorialComplete } from './components/TutorialComplete';
import { useIncomeLessons } from './hooks/useIncomeLessons';

/** Teaches on sample cards how deposits are decided. */
export const PossibleIncomeCardsIntro = ({
  navigation,
  route,
}: ScreenProps<'PossibleIncomeCardsIntro'>) => {
  const lessons = useIncomeLessons(route.params?.flow);
  // Used for skipping and for finishing alike. Replacing takes the tutorial off the stack, so
  // going back from the review does not reopen it.
  const startReview = () => navigation.replace('PossibleIncomeCards');

  if (lessons.isStartShown)
    return <StartTutorial startTutorial={lessons.startTutorial} handleSkip={startReview} />;
  // The index counts down to 0, which means that no card is left, and the completion page follows.
  if (lessons.index > 0)
    return (
      <Lessons
        lessons={lessons}
        handleSkip={startReview}
        onBack={() => goBack(navigation, route.name)}
      />
    );
  return (
    <View style={styles.screen}>
      <TutorialComplete playAgain={lessons.playAgain} startReview={startReview} />
      {lessons.isClosing ? (
        <TextAnimation
          animationText={
            lessons.flow === SWIPE_LEARN_FLOW.UNLINKED_SCREEN
              ? 'Now try with your\nactual expenses'
              : 'Sign up to find all your\ndeductions'
          }
          onEnd={lessons.onClosed}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
