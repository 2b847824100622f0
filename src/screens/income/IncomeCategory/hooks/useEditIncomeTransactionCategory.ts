/*
 * Drives the picker of transaction types for income. It takes list, search and selection from
 * `useCategoryChoice` and adds an event for the deposits when the choice is saved.
 */
import { useState } from 'react';
import { EXPENSE_LOG_ACTIONS } from '@/constants/classification';
import type { ScreenProps } from '@/kit/navigation/types';
import { logDepositActionEvent } from '@/services/analytics/events';
import { getState } from '@/store/storeRef';
import { byName, categoriesOf } from '../data/incomeCategories';
import { useCategoryChoice } from './useCategoryChoice';
import { useDepositCategoryWrite } from './useDepositCategoryWrite';

const { TransactionTypeChanged, BulkTransactionTypeChanged } = EXPENSE_LOG_ACTIONS;

/**
 * `Object.values` makes a new array, so sorting in place leaves the store untouched.
 */
const getCategories = () =>
  categoriesOf(Object.values(getState().categoryTaxonomy.income_txn_categories).sort(byName));

export const useEditIncomeTransactionCategory = (
  props: ScreenProps<'EditIncomeTransactionCategory'>,
) => {
  const { navigation, route } = props;
  const [{ prevScreen = '' }] = useState(route.params);
  const write = useDepositCategoryWrite('txn_category');
  const { setSearchText, saveWith, ...choice } = useCategoryChoice({
    field: 'txn_category',
    params: route.params,
    navigation,
    getCategories,
  });

  return {
    ...choice,
    onSearchTextChange: setSearchText,
    // `saveWith` does nothing without a selection, so neither the event nor the write happens
    // then.
    onSave: () =>
      saveWith((depositIds, category) => {
        // One deposit logs `TransactionTypeChanged`, two or more log the bulk action. The event
        // goes out before the write is known to have succeeded.
        logDepositActionEvent({
          action: depositIds.length > 1 ? BulkTransactionTypeChanged : TransactionTypeChanged,
          screen: prevScreen,
          depositIds,
        });
        return write(depositIds, category);
      }),
  };
};
