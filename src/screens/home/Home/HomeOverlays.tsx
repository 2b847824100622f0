import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { FileTaxIntroOverlay } from './FileTax/FileTaxIntroOverlay';
import { useFileTaxIntro } from './FileTax/useFileTaxIntro';
import { FinishAccountLinking } from './FinishAccountLinking';
import type { HomeFigures } from './hooks/useHomeScreen';
import { useStoreReview } from './hooks/useStoreReview';
import { CustomIosNotifPermissionPopup } from './NotificationPermission/CustomIosNotifPermissionPopup';

export type HomeOverlaysProps = {
  home: HomeFigures;
  isFocused: boolean;
  /** That opens by itself too, and may have been due at the same moment. */
  isTrackerIntroduced: boolean;
};

/** The sheets and overlays that open by themselves. Each decides when, and draws nothing before. */
export const HomeOverlays = ({ home, isFocused, isTrackerIntroduced }: HomeOverlaysProps) => {
  const navigation = useAppNavigation();
  useStoreReview();
  const fileTaxIntro = useFileTaxIntro(isFocused, home.appYear);
  return (
    <>
      <CustomIosNotifPermissionPopup isVisible={isFocused} />
      {fileTaxIntro.isOpen && !isTrackerIntroduced ? (
        <FileTaxIntroOverlay
          visible
          onClose={fileTaxIntro.close}
          onButtonPress={() => navigation.navigate('FileTaxReturn')}
        />
      ) : null}
      {fileTaxIntro.isOpen ? null : (
        <FinishAccountLinking navigation={navigation} isFocused={isFocused} />
      )}
    </>
  );
};
