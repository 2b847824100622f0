import { useIsFocused } from '@react-navigation/native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { HomeScreenV2 } from './components/HomeScreenV2';
import { useExpenseCheck } from './hooks/useExpenseCheck';

export const HomeScreen = () => {
  const isChecking = useExpenseCheck();
  // The overlay would cover what a link has opened above, where no check begins that ends it.
  const isFocused = useIsFocused();
  return isChecking ? (
    <CompStatusOverlay2
      isVisible={isFocused}
      overlayType={OVERLAY_TYPE.LOADING}
      screen="LinkLaterHomeScreen"
    />
  ) : (
    <HomeScreenV2 />
  );
};
