import { useContext } from 'react';
import { BottomSheet, BottomSheetContext, ChildContainer } from '@/kit/BottomSheet';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { FinancialTrackerIntroBody } from '@/shared/FinancialTrackerIntroBody';

const FULL_HEIGHT = ['100%'];
const LOG = { shortDesc: 'FT_intro' };

const Content = ({ navigation }: { navigation: ReturnType<typeof useAppNavigation> }) => {
  const { close } = useContext(BottomSheetContext);
  return <FinancialTrackerIntroBody navigation={navigation} onContinue={close} />;
};

/** Presents the financial tracker. Open as long as it is mounted. */
export const FinancialTrackerIntervention = ({ onClose }: { onClose: () => void }) => {
  const navigation = useAppNavigation();
  return (
    <BottomSheet index={0} snapPoints={FULL_HEIGHT} logEvent={LOG} onClose={onClose}>
      <ChildContainer>
        <Content navigation={navigation} />
      </ChildContainer>
    </BottomSheet>
  );
};
