/*
 * Shows the shared category picker for transaction types, with state and actions from its own
 * hook. The texts are fixed, and no tip is passed in as a child.
 */
import type { ScreenProps } from '@/kit/navigation/types';
import { IncomeCategoryPicker } from './components/IncomeCategoryPicker';
import { useEditIncomeTransactionCategory } from './hooks/useEditIncomeTransactionCategory';

const TEXTS = {
  title: 'Transaction types',
  placeholder: 'Search category',
  heading: 'New transaction types',
  button: 'Confirm',
};

export const EditIncomeTransactionCategory = (
  props: ScreenProps<'EditIncomeTransactionCategory'>,
) => <IncomeCategoryPicker texts={TEXTS} picker={useEditIncomeTransactionCategory(props)} />;
