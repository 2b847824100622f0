import { useEffect } from 'react';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { useEffectEvent } from '@/platform/effectEvent';
import { resetRecommendationExitAnimation } from '@/services/transactions/recommendations';
import { dispatch } from '@/store/storeRef';

/** How long a card takes to leave. */
export const EXIT_ANIMATION_TIME = 600;
const BEFORE_EXIT_MS = 300;

const isAnyLeaving = (recommendations: readonly RecommendationRecord[]) =>
  recommendations.some(({ exitAnimation }) => exitAnimation);

type Options = {
  recommendations: readonly RecommendationRecord[];
  isFocused: boolean;
  doneCount: number;
  /** A card has left, and the others are about to close the gap. */
  onLeft: () => void;
};

/** Takes cards out of the row once they have moved out before the user's eyes. */
export const useLeavingCards = ({ recommendations, isFocused, doneCount, onLeft }: Options) => {
  const endExit = useEffectEvent(() => {
    onLeft();
    dispatch(resetRecommendationExitAnimation());
  });
  useEffect(() => {
    if (!isFocused || !isAnyLeaving(recommendations)) return;
    const timer = setTimeout(endExit, BEFORE_EXIT_MS + EXIT_ANIMATION_TIME);
    return () => clearTimeout(timer);
  }, [recommendations, isFocused, doneCount]);

  // Who goes away sooner does not find the card elsewhere, still on its way out.
  const endExitEarly = useEffectEvent(() => {
    if (isAnyLeaving(recommendations)) dispatch(resetRecommendationExitAnimation());
  });
  useEffect(() => endExitEarly, []);
};
