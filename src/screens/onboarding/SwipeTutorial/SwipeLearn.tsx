/*
 * Runs the swipe lesson on sample cards. The progress lives in useSwipeLearn, and this component
 * turns its stage into a view: a loader, the card, the animation after a swipe, and at the end the
 * closing screen. The card and the animations report back through the callbacks of the hook, which
 * move the lesson on. The loading, closing and info layers come after the screen in the tree, so
 * they are drawn over it. The flow decides how the lesson ends: with two buttons or with closing
 * words that lead on by themselves.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SWIPE_LEARN_FLOW, type SwipeLearnFlow } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { GO_TO_SECURELY_LINK_EXPENSES } from '@/flows/levels/events';
import { ButtonContainer } from '@/kit/BottomContainer';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { unselectable } from '@/kit/styles/unselectable';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { ExpenseLoader } from '@/shared/SwipeLesson/ExpenseLoader';
import { TextAnimation } from '@/shared/SwipeLesson/TextAnimation';
import { CardLoader } from './components/CardLoader';
import { ExpenseCardStack } from './components/ExpenseCardStack';
import { InfoOverlay } from './components/InfoOverlay';
import { PostSwipeAnimation } from './components/PostSwipeAnimation';
import { SwipeLearnComplete } from './components/SwipeLearnComplete';
import { TopSection } from './components/TopSection';
import { SwipeLearnStage } from './data/sampleCards';
import { type TutorialNavigation, useGoBack } from './hooks/useGoBack';
import { useSwipeLearn } from './hooks/useSwipeLearn';

const WHY = 'Why do I need to classify?';
const NEXT = 'Next';

/**
 * Looked up by flow while the lesson is closing; leave runs once the words have been shown. The
 * line breaks are part of the text.
 */
const CLOSING_TEXTS = {
  [SWIPE_LEARN_FLOW.UNLINKED_SCREEN]: 'Now try with your\nactual expenses',
  [SWIPE_LEARN_FLOW.SIGN_UP]: 'Sign up to find all your\ndeductions',
  [SWIPE_LEARN_FLOW.POSSIBLE_CARDS]: '',
};

type Props = {
  navigation: TutorialNavigation;
  /**
   * Both levels are optional, since the screen can be opened without params. The flow to rely on
   * is therefore the one the hook gives back, not the one in the route.
   */
  route: { params?: { flow?: SwipeLearnFlow } };
};

/** Teaches the gestures of the review on sample cards, one direction a card. */
export const SwipeLearn = ({ navigation, route }: Props) => {
  const { send } = useLevelsSubscriber();
  // The card is paused while another screen is in front, as it is while the expense loader covers
  // it.
  const isFocused = useIsFocused();
  const isLow = useIsLow();
  const goBack = useGoBack(navigation);
  const tutorial = useSwipeLearn(route.params?.flow);
  // The error holds the direction the card should go, not the one that was tried: 'right' reads
  // "Oops! Try swiping right".
  const { flow, index, stage, swipeDirection, swipeError } = tutorial;
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  const askWhy = () => {
    logClickEvent({
      short_desc: 'tertiaryButtonClick',
      type: CLICK_EVENT_TYPE.TERTIARY,
      text: WHY,
      screen: 'swipeLearn',
    });
    setIsInfoOpen(true);
  };
  const startReview = () => {
    logClickEvent({
      short_desc: 'SwipeTutorialComplete',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: NEXT,
      screen: 'swipeLearn',
    });
    // Replaces the whole history, so that going back from the review does not lead into the
    // finished lesson.
    navigation.reset({ index: 0, routes: [{ name: 'PossibleCards' }] });
  };
  // Called when the closing words end. The unlinked flow hands the next step to the levels flow by
  // an event; otherwise the user returns to the screen that opened the lesson.
  const leave = () => {
    if (flow === SWIPE_LEARN_FLOW.UNLINKED_SCREEN) send(GO_TO_SECURELY_LINK_EXPENSES);
    else goBack();
  };

  // The key on the card stack mounts a new one for each index, so the seal, timers and animation
  // values of one card do not carry over to the next. The error text stays mounted even when
  // blank: its minimum height keeps the layout from jumping, and the live region is already there
  // when its words change, which screen readers need to announce them.
  return (
    <View style={[styles.screen, unselectable]}>
      <VelmorScreen
        withoutLogo
        withBack
        onBackPress={goBack}
        headerContainerStyle={styles.header}
        containerStyle={styles.content}
      >
        {tutorial.isFinished ? (
          <SwipeLearnComplete />
        ) : (
          <View style={styles.lesson}>
            <TopSection
              swipeDirection={swipeDirection}
              isVisible={stage !== SwipeLearnStage.POST_SWIPE}
            />
            <View style={styles.gap} />
            <View>
              {stage === SwipeLearnStage.CARD_LOADER ? <CardLoader currentIndex={index} /> : null}
              {stage === SwipeLearnStage.EXPENSE_CARD ? (
                <ExpenseCardStack
                  key={index}
                  index={index}
                  swipeDirection={swipeDirection}
                  initialDelay={2000}
                  animationDuration={500}
                  animationDelay={500}
                  loopAnimationRef={tutorial.loopAnimationRef}
                  isPaused={!isFocused || tutorial.isLoading}
                  startAnimation={tutorial.startAnimation}
                  stopAnimation={tutorial.stopAnimation}
                  onSwipeStart={tutorial.onSwipeStart}
                  onSwiped={tutorial.onSwiped}
                  onLastCardSwiped={tutorial.onLastCardSwiped}
                  setSwipeError={tutorial.setSwipeError}
                />
              ) : null}
              {stage === SwipeLearnStage.POST_SWIPE ? (
                <PostSwipeAnimation
                  swipeDirection={swipeDirection}
                  onEnd={tutorial.onPostSwipeAnimationEnds}
                />
              ) : null}
            </View>
            <Text
              center
              fontWeight="SemiBold"
              aria-live="polite"
              style={[styles.error, isLow && styles.lowError]}
            >
              {swipeError ? `Oops! Try swiping ${swipeError}` : ''}
            </Text>
          </View>
        )}
        {stage === SwipeLearnStage.COMPLETE ? (
          <ButtonContainer style={styles.buttons}>
            <TertiaryButton title={WHY} onPress={askWhy} />
            <PrimaryButton title={NEXT} onPress={startReview} />
          </ButtonContainer>
        ) : null}
      </VelmorScreen>
      {tutorial.isClosing ? (
        <TextAnimation animationText={CLOSING_TEXTS[flow]} onEnd={leave} />
      ) : null}
      {tutorial.isLoading ? <ExpenseLoader onEnd={tutorial.onLoaded} onBack={goBack} /> : null}
      {isInfoOpen ? <InfoOverlay onClose={() => setIsInfoOpen(false)} /> : null}
    </View>
  );
};

/**
 * The gap starts at 60 and may shrink to 16 when the window is short. In low windows lowError
 * comes later in the style array than error, so its top margin of 4 replaces the 16.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The glow at the upper edge shines through.
  header: { backgroundColor: 'transparent' },
  content: { marginHorizontal: 0 },
  lesson: { flex: 1 },
  // Room for the card that hints at going up.
  gap: { flexBasis: 60, flexShrink: 1, minHeight: 16 },
  lowError: { marginTop: 4 },
  error: { minHeight: 24, marginTop: 16, lineHeight: 24, color: themeColor.velmorOrange },
  buttons: { marginHorizontal: 16, marginBottom: 16 },
});
