/*
 * Picks the four texts of a row from its transaction: merchant and relative day on the left,
 * amount and IRS category on the right.
 */
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { getExpenseIrsDisplayCategory } from '@/services/transactions/categories';
import type { RowText } from './types';

export const getLeftTitle: RowText = ({ merchant_name }) => merchant_name;
export const getLeftSubtitle: RowText = ({ txn_date }) => dateToFromNowDaily(txn_date);
/**
 * Takes current_amount, although the record has an original_amount too.
 */
export const getRightTitle: RowText = ({ current_amount }) => CurrencyNumberFormat(current_amount);
export const getRightSubtitle: RowText = ({ irs_category }) =>
  getExpenseIrsDisplayCategory(irs_category);
