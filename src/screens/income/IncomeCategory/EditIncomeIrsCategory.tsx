/*
 * Shows the shared category picker for the IRS category of income, with state and actions coming
 * from the hook. While the hook holds a tip, it is drawn as a child of the picker, and closeTaxTip
 * is called to hide it.
 */
import type { ScreenProps } from '@/kit/navigation/types';
import { LearningTaxTip } from '@/shared/LearningTaxTip';
import { IncomeCategoryPicker } from './components/IncomeCategoryPicker';
import { useEditIncomeIrsCategory } from './hooks/useEditIncomeIrsCategory';

const TEXTS = {
  title: 'Assign income category',
  placeholder: 'Search Category',
  heading: 'All income categories',
};

export const EditIncomeIrsCategory = (props: ScreenProps<'EditIncomeIrsCategory'>) => {
  const picker = useEditIncomeIrsCategory(props);
  // With isTaxonomy the caller saves the choice itself, so the button does not speak of
  // confirming.
  const button = picker.isTaxonomy ? 'Select' : 'Confirm category';
  return (
    <IncomeCategoryPicker texts={{ ...TEXTS, button }} picker={picker}>
      {picker.tip ? (
        <LearningTaxTip
          headerTitle="Tips"
          cardDetails={picker.tip}
          isIncome
          onHide={picker.closeTaxTip}
        />
      ) : null}
    </IncomeCategoryPicker>
  );
};
