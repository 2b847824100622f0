/*
 * Puts together the screen that asks people to review their undecided expenses before a flow goes
 * on. The wording comes from the texts of the current flow, while the rows, the presses and the
 * state of the prompt come from one hook, which is given the props and the year's expenses. The
 * component itself keeps no state and only connects these to the views.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { useSelector } from '@/store/useSelector';
import { useYearExpenses, WaitForTransactions } from '../WaitForTransactions';
import { ExpenseToReview } from './ExpenseToReview';
import { flowTexts } from './flowTexts';
import { ReviewExpensesPrompt } from './ReviewExpensesPrompt';
import { getUserAcceptedPct } from './reviewBuckets';
import { type FinishReviewOptions, useFinishReview } from './useFinishReview';

/**
 * The options of the hook are part of the props, because the whole props object is passed on to
 * it.
 */
export type FinishReviewProps = FinishReviewOptions & {
  middleTitle?: string;
  imageSource?: ImageSourcePropType;
  /** Lets the skip button open a prompt that advises against it. */
  enablePromptOnSkip?: boolean;
};

/**
 * The screen that a flow opens while the year still has undecided expenses. Where the flow goes on
 * is decided by `onDone`, which is called as soon as there are none.
 */
export const FinishReview = (props: FinishReviewProps) => {
  const { currentFlow, imageSource = assetIndex.swipeCard } = props;
  // resumes and skipButtonTitle are optional in effect: a flow without them shows no note about
  // resuming and no skip button.
  const { title, subTitle, resumes, skipButtonTitle } = flowTexts[currentFlow];
  const appYear = useSelector((state) => state.appYear);
  // May be undefined, and the hook below receives it as it is. An empty list is something else: it
  // counts as present, so the waiting element is not shown for it.
  const expenses = useYearExpenses();
  const gate = useFinishReview(props, expenses);
  // The waiting element stands beside the other content and does not replace it, so picture and
  // texts are there from the start. The prompt is rendered only when the expenses are present,
  // since its percentage is worked out from them; until then even an open prompt stays unseen.
  return (
    <VelmorScreen withBack withoutLogo scrollableChildren middleTitle={props.middleTitle}>
      {expenses ? null : (
        <WaitForTransactions isFocused={gate.isFocused} screen={`${currentFlow}FinishReview`} />
      )}
      <Image source={imageSource} style={gateStyles.picture} />
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        {title(appYear)}
      </Text>
      <Text center color={themeColor.silver} style={gateStyles.subTitle}>
        {subTitle(appYear)}
      </Text>
      {gate.rows.map((row) => (
        <ExpenseToReview
          key={row.bucket}
          title={row.title}
          subTitle={row.subTitle}
          onPress={() => gate.handlePressReviewBucket(row)}
        />
      ))}
      {resumes ? (
        <Text type="S" center color={themeColor.silver} style={gateStyles.note}>
          After reviewing expenses you can resume{' '}
          <Text type="S" fontWeight="Bold">
            {resumes}
          </Text>
        </Text>
      ) : null}
      {skipButtonTitle ? (
        <TertiaryButton
          title={skipButtonTitle}
          onPress={gate.pressSkip}
          containerStyle={gateStyles.skip}
        />
      ) : null}
      {props.enablePromptOnSkip && expenses ? (
        <ReviewExpensesPrompt
          isVisible={gate.isPromptOpen}
          currentFlow={currentFlow}
          userAcceptedExpensesPct={getUserAcceptedPct(expenses)}
          onPressReview={gate.gotoReviewExpenses}
          onSkip={gate.skipAnyway}
          onClose={gate.closePrompt}
        />
      ) : null}
    </VelmorScreen>
  );
};

/**
 * The picture is centred by its own alignSelf, the texts by their center prop.
 */
const gateStyles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 80, height: 80, marginTop: 16, marginBottom: 24 },
  subTitle: { marginTop: 12, marginBottom: 12 },
  note: { marginTop: 24 },
  skip: { marginTop: 24 },
});
