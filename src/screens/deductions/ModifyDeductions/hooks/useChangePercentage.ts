/*
 * Keeps the state of a drawer in which the deductible share of some expenses is changed, either as
 * a typed amount or with a slider. Opening it stores the expenses with their amounts, each edit
 * replaces the amounts, and confirming saves the resulting percentage for the expense type at hand
 * and closes the drawer. While nothing is being edited, only the means to open and close are
 * returned.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { EXPENSE_PCT_TYPE, type ExpensePctType } from '@/constants/taxProfileVocabulary';
import type { TransactionRecord } from '@/contract/records/transactions';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import {
  amountsOf,
  type PctAmount,
  percentageIn,
  withPercentage,
  withTypedAmount,
} from '../data/percentages';
import { saveBusinessUse, saveInterestShare } from '../data/savePercentage';

const { BIZ_USAGE_PCT, INTEREST_PCT } = EXPENSE_PCT_TYPE;

/**
 * The expenses stay the same for as long as the drawer is open; only the amounts beside them
 * change.
 */
type Editing = PctAmount & { expenses: readonly TransactionRecord[] };

/** What the drawer holds while it is open, and its save. */
export const useChangePercentage = (category: string, expensePctType?: ExpensePctType) => {
  // Undefined means closed, so there is no separate open flag that could disagree with the
  // amounts.
  const [editing, setEditing] = useState<Editing>();

  const openDrawer = (expenses: readonly TransactionRecord[]) => {
    const amounts = amountsOf(expenses, expensePctType);
    const current_percent = percentageIn(amounts);
    logInfoEvent({
      short_desc: 'change_percentage_drawer',
      extraParams: {
        deduction_category: category,
        current_percent,
        expenses_selected: amounts.totalAmount,
        current_deduction_amount: amounts.pctAmount,
        current_pc: current_percent,
      },
    });
    setEditing({ expenses, ...amounts });
  };
  const closeDrawer = () => setEditing(undefined);
  // No hook may be called below this return, because renders with a closed drawer never get past
  // it.
  if (!editing) return { openDrawer, closeDrawer };

  const { expenses, pctAmount, totalAmount } = editing;
  // The percentage is derived from the amounts on each render rather than stored, so a typed
  // amount and a slider move cannot leave the two out of step.
  const percentage = percentageIn(editing);
  const change = (amounts: PctAmount) => setEditing({ expenses, ...amounts });

  // Tells whether the type has a save at all. The result of the save itself is not awaited, so
  // true does not mean that it succeeded.
  const save = () => {
    if (expensePctType === BIZ_USAGE_PCT) {
      saveBusinessUse(expenses, category, percentage);
      return true;
    }
    if (expensePctType !== INTEREST_PCT) return false;
    logClickEvent({
      short_desc: 'InterestPercentSave',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Save',
    });
    saveInterestShare(expenses, percentage);
    return true;
  };

  // The press is logged before the type is checked. With neither of the two known types, save
  // returns false, the drawer stays open and no closing event is logged.
  const confirm = () => {
    const shown = { deduction_category: category, expenses_selected: totalAmount };
    logClickEvent({
      short_desc:
        expensePctType === BIZ_USAGE_PCT
          ? 'change_business_use_confirm'
          : 'change_mortgage_interest_confirm',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Confirm',
      extraParams: { ...shown, new_deduction_amount: pctAmount, new_pc: percentage },
    });
    if (!save()) return;
    logClickEvent({
      short_desc: 'change_percentage_drawer_back',
      type: CLICK_EVENT_TYPE.BACK,
      text: '',
      extraParams: { ...shown, current_deduction_amount: pctAmount, current_pc: percentage },
    });
    closeDrawer();
  };

  return {
    openDrawer,
    closeDrawer,
    editing: {
      ...editing,
      percentage,
      // A share of 0 would count as none, and so deduct everything.
      canConfirm: editing.isValid && percentage > 0,
      typeAmount: (text: string) => change(withTypedAmount(totalAmount, text)),
      slideTo: (to: number) => change(withPercentage(totalAmount, to)),
      confirm,
    },
  };
};

export type EditedPercentage = NonNullable<ReturnType<typeof useChangePercentage>['editing']>;
