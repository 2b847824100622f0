/*
 * Keeps a picked category apart from the expense until it is confirmed. Picking opens the category
 * screen, its callback stores the result in toConfirm, and confirming passes the final choice to
 * onPicked.
 */
import { useState } from 'react';
import type { AppNavigation } from '@/kit/navigation/types';

type Options = {
  navigation: AppNavigation;
  selectedCategory: string;
  onPicked: (choice: { irsCategory: string; l2: string }) => void;
};

/** A category is picked on a screen of its own, and confirmed with its details in a sheet. */
export const useCategoryPicking = ({ navigation, selectedCategory, onPicked }: Options) => {
  const [toConfirm, setToConfirm] = useState<string>();
  const close = () => setToConfirm(undefined);
  return {
    pick: () =>
      navigation.navigate('EditExpenseIrsCategory', {
        expenseIds: [],
        defaultSelectedCategory: selectedCategory,
        showSaveButton: false,
        fromAddExpense: true,
        onGoBack: ({ newCategory }) => {
          // Coming back without a new category opens no sheet.
          if (newCategory) setToConfirm(newCategory);
        },
      }),
    toConfirm,
    close,
    // Closing alone drops the picked category and leaves the expense as it was.
    confirm: (choice: { irsCategory: string; l2: string }) => {
      onPicked(choice);
      close();
    },
  };
};
