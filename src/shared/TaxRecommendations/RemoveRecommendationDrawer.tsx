/*
 * Connects the sheet of reasons to the store, the analytics and the navigation for one
 * recommendation. The reasons come from the recommendation's own record, and the chosen one
 * travels back with the removal request. Closing without a choice reports false to the caller and
 * removes nothing.
 */
import { useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { RecommendationId } from '@/contract/records/recommendations';
import { goTo } from '@/kit/navigation/goTo';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { removeRecommendation } from '@/services/transactions/recommendations';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { RemovalReasonSheet } from './RemovalReasonSheet';

type Props = {
  id: RecommendationId;
  /** False when the user keeps the recommendation; after a removal nothing is passed. */
  onClose: (isRemoved?: false) => void;
  /** Tells the recommendations that a card is leaving. */
  onDone: () => void;
};

/**
 * A single empty list for all renders. A new array made inside the selector would look like a
 * changed value each time it runs.
 */
const NONE: readonly string[] = [];

/** Removes a recommendation for good; its card then leaves before the user's eyes. */
export const RemoveRecommendationDrawer = ({ id, onClose, onDone }: Props) => {
  const navigation = useAppNavigation();
  const reasons = useSelector(
    ({ transactionsData }) =>
      transactionsData.recommendationsData.recommendations?.find((entry) => entry.id === id)
        ?.remove_options ?? NONE,
  );
  useEffect(() => {
    trackDrawerOpen({ short_desc: 'RemoveRecommendatioDrawer' });
  }, []);

  // The drawer closes and the recommendations come to the front before the removal is dispatched,
  // so the user is already looking at the row when onDone announces the leaving card. The dispatch
  // is not awaited, so onDone runs without knowing its result.
  const submit = (remove_reason: string) => {
    logClickEvent({
      short_desc: remove_reason,
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Submit',
      screen: 'remove_rec_drawer',
    });
    onClose();
    goTo(navigation, 'RecommendationEngine');
    const preference = { mark_as_reviewed: false, can_show: false, remove_reason } as const;
    void dispatch(removeRecommendation(id, true, preference));
    onDone();
  };
  // No onBack is passed, so the back key also ends in onClose(false).
  return (
    <RemovalReasonSheet
      reasons={reasons}
      slideMs={400}
      onClose={() => onClose(false)}
      onSubmit={submit}
    />
  );
};
