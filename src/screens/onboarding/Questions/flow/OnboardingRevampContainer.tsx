/*
 * Surrounds the question screens with the parts that outlive a single question: deduction counter,
 * step buttons, loader and error overlay. It also directs the moves. When a question gets the
 * focus, its picture glides in and then its sheet opens; on leaving, the picture glides out and
 * the sheet closes. Pictures and sheets belong to the questions and are reached through shared
 * values and refs in the context, looked up by question index. The answers and the choice of the
 * next question are left to the context's functions.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { QUESTION_ID_ROUTE_MAP } from '@/flows/levels/routing';
import { preSignUpQuestionsOnNextEvents } from '@/flows/questions/nextEvents';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { isStill } from '@/kit/navigation/motion';
import { useAppRoute } from '@/kit/navigation/useAppRoute';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { BottomNavigationContainer } from '@/kit/StepControls';
import { themeColor } from '@/kit/theme';
import { ValidatingOverlay } from '@/kit/ValidatingOverlay';
import { useEffectEvent } from '@/platform/effectEvent';
import { logDebugEvent, logInfoEvent } from '@/services/analytics/events';
import { BOTTOM_SHEET_ANIMATION_DURATION, LOTTIE_INITIAL_POSITION } from './motion';
import { RewardContainerRevamp } from './RewardContainerRevamp';
import type { OnboardingQuestionFlowValue } from './types';

const Routes = APP_ROUTE_NAMES.OnboardingQuestions;
/**
 * The counter can be seen on these routes only.
 */
const COUNTER_ROUTES: readonly string[] = [
  Routes.QuestionNewWorkType,
  Routes.WorkFromHome,
  Routes.BusinessTravel,
  Routes.BusinessMeals,
  Routes.QuestionPersonalDeductions,
];
/**
 * None of these shows the counter. It waits here 90 higher, and so comes down into place while it
 * fades in on a route that shows it.
 */
const ROUTES_WITH_RAISED_COUNTER: readonly string[] = [
  Routes.W2LessSuited,
  Routes.QuestionProfession,
  Routes.AnnualIncomeRange,
];
const half = { duration: BOTTOM_SHEET_ANIMATION_DURATION / 2 };
const flow = 'onbRevamp';

/**
 * Turns the route's name into the counter's opacity and height. Both start their move after one
 * full sheet duration and take half of one: with 400 ms, from 400 to 600.
 */
const useCounterPlace = (screenName: string) => {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(0);
  const isShown = COUNTER_ROUTES.includes(screenName);
  const isRaised = ROUTES_WITH_RAISED_COUNTER.includes(screenName);
  useEffect(() => {
    const moveTo = (value: number) =>
      withDelay(BOTTOM_SHEET_ANIMATION_DURATION, withTiming(value, half));
    opacity.value = moveTo(isShown ? 1 : 0);
    // A route in neither list leaves the height alone, so the counter fades out where it stands.
    if (isShown || isRaised) offset.value = moveTo(isRaised ? -90 : 0);
  }, [isShown, isRaised, opacity, offset]);
  const place = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));
  return { isShown, place };
};

type Props = { contextValue: OnboardingQuestionFlowValue; children: ReactNode };

/** The frame around the questions: the counter above, the steps below, and the moves between. */
export const OnboardingRevampContainer = ({ contextValue, children }: Props) => {
  const { currentQuestionId, currentLocalAnswer, totalDeductionsCount } = contextValue;
  const { showLoader = false, showError = false, isPostSignUp = false } = contextValue;
  const { params } = useAppRoute<'OnboardingQuestions' | 'PostSignUpQuestions'>();
  // The screen named in the navigation params comes first, then the route of the current question.
  // With neither, the name is empty: the footer shows and the counter does not.
  const screenName = params?.screen ?? QUESTION_ID_ROUTE_MAP[currentQuestionId] ?? '';
  const hasFooter = screenName !== Routes.W2LessSuited;
  const counter = useCounterPlace(screenName);

  // Moves the picture of the current question sideways; 0 is its resting place. The event is
  // logged on every call, so a missing value is recorded too, and then nothing moves.
  const moveLottieToGivenPosition = (x: number) => {
    const offset =
      contextValue.lottieTranslateXRefs[contextValue.getQuestionIndex(currentQuestionId)];
    logDebugEvent({
      short_desc: 'prod-debug-lottie-ref-empty',
      extraParams: {
        currentQuestionId,
        screenRouteName: screenName,
        currentLottieRef: offset?.value,
        currentLottieRefString: JSON.stringify(offset?.value),
      },
    });
    if (offset) offset.value = withTiming(x, half);
  };
  // Looked up on each call, because the sheet of a question may not be mounted yet or any more.
  // The result is then undefined, and callers skip it.
  const sheet = () =>
    contextValue.bottomSheetRefs.current[contextValue.getQuestionIndex(currentQuestionId)]?.current;

  // As effect events, these see the latest context without being dependencies of `enterQuestion`.
  // Otherwise each new answer could start the entry again.
  const enter = useEffectEvent(() => moveLottieToGivenPosition(0));
  const open = useEffectEvent(() => sheet()?.snapToIndex(0));
  const hideLoader = useEffectEvent(() => contextValue.hideLoader?.());
  const enterQuestion = useCallback(() => {
    hideLoader();
    // The card without a footer has no picture or sheet to be moved from here.
    if (!hasFooter) return;
    // Where nothing moves, there is nothing to wait for.
    const wait = isStill ? 0 : BOTTOM_SHEET_ANIMATION_DURATION;
    // The glide takes half a duration, so the sheet opens just as it ends: with 400 ms, the
    // picture starts at 400 and the sheet at 600.
    const timers = [setTimeout(enter, wait), setTimeout(open, wait * 1.5)];
    return () => {
      // A question that has been left must not open its sheet any more.
      timers.forEach(clearTimeout);
      hideLoader();
    };
  }, [screenName, hasFooter]);
  useFocusEffect(enterQuestion);

  // The sign of `x` gives the direction: back uses the initial position, next its opposite.
  const leaveTo = (x: number) => {
    moveLottieToGivenPosition(x);
    sheet()?.close();
  };
  const extraParams = { currentQuestionId, currentLocalAnswer, flow };

  const onBack = () => {
    leaveTo(LOTTIE_INITIAL_POSITION);
    logInfoEvent({ short_desc: 'preSignUpQuestionsOnBack', extraParams });
    contextValue.getCommonPreviousQuestion(currentQuestionId, currentLocalAnswer);
  };
  useBackHandler(() => {
    // The card without a footer goes back by itself.
    if (!hasFooter) return false;
    onBack();
    // Marks the press as handled, so that nothing else goes back as well.
    return true;
  });

  const onNext = () => {
    logInfoEvent({ short_desc: 'preSignUpQuestionsOnNext', extraParams });
    preSignUpQuestionsOnNextEvents({
      questionId: currentQuestionId,
      answer: currentLocalAnswer,
      buttonTitle: 'Next',
      totalDeductionsCount,
    });
    // Unlike going back, the way out is handed over as a callback. The picture and the sheet stay
    // put until `getCommonNextQuestion` calls it, so a question can remain open while its answer
    // is being dealt with.
    return contextValue.getCommonNextQuestion(currentQuestionId, currentLocalAnswer, () =>
      leaveTo(-LOTTIE_INITIAL_POSITION),
    );
  };

  // An error takes the place of the loader, and a running loader also blocks the next button. The
  // counter lies outside the question screens, so it stays mounted while they change.
  return (
    <SafeAreaView style={styles.area}>
      <CompStatusOverlay2
        overlayType={OVERLAY_TYPE.ERROR}
        screen={screenName}
        isVisible={showError}
        buttonTitle="Go Back"
        onButtonPress={contextValue.hideError}
        onBack={contextValue.hideError}
      />
      <View style={styles.questions}>
        {children}
        {showLoader && !showError ? <ValidatingOverlay isVisible /> : null}
      </View>
      <Animated.View
        aria-hidden={!counter.isShown}
        style={[styles.counter, !counter.isShown && styles.untouchable, counter.place]}
      >
        <RewardContainerRevamp
          totalDeductionsCount={totalDeductionsCount}
          currentQuestionId={currentQuestionId}
          currentLocalAnswer={currentLocalAnswer}
          screenName={screenName}
          backGroundGlow={contextValue.backGroundGlow}
          isDisabled={!counter.isShown || totalDeductionsCount === 0}
          isPostSignUp={isPostSignUp}
        />
      </Animated.View>
      {hasFooter ? (
        <View style={styles.footer}>
          <BottomNavigationContainer
            currentIndex={contextValue.getProgressBarQuestionIndex(currentQuestionId)}
            numberOfProgressBar={contextValue.noOfProgressBars}
            disableNext={contextValue.isPrimaryButtonDisabled || showLoader}
            isLoading={showLoader}
            onBack={onBack}
            onNext={onNext}
          />
        </View>
      ) : null}
    </SafeAreaView>
  );
};

/**
 * A hidden counter is merely transparent and still lies over the questions. Without `untouchable`
 * it would catch their touches.
 */
const styles = StyleSheet.create({
  footer: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: BUTTON_TO_EDGE },
  area: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  // Over the questions, so that its glow and theirs are one.
  counter: { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: 12 },
  untouchable: { pointerEvents: 'none' },
  questions: { flex: 1 },
});
