/*
 * Shows how many transactions wait and logs the nudge once per mount; a later change of `count`
 * alters the text without another event.
 */
import { useEffect } from 'react';
import { countOf } from '@/constants/helpers/texts';
import { logInfoEvent } from '@/services/analytics/events';
import { ReviewNudge } from '@/shared/WarningCard/ReviewNudge';

const LOG = { shortDesc: 'refresh_widget_click', screen: 'FinancialTracker' };

export const OutDatedWarning = ({ count, onPress }: { count: number; onPress: () => void }) => {
  useEffect(() => logInfoEvent({ short_desc: 'transaction_review_nudge' }), []);
  return <ReviewNudge waiting={countOf(count, 'transaction')} logEvent={LOG} onPress={onPress} />;
};
