/*
 * Shows a loading overlay as long as useExpenseCheck returns true, and the home itself as soon as
 * it does not.
 */
import { CompStatusOverlay2 } from '@/common/StatusOverlay';
import { OVERLAY_TYPE } from '@/constants/classification';
import { HomeScreenV2 } from './components/HomeScreenV2';
import { useExpenseCheck } from './hooks/useExpenseCheck';

export const HomeScreen = () =>
  useExpenseCheck() ? (
    <CompStatusOverlay2 isVisible overlayType={OVERLAY_TYPE.LOADING} screen="LinkLaterHomeScreen" />
  ) : (
    <HomeScreenV2 />
  );
