/*
 * Shows a warning card with the number of expenses left to review, and passes its press on to the
 * caller's navigation.
 */
import { useEffect } from 'react';
import { countOf } from '@/constants/helpers/texts';
import { Text } from '@/kit/Text';
import { logInfoEvent } from '@/services/analytics/events';
import { WarningCard } from '@/shared/WarningCard';

type Props = { remainingExpenseToReview: number; goToPossibleCards: () => void };

/**
 * Kept outside the component, so the card receives the same object on each render.
 */
const logEvent = { shortDesc: 'ClassifyExpenses' };

/** Says that the figures will still change, and leads to what is left to review. */
export const ClassifyExpensesHeader = (props: Props) => {
  // The empty list logs the nudge once per mounting, not again when the count changes.
  useEffect(() => logInfoEvent({ short_desc: 'expense_review_nudge' }), []);
  const count = countOf(props.remainingExpenseToReview, 'expense');
  return (
    <WarningCard
      title={`Update report by reviewing ${count}`}
      logEvent={logEvent}
      onPress={props.goToPossibleCards}
    >
      <Text type="S">
        {'Update report by reviewing '}
        <Text type="S" fontWeight="SemiBold">
          {count}
        </Text>
      </Text>
    </WarningCard>
  );
};
