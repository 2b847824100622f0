/*
 * Lists the three piles of expenses that wait for the user: possible deductions, questions to the
 * CPA and those put off for later. The counts come ready-made from the parent, and the helpers in
 * reviewRows turn them into subtitles. Pressing a row reports its count to analytics first and
 * then navigates.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { shouldShowSwipeTutorial } from '@/services/actions/levelsConditions';
import { navigateToPossibleCards } from '@/services/actions/levelsNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { amplitudeSetUserProperty } from '@/services/analytics/sinks';
import { ExpenseToReview } from '@/shared/FinishReview';
import type { ExpenseStats } from '../data/expenseStats';
import { cpaSubtitle, laterSubtitle, possibleSubtitle } from '../data/reviewRows';
import { SmallText } from './SmallText';

/**
 * unreadAnswers is kept apart from stats.cpaLength: the first drives the badge count of the CPA
 * row, the second is the size of the pile, and the subtitle uses both.
 */
type Props = { stats: ExpenseStats; unreadAnswers: number };

export const ExpensesToReview = ({ stats, unreadAnswers }: Props) => {
  const navigation = useAppNavigation();
  const { toReviewPossible, totalPossibleAmt, cpaLength, laterLength } = stats;

  // The event is built before navigating, so willTutorialBeShown reflects the state at the press,
  // before the next screen can change it.
  const goToPossibleCards = () => {
    logClickEvent({
      short_desc: 'PossibleTab',
      text: 'Classify Possible Deductions',
      type: CLICK_EVENT_TYPE.TAB,
      extraParams: {
        willTutorialBeShown: shouldShowSwipeTutorial(),
        bucketCount: toReviewPossible,
        cpaCount: cpaLength,
        laterLength,
      },
    });
    amplitudeSetUserProperty('PossibleCount', toReviewPossible);
    navigateToPossibleCards({ navigation });
  };

  const goToCpaQueries = () => {
    amplitudeSetUserProperty('AskCpaCount', cpaLength);
    // CPAQueries names both a navigator and a screen inside it, so the params for the screen have
    // to be nested one level deeper.
    navigation.navigate('CPAQueries', { screen: 'CPAQueries', params: { type: 'TXN_RELATED' } });
  };

  const goToLater = () => {
    amplitudeSetUserProperty('LaterCount', laterLength);
    navigation.navigate('LaterScreen');
  };

  return (
    <View>
      <SmallText text="EXPENSES TO REVIEW" />
      <ExpenseToReview
        title="Classify Possible Deductions"
        subTitle={possibleSubtitle(toReviewPossible, totalPossibleAmt)}
        onPress={goToPossibleCards}
        containerStyle={styles.first}
      />
      <ExpenseToReview
        title="CPA"
        subTitle={cpaSubtitle(unreadAnswers, cpaLength)}
        newCPAQueriesCount={unreadAnswers}
        onPress={goToCpaQueries}
      />
      <ExpenseToReview title="Later" subTitle={laterSubtitle(laterLength)} onPress={goToLater} />
    </View>
  );
};

/**
 * The caption above already leaves a margin of 12, so the first row sets its own top margin to
 * zero.
 */
const styles = StyleSheet.create({ first: { marginTop: 0 } });
