/*
 * Shows the tracker's introduction in a sheet of full height. The body is a component of its own
 * because it reads the sheet's `close` from a context, which has to happen below the sheet.
 */
import { useContext } from 'react';
import { BottomSheet, BottomSheetContext, ChildContainer } from '@/kit/BottomSheet';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { FinancialTrackerIntroBody } from '@/shared/FinancialTrackerIntroBody';

const FULL_HEIGHT = ['100%'];
const LOG = { shortDesc: 'FT_intro' };

type Props = { onContinue: () => void; onClose: () => void };
type ContentProps = Pick<Props, 'onContinue'> & {
  navigation: ReturnType<typeof useAppNavigation>;
};

const Content = ({ navigation, onContinue }: ContentProps) => {
  const { close } = useContext(BottomSheetContext);
  const goOn = () => {
    // Continuing is reported before the sheet closes, so that the owner can keep the sheet allowed
    // while the home loses its focus.
    onContinue();
    close?.();
  };
  return <FinancialTrackerIntroBody navigation={navigation} onContinue={goOn} />;
};

/** Presents the financial tracker. Open as long as it is mounted. */
export const FinancialTrackerIntervention = ({ onContinue, onClose }: Props) => {
  const navigation = useAppNavigation();
  return (
    <BottomSheet index={0} snapPoints={FULL_HEIGHT} logEvent={LOG} onClose={onClose}>
      <ChildContainer>
        <Content navigation={navigation} onContinue={onContinue} />
      </ChildContainer>
    </BottomSheet>
  );
};
