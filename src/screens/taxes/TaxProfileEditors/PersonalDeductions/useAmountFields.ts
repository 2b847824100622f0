/*
 * Builds the three editor rows whose amounts come from the itemized summary of one tax year. The
 * summary is read through a selector, so the rows follow when a preview or a reload replaces it.
 * Pressing a row does not edit the amount in place: medical and charitable rows open the expenses
 * behind them, and the mortgage row opens the screen for the interest percentage.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { APP_FLOWS } from '@/constants/routeNames';
import {
  EXPENSE_PCT_TYPE,
  FIELD_ID as F,
  itemizedDeductions,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { logClickEvent } from '@/services/analytics/events';
import { getSchACategoryData } from '@/services/transactions/selectors';
import { getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getTotalAndDeductionAmountForSchACategory } from '@/taxProfile/categoryAmounts';
import { MODIFY_LOAN_INTEREST_INFO, MORTGAGE_POPUP_INFO } from '@/taxProfile/editorTexts';
import { type EditorFieldSpec, useMissingAmount } from '../shared';

const { MEDICAL_AND_DENTAL, MORTGAGE_INTEREST, CHARITABLE_CONTRIBUTION } = itemizedDeductions;

/**
 * Name under which events of this editor are logged, as opposed to the screen names handed to the
 * expense list.
 */
export const SCREEN = 'personalexp&ded';

/** Deductions that come from expenses: each shows its sum and leads to where it can be changed. */
export const useAmountFields = (appYear: number): EditorFieldSpec[] => {
  const navigation = useAppNavigation();
  const summary = useSelector(({ transactionsData }) => transactionsData.itemizedData[appYear]);
  // Holds what a row shows in place of its amount while the summary is loading or has failed.
  const missing = useMissingAmount(appYear);

  // The option id doubles as the logged text and as the category the expense screen opens with.
  const openExpenses = (optionId: string, short_desc: string, screen: string) => {
    logClickEvent({ short_desc, text: optionId, type: CLICK_EVENT_TYPE.IMAGE, screen: SCREEN });
    navigation.navigate('ModifyExpenses', { optionId, screen });
  };
  // The transaction ids are taken from the summary at the moment of the press; without any the
  // screen gets an empty list.
  const openMortgageInterest = () =>
    navigation.navigate('ModifyPercentage', {
      flow: APP_FLOWS.TaxProfile,
      middleTitle: MORTGAGE_INTEREST,
      category: MORTGAGE_INTEREST,
      expensePctType: EXPENSE_PCT_TYPE.INTEREST_PCT,
      txnIds: getSchACategoryData(summary, MORTGAGE_INTEREST).txn_ids ?? [],
      // Reads the store when it is called, not when the screen is opened, so expenses changed in
      // the meantime count.
      getTotalAndDeductionAmount: ({ deductionData, category }) =>
        getTotalAndDeductionAmountForSchACategory({
          allExpenses: getState().transactionsData.allYearsExpenses[appYear],
          deductionData,
          category,
        }),
      popupTitle: 'Mortgage interest',
      popupInfo: MORTGAGE_POPUP_INFO,
      overlayInfo: MODIFY_LOAN_INTEREST_INFO,
      overlayHeaderText: 'Change mortgage interest',
      title: 'Modify mortgage interest',
      totalAmountTitle: 'Mortgage payments',
      deductionAmountTitle: 'Interest amount',
      primaryButtonTitle: 'Change mortgage interest',
    });

  // All three rows share one question and one field id, so the category serves as the id that
  // tells them apart. A category absent from the summary counts as 0. The spread of missing has to
  // follow answer, because it replaces that $0 when the amount is not known.
  const field = (category: string, editField: () => void): EditorFieldSpec => ({
    questionId: Q.SCHEDULE_A_DEDUCTIONS,
    fieldId: F.SCHEDULE_A_DEDUCTIONS,
    id: category,
    inputType: 'multiChoice',
    title: category,
    answer: CurrencyNumberFormatNoDec(getSchACategoryData(summary, category).amount ?? 0),
    ...missing,
    editField,
  });
  return [
    field(MEDICAL_AND_DENTAL, () =>
      openExpenses(MEDICAL_AND_DENTAL, 'taxprofile_m&d', 'taxprofilem&d'),
    ),
    field(MORTGAGE_INTEREST, openMortgageInterest),
    field(CHARITABLE_CONTRIBUTION, () =>
      openExpenses(CHARITABLE_CONTRIBUTION, 'taxprofile_cc', 'taxprofilecc'),
    ),
  ];
};
