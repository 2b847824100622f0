/*
 * Describes the routes for editing, splitting and adding transactions. Two detail routes also
 * derive an id from their parameters, through a shared helper that turns it into text.
 */
import { commonNavigationScreenOptions } from '@/common/navigation/options';
import type { RouteRegistration } from '@/common/navigation/types';

/** Another id opens a further screen on top of the open one. */
const idText = (id: unknown) => (id === undefined ? undefined : String(id));

export const expenseEditingRoutes: RouteRegistration[] = [
  { name: 'EditExpenseIrsCategory', screenView: 'EditExpenseIrsCategory' },
  {
    name: 'ExpenseDetail',
    screenView: 'ExpenseDetail',
    options: commonNavigationScreenOptions,
    // Just the first id counts: [7, 9] and [7] both give "7" and so mean the same screen. With no
    // list or an empty one the id is undefined.
    getId: ({ params }) => idText(params?.expenseIds?.[0]),
  },
  { name: 'SplitExpense', screenView: 'SplitExpense', options: commonNavigationScreenOptions },
  {
    name: 'SplitExpenseDetail',
    screenView: 'SplitExpenseDetail',
    options: commonNavigationScreenOptions,
    // The number 42 and the text "42" give the same id.
    getId: ({ params }) => idText(params?.transactionId),
  },
  {
    name: 'ReviewSplitExpense',
    screenView: 'ReviewSplitExpense',
    options: commonNavigationScreenOptions,
  },
  { name: 'DeductionExpenseList', screenView: 'DeductionExpenseList' },
  {
    name: 'velmor.ManualExpense.AddManualExpense',
    screenView: 'velmor.ManualExpense.AddManualExpense',
  },
  { name: 'EditIncomeIrsCategory', screenView: 'Incomecategorylist' },
  { name: 'EditIncomeTransactionCategory', screenView: 'EditIncomeTransactionCategory' },
];
