/*
 * Holds the split while it is edited and turns events of the screen into calls of the pure rules.
 * Amounts, additions and removals go through setSplit; the check is worked out anew on each
 * render. Once categories are chosen, review builds the final parts, logs them and opens the
 * review screen.
 */
import { useLayoutEffect, useState } from 'react';
import { EXPENSE_LOG_ACTIONS, type ExpenseLogAction } from '@/constants/classification';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import type { AppNavigation, ScreenProps } from '@/kit/navigation/types';
import { logExpenseActionEvent } from '@/services/analytics/events';
import { createRowMotion } from '@/shared/TransactionList/rowMotion';
import * as rules from '../data/splitRules';

const { SESplitMC, SEDeductionDeleted, SESplitScreenContinue } = EXPENSE_LOG_ACTIONS;

export type SplitEditorProps = {
  navigation: AppNavigation;
  params: ScreenProps<'SplitExpense'>['route']['params'];
  expense: TransactionRecord;
  /** Of an earlier split. */
  earlierParts?: readonly TransactionRecord[];
};

type Category = { irsCategory: string; l2: string; expenseIds?: TransactionId[] };

export const useSplitExpense = (props: SplitEditorProps) => {
  const { navigation, expense, earlierParts = [] } = props;
  const { transactionId, postAction } = props.params;
  // Read once, on the first render: a later change of the expense does not overwrite what was
  // entered.
  const [split, setSplit] = useState(() => rules.startSplit(expense, earlierParts));
  const [isCategorising, setIsCategorising] = useState(false);
  const [rowMotion] = useState(createRowMotion);
  const rowCount = split.parts.length;
  // Runs after a change in the number of rows. It belongs with rowMotion.prepare, which add and
  // drop call just before they change that number.
  useLayoutEffect(rowMotion.glide, [rowCount]);

  const log = (action: ExpenseLogAction, childExpenses?: rules.SplitPart[]) =>
    logExpenseActionEvent({
      action,
      screen: 'SplitExpense',
      expenseIds: [transactionId],
      childExpenses,
    });

  const review = (finished: rules.Split) => {
    // For 60 of 100 this gives two parts: the deduction of 60 and a last one of 40 for the
    // remainder.
    const expenses = rules.getFinalParts(finished, expense);
    log(SESplitScreenContinue, expenses);
    navigation.navigate('ReviewSplitExpense', {
      expenses,
      transactionId,
      postAction,
      hasExistingChildExpense: earlierParts.length > 0,
    });
  };

  return {
    split,
    rowMotion,
    check: rules.checkSplit(split),
    // Works on the latest split and not on the one rendered, so two entries before the next render
    // both count.
    enterDeduction: (id: TransactionId, amount: number) =>
      setSplit((before) => rules.enterDeduction(before, id, amount)),
    enterRemainder: (amount: number) => setSplit((before) => rules.enterRemainder(before, amount)),
    add: () => {
      log(SESplitMC);
      rowMotion.prepare();
      setSplit((before) => rules.addPart(before, expense));
    },
    remove: (id: TransactionId) => {
      log(SEDeductionDeleted);
      // Only marks the part, so the number of rows stays the same and no prepare is needed. The
      // row itself calls drop later.
      setSplit((before) => rules.beginRemoval(before, id));
    },
    drop: (id: TransactionId) => {
      rowMotion.prepare();
      setSplit((before) => rules.endRemoval(before, id));
    },
    isCategorising,
    openCategories: () => setIsCategorising(true),
    closeCategories: () => setIsCategorising(false),
    takeCategory: ({ irsCategory, l2, expenseIds = [] }: Category) => {
      const staying = rules.getStaying(split);
      const isOnly = staying.length === 1;
      // A single deduction takes the category whatever ids were passed; among several, only the
      // parts named are changed.
      const ids = isOnly ? [staying[0].id] : expenseIds;
      const categorise = (before: rules.Split) =>
        rules.categorise(before, ids, { irs_category: irsCategory, l2 });
      setSplit(categorise);
      // With several parts the step stays open for the next category, and finish goes on from
      // there.
      if (!isOnly) return;
      setIsCategorising(false);
      // The split of this render does not yet hold the category that was just set, so it is
      // applied once more for the review.
      review(categorise(split));
    },
    /** Every part has its category. */
    finish: () => review(split),
  };
};

/**
 * Derived from the hook, so the components that take an editor follow any change to what it
 * returns.
 */
export type SplitEditor = ReturnType<typeof useSplitExpense>;
