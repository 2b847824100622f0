/*
 * Fetches the set-aside figures, rounds them once for display and logging alike, and hands them to
 * the screen through useQuery.
 */
import { useEffect } from 'react';
import type { Reply } from '@/contract/endpoints';
import { useQuery } from '@/kit/hooks';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { getSetAsideResult } from '@/services/api/taxEngine';

export type SetAsideResultData = Reply<'GET /tax_engine/set_aside_result/'>;

/**
 * Each number is rounded by itself, so the parts may miss the total by a little. The reply is
 * copied, not changed.
 */
const inWholeNumbers = (reply: SetAsideResultData): SetAsideResultData => ({
  ...reply,
  total_amount: Math.round(reply.total_amount),
  percent_amount_changed: Math.round(reply.percent_amount_changed),
  breakdown: reply.breakdown.map((part) => ({ ...part, amount: Math.round(part.amount) })),
});

const fetchResult = async () => {
  try {
    const data = inWholeNumbers((await getSetAsideResult('ONBOARDING')).data);
    logInfoEvent({
      short_desc: 'setaside_re_engagement_result_post_activation_amt',
      extraParams: data,
    });
    return { data };
  } catch (error) {
    captureSentryException(error, 'FailedToFetchSetAsideResult');
    // Reporting alone would make the failure look like an answer; thrown on, it reaches useQuery,
    // and the screen can offer Retry.
    throw error;
  }
};

export const useSetAsideResult = () => {
  useEffect(() => logInfoEvent({ short_desc: 'SetAsideResultScreenVisited' }), []);
  return useQuery({ queryFn: fetchResult });
};
