/*
 * Compares the counts of the piles with a remembered snapshot, and when a pile has gone to zero
 * switches to the praise. Unless that was the last pile, a timer then switches back to the prompt
 * for the next one. The fades are restarted at each switch, so the view and its animation change
 * together.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useWhileFocused } from '@/kit/hooks/useWhileFocused';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { getExpenseStats } from '@/services/transactions/selectors';
import { didExpenseBucketComplete, getBucketView, getNextBucket } from './reviewProgress';
import { useReviewFades } from './useReviewFades';

const PRAISE_MS = 4000;

const logView = (text: string) =>
  logInfoEvent({
    short_desc: 'screen_view',
    screen: 'finish-review-anim',
    extraParams: { text },
  });

/** Notices, whenever the person is back, that a pile of expenses has been reviewed. */
export const useFinishReviewAnim = (appYear: number) => {
  const isFocused = useIsFocused();
  const { stats } = useWhileFocused(
    ({ transactionsData }) => ({
      stats: getExpenseStats(transactionsData.allYearsExpenses[appYear]),
    }),
    isFocused,
  );
  const [isPraising, setIsPraising] = useState(false);
  // Replaced just when a pile is completed, not at each change: a pile going from 3 to 1 to 0 is
  // still measured against 3.
  const lastStats = useRef(stats);
  const praise = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fades = useReviewFades();
  const bucketView = getBucketView(stats, appYear);
  const isAllDone = getNextBucket(stats) === undefined;

  const begin = useEffectEvent(() => {
    logView(bucketView.text);
    fades.showBucket();
    // Returned through the effect as its cleanup, so no praise timer outlives the screen.
    return () => clearTimeout(praise.current);
  });
  useEffect(() => begin(), []);

  const praiseProgress = useEffectEvent(() => {
    // Away from the screen the snapshot stays as it is, so a pile emptied elsewhere is praised on
    // return.
    if (!isFocused || !didExpenseBucketComplete(lastStats.current, stats)) return;
    lastStats.current = stats;
    setIsPraising(true);
    logView(isAllDone ? 'Full review complete' : bucketView.text);
    fades.showComplete(isAllDone);
    // A timer left from the previous praise would cut this one short.
    clearTimeout(praise.current);
    // The last praise stays, as there is no further pile to show.
    if (isAllDone) return;
    praise.current = setTimeout(() => {
      setIsPraising(false);
      fades.showBucket();
    }, PRAISE_MS);
  });
  useEffect(() => praiseProgress(), [isFocused, stats]);

  return { bucketView, isPraising, isAllDone, fades: fades.values };
};
