/*
 * Asks three questions about sorting expenses, one page at a time, in a drawer above a fixed
 * footer. The answers are gathered by question id, and Next stays disabled until the current
 * question has one. After the last question, all-positive answers bring up the thanks on this
 * screen, while anything else leads to one of two offers of help, chosen by the user's experiment
 * group. Back steps through the questions and leaves from the first.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CPA_REVIEW_EXPENSES_BUCKET_ID } from '@/constants/buckets';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { Pager } from '@/kit/Pager';
import { BottomDrawer, BottomNavigationContainer, FeedbackQuestion } from '@/kit/StepControls';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { isSmallDevice } from '@/platform/device/layout';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import { ThankyouFeedbackPopup } from './components/ThankyouFeedbackPopup';
import {
  type Answers,
  areAllPositive,
  EXPENSE_CLASSIFICATION_QUESTIONS as QUESTIONS,
  type QuestionId,
} from './data/questions';

// A low window shows all three answers too.
const HEIGHTS = [isSmallDevice ? '70%' : '65%', '100%'];

/**
 * The event is appended to the screen's name, so 'Selected' is logged as
 * ExpenseClassificationFeedbackSelected.
 */
const log = (event: string, extraParams: Record<string, unknown>) =>
  logInfoEvent({ short_desc: `ExpenseClassificationFeedback${event}`, extraParams });

/** How sorting the expenses went; whoever is unsure is offered the help of a CPA. */
export const ExpenseClassificationFeedback = (
  props: ScreenProps<'ExpenseClassificationFeedback'>,
) => {
  const { navigation } = props;
  const leave = useGoBack();
  // Serves as page index and, in the logs, as question id; that works because each id equals its
  // place in the list.
  const [current, setCurrent] = useState(0);
  // An index into HEIGHTS, not a size: 0 is the partly open drawer, 1 the full one.
  const [height, setHeight] = useState(0);
  // The measured height of the footer, which lies over the drawer. The pages take it as bottom
  // padding, so that the last option is not covered.
  const [footer, setFooter] = useState(0);
  const [selectedAnswers, setSelectedAnswers] = useState<Answers>({});
  const [isThanked, setIsThanked] = useState(false);

  // An effect event sees the newest answers without being a dependency, so a question is logged
  // when its page appears and not again at each choice.
  const logQuestion = useEffectEvent(() =>
    log('QuestionSeen', { currentQuestionId: current, selectedAnswers }),
  );
  useEffect(() => logQuestion(), [current]);
  // The log runs before the update, so allAnswers holds what was chosen until now. A second choice
  // for the same question replaces the first.
  const updateAnswer = (questionId: QuestionId, newAnswer: string) => {
    log('Selected', { questionId, newAnswer, allAnswers: selectedAnswers });
    setSelectedAnswers({ ...selectedAnswers, [questionId]: newAnswer });
  };
  const goToPrevious = () => {
    log('PrevClicked', { questionId: current, selectedAnswers });
    if (current === 0) leave();
    else setCurrent(current - 1);
  };
  // Once the thanks are up, the device's back leaves instead of turning pages underneath them.
  useBackHandler(isThanked ? leave : goToPrevious);
  const goToNext = () => {
    log('NextClicked', { questionId: current, selectedAnswers });
    // With three questions, 0 and 1 move on to the next page, and 2 falls through to the decision
    // below.
    if (current < QUESTIONS.length - 1) return setCurrent(current + 1);
    // A single lesser answer is enough to go on to an offer: "Yes", "Yes", "Average" does not end
    // here.
    if (areAllPositive(selectedAnswers)) return setIsThanked(true);
    // The group is read at the moment of the press. Any value but SCHEDULE_CALL, a missing one
    // included, leads to the report.
    const { cpaReviewExpensesExperimentBucketId } = getState().bucketInfo;
    return navigation.navigate(
      cpaReviewExpensesExperimentBucketId === CPA_REVIEW_EXPENSES_BUCKET_ID.SCHEDULE_CALL
        ? 'ScheduleCallIntro'
        : 'SendExpenseClassificationReport',
    );
  };
  return (
    <VelmorScreen withoutLogo containerStyle={styles.screen}>
      <View style={styles.drawing}>
        <assetIndex.CpaReviewExpensesDoc />
      </View>
      <BottomDrawer snapPoints={HEIGHTS} index={height} onChange={setHeight}>
        <Pager
          items={QUESTIONS}
          index={current}
          keyOf={({ questionId }) => questionId}
          renderPage={(question) => (
            <View style={[styles.page, { paddingBottom: footer }]}>
              <FeedbackQuestion
                {...question}
                selectedOption={selectedAnswers[question.questionId]}
                updateAnswer={updateAnswer}
              />
            </View>
          )}
        />
      </BottomDrawer>
      <View
        onLayout={({ nativeEvent }) => setFooter(nativeEvent.layout.height)}
        style={styles.footer}
      >
        <BottomNavigationContainer
          numberOfProgressBar={QUESTIONS.length}
          currentIndex={current}
          onBack={goToPrevious}
          onNext={goToNext}
          disableNext={!selectedAnswers[QUESTIONS[current].questionId]}
        />
      </View>
      {isThanked ? (
        <ThankyouFeedbackPopup subTitle={'We’re glad you had a good\nexperience.'} />
      ) : null}
    </VelmorScreen>
  );
};

/**
 * The screen gives up its side margins so that the drawer and the footer span the full width; the
 * page and the footer bring their own padding.
 */
const styles = StyleSheet.create({
  screen: { marginHorizontal: 0 },
  drawing: { alignItems: 'center' },
  page: { paddingLeft: MARGIN_SIDE, paddingTop: 16 },
  footer: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingHorizontal: MARGIN_SIDE,
    paddingBottom: BUTTON_TO_EDGE,
    backgroundColor: themeColor.defaultBGColor,
  },
});
