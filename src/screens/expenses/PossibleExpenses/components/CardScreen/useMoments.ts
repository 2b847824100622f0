import { useLayoutEffect, useMemo, useRef } from 'react';
import type { TransactionId } from '@/contract/records/transactions';
import { groupWith } from '../../data/cardActions';
import type { ReviewGroup } from '../../data/reviewQueue';

/** The queue as it stood when the user acted: a chooser may answer when it has moved on. */
export type Moment = { groups: ReviewGroup[]; category?: string };

export const useMoments = (groups: ReviewGroup[], category?: string) => {
  const now: Moment = useMemo(() => ({ groups, category }), [groups, category]);
  const before = useRef<Moment>(now);
  const latest = useRef<Moment>(now);
  useLayoutEffect(() => {
    if (latest.current === now) return;
    before.current = latest.current;
    latest.current = now;
  }, [now]);
  /** Lists and the expense detail report after they have classified. */
  const momentOf = (ids: TransactionId[]) =>
    groupWith(latest.current.groups, ids) ? latest.current : before.current;

  return { latest, momentOf };
};
