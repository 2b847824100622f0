/*
 * Picks the stored recommendations that the app has a look for and shows them as cards, or the
 * empty state if none is left.
 */
import type { RouteProp } from '@react-navigation/native';
import { useMemo } from 'react';
import { useSelector } from '@/store/useSelector';
import { getLinkLaterRecommendationsToShow } from '../data/recommendations';
import type { LinkLaterScreens } from '../flow';
import { isDrawable } from './looks';
import { NoRecommendationsScreen } from './NoRecommendationsScreen';
import { RecommendationEngine } from './RecommendationEngine';

type Props = { route: RouteProp<LinkLaterScreens, 'RecommendationEngine'> };

export const RecommendationEngineCont = ({ route }: Props) => {
  const toShow = useSelector(getLinkLaterRecommendationsToShow);
  // Keeps the same array until the selected list changes. `firstItem` counts in this filtered
  // list, not in the stored one.
  const cards = useMemo(() => toShow.filter(isDrawable), [toShow]);
  return cards.length > 0 ? (
    <RecommendationEngine recommendationsToShow={cards} firstItem={route.params?.firstItem} />
  ) : (
    <NoRecommendationsScreen />
  );
};
