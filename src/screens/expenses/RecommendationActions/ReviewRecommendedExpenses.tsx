/*
 * Asks whether expenses are classified rightly and lets the user mark those that are not. The
 * outer component finds the recommendation and its review once, and the inner one runs only when a
 * review exists. `useExpenseReview` then supplies the state: first a question with Yes and No,
 * then, while selecting, a list with checkboxes and one action. Results of that action go back to
 * the hook through `onAction`, and "Review Complete" calls `complete`. Until there are items, a
 * waiting view takes the place of the list.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import type { RecommendationActionParams } from '@/shared/TaxRecommendations';
import {
  getLeftSubtitle,
  getRightTitle,
  TRANSACTION_SELECT_MODES,
  TransactionListWithContext,
} from '@/shared/TransactionList';
import { WaitForTransactions } from '@/shared/WaitForTransactions';
import { AnswerBar } from './components/AnswerBar';
import { Question } from './components/Question';
import { RemovalMenu } from './components/RemovalMenu';
import { findRecommendation } from './data/findRecommendation';
import { type Review, reviewOf } from './data/reviews';
import { useExpenseReview } from './hooks/useExpenseReview';
import { useOpenedWith } from './hooks/useOpenedWith';

const SCREEN = 'ReviewRecommendedExpenses';

/**
 * Kept apart from the screen so that its hooks can rely on a review being there.
 */
const ExpenseReview = (props: RecommendationActionParams & { review: Review }) => {
  const { review, id, onDone } = props;
  const { screen_content: texts = {} } = review.recommendation;
  // The kind of review decides the one action offered on the rows and whether the list is grouped.
  const { action, isGrouped } = review.kind;
  const isFocused = useIsFocused();
  // `items` is falsy while the expenses are not ready, which differs from an empty list: an empty
  // array would still draw the list. `isSelecting` switches the header button, the title, the
  // select mode and the answer bar together.
  const { items, isSelecting, complete, answer, onAction } = useExpenseReview(review);
  return (
    <VelmorScreen
      withBack
      withoutLogo
      rightCta={
        isSelecting ? (
          <Touchable hitSlop={tappableArea.imgIcon} onPress={complete} style={styles.complete}>
            <Text fontSize={themefonts.font14} fontWeight="SemiBold" color={themeColor.velmorGreen}>
              Review Complete
            </Text>
          </Touchable>
        ) : (
          <RemovalMenu id={id} onDone={onDone} />
        )
      }
    >
      {items ? (
        <>
          <Question
            title={isSelecting ? texts.header2 : texts.header1}
            explanation={texts.p1}
            details={texts.p2}
          />
          <TransactionListWithContext
            items={items}
            isGrouped={isGrouped}
            selectMode={TRANSACTION_SELECT_MODES[isSelecting ? 'MULTIPLE' : 'NONE']}
            selectAllLabel="Select All"
            currentScreen={SCREEN}
            actionIcons={{ isSingleBtn: false, actionButtons: [action] }}
            getLeftTitle={getLeftSubtitle}
            getRightTitle={getRightTitle}
            showSnackbarOnAction={false}
            postActionFromListView={onAction}
          />
          {isSelecting ? null : <AnswerBar onAnswer={answer} />}
        </>
      ) : (
        <WaitForTransactions isFocused={isFocused} screen={SCREEN} />
      )}
    </VelmorScreen>
  );
};

/** Asks about expenses whose classification a recommendation doubts, and lets people change it. */
export const ReviewRecommendedExpenses = ({ route }: ScreenProps<'ReviewRecommendedExpenses'>) => {
  const { id } = route.params;
  // Kept from the opening, so the texts stay when the recommendation later leaves the store.
  const review = useOpenedWith(() => reviewOf(findRecommendation(id)));
  return review ? <ExpenseReview {...route.params} review={review} /> : null;
};

const styles = StyleSheet.create({ complete: { paddingHorizontal: 12 } });
