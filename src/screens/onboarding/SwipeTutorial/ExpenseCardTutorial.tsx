/*
 * Shows a lesson on expense cards in two parts: a title over a grid, then an animation of the
 * swipes with a Next button. One local flag, set when the title's fade ends, swaps the whole
 * screen from the first part to the second. The unsure experiment chooses both the animation and
 * its spoken label, so the two must be changed together.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { Text } from '@/kit/Text';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logInfoEvent } from '@/services/analytics/events';
import {
  useIsAskAIFeatureEnabled,
  useIsPossibleUnsureVariant,
} from '@/shared/hooks/experimentFlags';
import { FadeSteps } from '@/shared/SwipeLesson/FadeSteps';
import { PERSIST_REDUX_PATHS, savePersistedData } from '@/store/slices/persistedUserData';
import { dispatch } from '@/store/storeRef';
import { Highlighted } from './components/Highlighted';
import { type TutorialNavigation, useGoBack } from './hooks/useGoBack';

const { W2LessSuitedGrid } = assetIndex;

/**
 * The title stands for 3000 ms and fades over 400, so the lesson follows after about 3.4 seconds.
 */
const TITLE = [{ wait: 3000, to: 0, duration: 400 }];
/**
 * A factor for playback: at 1.5, three seconds of animation take two.
 */
const SPEED = 1.5;

/**
 * Ends in a comma and a space because one of the two endings below completes the sentence.
 */
const GESTURES =
  'An expense card. Swipe it right to claim a deduction, left to mark it as a non deduction, ';
const UP_OR_DOWN = 'up to consult a CPA and down to review it later.';
const UP = 'and up if you’re unsure.';

/** What an expense card says and where it can go, before the user tries it. */
export const ExpenseCardTutorial = ({ navigation }: { navigation: TutorialNavigation }) => {
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const canGoBack = useCanGoBack();
  const goBack = useGoBack(navigation);
  // Kept only in the component, so a new mount starts with the title again.
  const [isTitleOver, setIsTitleOver] = useState(false);

  useEffect(() => {
    // Recorded on opening, not on finishing the lesson. The ask-help flag depends on the
    // experiment; if that turns on while the screen is open, the effect runs again and writes it
    // then.
    if (isAskAIEnabled)
      dispatch(savePersistedData(PERSIST_REDUX_PATHS.isNewUserAskHelpShown, true));
    dispatch(savePersistedData(PERSIST_REDUX_PATHS.isIRSCategoryUpdatedShown, true));
  }, [isAskAIEnabled]);

  // Logs on each focus, so coming back from the next screen counts again. Without useCallback
  // every render would pass a new function and log once more.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc: APP_ROUTE_NAMES.ExpenseCardTutorial });
    }, []),
  );

  // This return has to stay below all the hooks, since React needs the same hooks to run in both
  // parts.
  if (!isTitleOver)
    return (
      <VelmorScreen useNewBackground withoutHeader>
        <View style={styles.title}>
          <View style={styles.grid}>
            <W2LessSuitedGrid width="100%" />
          </View>
          <FadeSteps from={1} steps={TITLE} onEnd={() => setIsTitleOver(true)}>
            <Highlighted
              before={'Learn how to claim \n deductions by '}
              words={'classifying \nsample expenses'}
            />
          </FadeSteps>
        </View>
      </VelmorScreen>
    );

  // The lesson's wrapper is one accessible image, so a screen reader speaks the label in place of
  // the animation. The back control appears only when there is a screen to return to.
  return (
    <VelmorScreen
      useNewBackground
      withoutLogo
      withBack={canGoBack}
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={() => navigation.navigate('SwipeLearnComp')}
    >
      <Text type="H6" center fontWeight="SemiBold" accessibilityRole="header">
        Here’s all you need to know about expense cards
      </Text>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${GESTURES}${isUnsureVariant ? UP : UP_OR_DOWN}`}
        style={styles.lesson}
      >
        <Animation
          source={isUnsureVariant ? animationIndex.expenseCardUnsure : animationIndex.expenseCard}
          loop={false}
          speed={SPEED}
          style={styles.animation}
        />
      </View>
    </VelmorScreen>
  );
};

/**
 * The negative margin cancels the side margin of the screen, and the absolute fill puts the grid
 * behind the title without taking up room.
 */
const styles = StyleSheet.create({
  title: { flex: 1, justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The card leaves by the edges of the window.
  lesson: { flex: 1, marginVertical: 16, marginHorizontal: -MARGIN_SIDE },
  animation: { flex: 1 },
});
