/*
 * Combines the year's expenses with the itemized summary from the store into one row for each
 * usage and loan category. A row shows what can be deducted and, when edited, opens
 * ModifyPercentage with the transactions behind that category. Focus asks for newer itemized data,
 * so amounts changed on that page reach the rows through the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { APP_FLOWS } from '@/constants/routeNames';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { fetchItemizedDataIfOutdated } from '@/services/transactions/outdatedItemizedData';
import { getSchCCategoryData } from '@/services/transactions/selectors';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getTotalAndDeductionAmountForSchCCategory } from '@/taxProfile/categoryAmounts';
import { EMPTY_VALUE_MSG } from '@/taxProfile/editorTexts';
import { getExpenseAndDeductionDetails } from '@/taxProfile/views';
import { type EditorFieldSpec, useMissingAmount } from '../shared';
import { type CategoryField, LOAN_FIELDS, USAGE_FIELDS } from './categories';
import type { ExpensesEditor } from './settings';

/** What an amount that comes from expenses has in the place of a question. */
const NO_QUESTION = 0;

/** What phone, internet and loans come to; each leads to where its share can be changed. */
export const useExpenseFields = ({ appYear, taxProfile }: ExpensesEditor) => {
  const navigation = useAppNavigation();
  const expenses = useSelector(
    ({ transactionsData }) => transactionsData.allYearsExpenses[appYear],
  );
  const summary = useSelector(({ transactionsData }) => transactionsData.itemizedData[appYear]);
  const details = getExpenseAndDeductionDetails(taxProfile, expenses, summary);
  const missing = useMissingAmount(appYear);
  // The empty dependency list keeps the callback the same between renders. With a new function
  // each time, the effect would run again on every render while the screen has focus.
  useFocusEffect(
    useCallback(() => {
      void dispatch(fetchItemizedDataIfOutdated());
    }, []),
  );

  // Without a screen name the page still opens, but neither the view nor the way back is logged. A
  // category without transaction ids passes an empty list.
  const open = ({ screen, page }: CategoryField) => {
    if (screen) logInfoEvent({ short_desc: 'screen_view', screen });
    navigation.navigate('ModifyPercentage', {
      ...page,
      flow: APP_FLOWS.TaxProfile,
      txnIds: getSchCCategoryData(summary, page.category).txn_ids ?? [],
      // That page changes expenses: their state at that time counts.
      getTotalAndDeductionAmount: ({ deductionData, category }) =>
        getTotalAndDeductionAmountForSchCCategory({
          allExpenses: getState().transactionsData.allYearsExpenses[appYear],
          deductionData,
          category,
        }),
      onPressBack: () => {
        if (screen) logClickEvent({ short_desc: screen, text: '', type: CLICK_EVENT_TYPE.BACK });
      },
    });
  };

  // A string in the details is shown as it stands. Otherwise the total decides whether there is
  // anything to show, while the deduction is what appears: a total of 200 with a deduction of 50
  // shows 50, and a total of 0 shows the text for an empty value.
  const textOf = (fieldId: CategoryField['fieldId']) => {
    const value = details[fieldId];
    if (typeof value === 'string') return value;
    return value.totalAmount === 0
      ? EMPTY_VALUE_MSG[fieldId]
      : CurrencyNumberFormatNoDec(value.deductionAmount);
  };
  const fieldOf = (field: CategoryField): EditorFieldSpec => ({
    questionId: field.questionId ?? NO_QUESTION,
    fieldId: field.fieldId,
    inputType: 'multiChoice',
    title: field.title,
    placeholder: 'Select % used for business',
    answer: textOf(field.fieldId),
    ...missing,
    editField: () => open(field),
  });
  return { usage: USAGE_FIELDS.map(fieldOf), loans: LOAN_FIELDS.map(fieldOf) };
};
