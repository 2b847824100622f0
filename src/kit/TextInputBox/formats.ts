import { CurrencyNumberFormatNoDecNoSym, removeCommasFromAmount } from '@/constants/helpers/money';

const WHOLE = /^(?:[+-]?\d+)?$/;
const FRACTION = /^\d*$/;

const grouped = (text: string | null | undefined, maxDecimals: number): string => {
  if (!text) return '';
  const [whole, fraction] = removeCommasFromAmount(text).split('.');
  if (!WHOLE.test(whole) || !FRACTION.test(fraction ?? '')) return '';
  const shown = CurrencyNumberFormatNoDecNoSym(Number(whole));
  // A point at the end stays, or nobody could go on typing decimals.
  return fraction === undefined ? shown : `${shown}.${fraction.slice(0, maxDecimals)}`;
};

/** "1234567.891" gives "1,234,567.89"; a text that is no amount gives "". */
export const getFormattedAmount = (text?: string | null): string => grouped(text, 2);

/** As an amount, with all its decimals. */
export const getFormattedNumber = (text?: string | null): string =>
  grouped(text, Number.POSITIVE_INFINITY);
