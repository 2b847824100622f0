/*
 * Shows that there are no recommendations, on a titled screen whose back button follows
 * `useWayBack`.
 */
import { VelmorScreen } from '@/kit/VelmorScreen';
import { NoRecommendations } from '@/shared/TaxRecommendations';
import { useWayBack } from '../hooks/useWayBack';

export const NoRecommendationsScreen = () => (
  <VelmorScreen withBack withoutLogo middleTitle="Tax recommendations" onBackPress={useWayBack()}>
    <NoRecommendations />
  </VelmorScreen>
);
