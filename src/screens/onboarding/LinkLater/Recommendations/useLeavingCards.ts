import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { LayoutAnimation } from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { linkLaterResetRecommendationExitAnimation } from '../data/recommendations';

const CHECK_MS = 300;
const EXIT_ANIMATION_TIME_MS = 450;

const { linear } = LayoutAnimation.Types;
const { opacity } = LayoutAnimation.Properties;
const fade = { type: linear, property: opacity };
const FADE = { duration: 300, create: fade, update: fade, delete: fade };

const isAnyLeaving = () =>
  (getState().linkAccountLater.recommendationsData.recommendations ?? []).some(
    ({ exitAnimation }) => exitAnimation,
  );

/** Drops a removed card from the list once it has moved out, and calls back just before. */
export const useLeavingCards = (cardCount: number, onLeave: () => void) => {
  const stored = useSelector(({ linkAccountLater }) => linkAccountLater.recommendationsData);
  const watch = useEffectEvent(() => {
    if (!isAnyLeaving()) return;
    // Goes on when the screen is left, or the card would stand there again at the next visit.
    setTimeout(() => {
      if (!isAnyLeaving()) return;
      if (cardCount !== 1) LayoutAnimation.configureNext(FADE);
      onLeave();
      dispatch(linkLaterResetRecommendationExitAnimation());
    }, CHECK_MS + EXIT_ANIMATION_TIME_MS);
  });
  useFocusEffect(useCallback(() => watch(), [stored]));
};
