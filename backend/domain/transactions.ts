import { format } from 'date-fns';
import { calcTaxDeductibleAmount } from '../../src/contract/shares';
import { tipsOf } from './taxonomy/expenses';
import type { Transaction, User } from './types';

export const DEPOSIT_STATUSES = ['PI', 'NI', 'IN'];

export const isDeposit = ({ classification_status }: Transaction) =>
  DEPOSIT_STATUSES.includes(classification_status);

/** Split parents are listed, but their parts stand for them in every sum. */
export const counts = (transaction: Transaction) => transaction.child_expense_ids.length === 0;

/** The day that the calendar shows at a time: deadlines end at midnight where people live. */
export const toDay = (time: number | Date) => format(time, 'yyyy-MM-dd');
export const yearOfDay = (day: string) => Number(day.slice(0, 4));
export const monthOfDay = (day: string) => Number(day.slice(5, 7)) - 1;
export const cents = (amount: number) => Math.round(amount * 100) / 100;
export const sum = <T>(list: T[], amount: (item: T) => number) =>
  cents(list.reduce((total, item) => total + amount(item), 0));

/** Marks that the user's transactions changed; the mark rises even within one second. */
export const touchTransactions = (user: User, now: number) => {
  const seconds = Math.floor(now / 1000);
  user.transactionsUpdatedAt = Math.max(seconds, user.transactionsUpdatedAt + 1);
};

export const newTransaction = (
  id: number,
  values: Partial<Transaction> & Pick<Transaction, 'merchant_name' | 'txn_date' | 'current_amount'>,
): Transaction => {
  const transaction: Transaction = {
    plaid_dirty_name: '',
    details: '',
    city: '',
    account: '',
    plaid_account_id: null,
    original_amount: values.current_amount,
    tax_deductible_amount: values.current_amount,
    classification_status: 'PS',
    state: 'READY',
    bucket: 'NORMAL',
    recommended_classification_status: 'ND',
    irs_category: null,
    txn_category: 'Other',
    expense_sub_category: 'Other',
    suggested_categories: ['Any'],
    note: '',
    manually_added: false,
    child_expense_ids: [],
    last_modified_by: 'AL',
    ...values,
    id,
  };
  transaction.tips = tipsOf(transaction.txn_category);
  transaction.tax_deductible_amount = calcTaxDeductibleAmount(transaction);
  return transaction;
};

export const transactionsOfYear = (user: User, year: number) =>
  user.transactions.filter(({ txn_date }) => yearOfDay(txn_date) === year);

export const newestFirst = (list: Transaction[]) =>
  [...list].sort((one, other) => other.txn_date.localeCompare(one.txn_date));

export const groupBy = <T>(list: T[], key: (item: T) => string): Map<string, T[]> => {
  const groups = new Map<string, T[]>();
  for (const item of list) {
    const group = groups.get(key(item));
    if (group) group.push(item);
    else groups.set(key(item), [item]);
  }
  return groups;
};
