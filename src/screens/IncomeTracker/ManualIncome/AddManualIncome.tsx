/*
 * Shows the form for adding income by hand. The hook useAddManualIncome owns the state and the
 * actions, and the one form object it returns drives both the fields and the frame around them:
 * the back press, the loader while saving and the Add button, which stays disabled until the form
 * allows adding.
 */
import { BUTTON_GROUP } from '@/common/BottomContainer';
import { KeyboardAwareView } from '@/common/KeyboardView';
import type { ScreenProps } from '@/common/navigation/types';
import { useCanGoBack } from '@/common/navigation/useCanGoBack';
import { VelmorScreen } from '@/common/VelmorScreen';
import { IncomeFields } from './components/IncomeFields';
import { useAddManualIncome } from './hooks/useAddManualIncome';

/**
 * Handed to the screen frame as the event of its primary button.
 */
const ADD_EVENT = { shortDesc: 'add_manual_income_cta', screen: 'Addmanualincome' };

/** For income that no linked account knows of. */
export const AddManualIncome = (props: ScreenProps<'AddManualIncome'>) => {
  const form = useAddManualIncome(props);
  return (
    <VelmorScreen
      useNewBackground
      withoutLogo
      middleTitle="Add income"
      withBack={useCanGoBack()}
      onBackPress={form.onBackPress}
      showLoader={form.isSaving}
      containerStyle={{ marginBottom: 16 }}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Add"
      primaryButtonOnPress={form.add}
      primaryButtonDisabled={!form.canAdd}
      primaryLogEvent={ADD_EVENT}
    >
      <KeyboardAwareView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: 8 }}
      >
        <IncomeFields form={form} />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};
