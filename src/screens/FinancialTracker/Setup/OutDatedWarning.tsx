/*
 * Wraps ReviewNudge with the number of waiting transactions and its log event.
 */
import { useEffect } from 'react';
import { ReviewNudge } from '@/common/WarningCard/ReviewNudge';
import { logInfoEvent } from '@/services/analytics/events';

const LOG = { shortDesc: 'refresh_widget_click', screen: 'FinancialTracker' };

export const OutDatedWarning = ({ count, onPress }: { count: number; onPress: () => void }) => {
  // The empty list logs the nudge once per mount; a changed count doesn't log it again.
  useEffect(() => logInfoEvent({ short_desc: 'transaction_review_nudge' }), []);
  return <ReviewNudge waiting={`${count} transactions`} logEvent={LOG} onPress={onPress} />;
};
