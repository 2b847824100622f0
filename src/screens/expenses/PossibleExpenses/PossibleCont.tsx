import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { WaitForReview } from '@/shared/WaitForReview';
import { getState } from '@/store/storeRef';
import { hasReviewQueue } from './data/reviewQueue';
import type { PossibleCardsProps } from './hooks/usePossibleCards';
import { PossibleCards } from './PossibleCards';

const SCREEN = 'PossibleCards';

/** Without anything to review, the flow that asked for the review goes on at once. */
const Review = (props: PossibleCardsProps) => {
  const { onDoneReview } = props.route.params ?? {};
  const [leadsOn, setLeadsOn] = useState(() => !!onDoneReview && !hasReviewQueue(getState()));
  const hasLedOn = useRef(false);
  const leadOn = useCallback(() => {
    // Who comes back from there sees how the review stands.
    if (hasLedOn.current) setLeadsOn(false);
    else if (leadsOn) onDoneReview?.();
    hasLedOn.current = true;
  }, [leadsOn, onDoneReview]);
  useFocusEffect(leadOn);
  return leadsOn ? <LoadingOverlay isVisible screen={SCREEN} /> : <PossibleCards {...props} />;
};

const PossibleCont = (props: PossibleCardsProps) => (
  <WaitForReview screen={SCREEN} hasCards={hasReviewQueue}>
    <Review {...props} />
  </WaitForReview>
);

export default PossibleCont;
