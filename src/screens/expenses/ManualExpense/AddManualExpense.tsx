/*
 * Renders the form for an expense entered by hand. One hook owns the state and hands back a single
 * form object, from which the screen takes its buttons, loader and back press, while the fields
 * read and change the same object. Cancel and the header's back press run the same handler. Once a
 * category has been picked, a confirmation sheet is mounted beside the fields, and confirming
 * there writes the category into the expense.
 */
import { CARD_SCREENS } from '@/constants/classification';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { useCanGoBack } from '@/kit/navigation/useCanGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Taxonomy } from '@/shared/Taxonomy';
import { ExpenseFields } from './components/ExpenseFields';
import { useAddManualExpense } from './hooks/useAddManualExpense';

type Props = ScreenProps<'velmor.ManualExpense.AddManualExpense'>;

/** For expenses that no linked account knows of. */
export const AddManualExpense = (props: Props) => {
  // Called once, with the result passed down whole: a second call would start an expense of its
  // own that Save knows nothing of.
  const form = useAddManualExpense(props);
  const { isSaving, categoryPicking } = form;
  return (
    <VelmorScreen
      useNewBackground
      withoutLogo
      middleTitle="Add expense"
      withBack={useCanGoBack()}
      onBackPress={form.onPressback}
      showLoader={isSaving}
      buttonCase={BUTTON_GROUP.HORIZONTAL_TERTIARY_PRIMARY}
      tertiaryButtonTitle="Cancel"
      tertiaryButtonOnPress={form.onPressback}
      tertiaryButtonDisabled={isSaving}
      primaryButtonTitle={isSaving ? 'Saving...' : 'Save'}
      primaryButtonOnPress={form.onPressSubmit}
      primaryButtonDisabled={!form.canSave}
    >
      <KeyboardAwareView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: 8 }}
      >
        <ExpenseFields form={form} />
      </KeyboardAwareView>
      {categoryPicking.toConfirm ? (
        <Taxonomy
          screen={CARD_SCREENS.GroupedCardList}
          expenseIds={[]}
          defaultUserSelectedCategory={categoryPicking.toConfirm}
          appScreen="add_expense"
          hideSkip
          close={categoryPicking.close}
          onDoneAddExpenseFlow={categoryPicking.confirm}
        />
      ) : null}
    </VelmorScreen>
  );
};
