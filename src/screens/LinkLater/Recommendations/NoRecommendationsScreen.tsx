/*
 * Frames the shared empty state for tax recommendations in a screen whose back button follows
 * useWayBack.
 */
import { NoRecommendations } from '@/common/TaxRecommendations';
import { VelmorScreen } from '@/common/VelmorScreen';
import { useWayBack } from '../hooks/useWayBack';

export const NoRecommendationsScreen = () => (
  <VelmorScreen withBack withoutLogo middleTitle="Tax recommendations" onBackPress={useWayBack()}>
    <NoRecommendations />
  </VelmorScreen>
);
