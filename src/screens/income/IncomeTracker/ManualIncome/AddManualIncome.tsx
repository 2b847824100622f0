/*
 * Draws the form for income entered by hand. Its state and actions sit in one object from the
 * hook: the fields get the whole of it, while the frame takes the loader, the back press and the
 * Add button from it. Add stays disabled until the hook allows it.
 */
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { IncomeFields } from './components/IncomeFields';
import { useAddManualIncome } from './hooks/useAddManualIncome';

const ADD_EVENT = { shortDesc: 'add_manual_income_cta', screen: 'Addmanualincome' };

/** For income that no linked account knows of. */
export const AddManualIncome = (props: ScreenProps<'AddManualIncome'>) => {
  const form = useAddManualIncome(props);
  // The check for a way back is a hook called inside the JSX, so no early return or condition may
  // come before it.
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
