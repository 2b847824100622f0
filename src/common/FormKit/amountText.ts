import { CurrencyNumberFormatNoSym, removeCommasFromAmount } from '@/constants/helpers/money';

export type AmountBounds = { minValue?: number | null; maxValue?: number | null };

/** What an entry shows, and the amount it stands for; without one nothing is reported. */
export type AmountEntry = { text: string; amount?: number };

const MONEY = /^(-?)(\d*)(\.\d{0,2})?$/;

const isWithin = (amount: number, { minValue, maxValue }: AmountBounds) =>
  !(minValue != null && amount < minValue) && !(maxValue != null && amount > maxValue);

/**
 * Reads what was typed into a field that shows `shown`; undefined refuses the change. The cents
 * stay as typed ("1.0" on the way to "1.05"), so that what is seen is always what is reported.
 */
export const readTypedAmount = (
  typed: string,
  shown: string,
  bounds: AmountBounds = {},
): AmountEntry | undefined => {
  const { minValue } = bounds;
  if (typed === '-' && (minValue == null || minValue < 0)) return { text: '-' };
  // Who begins with the point means cents.
  const bare = removeCommasFromAmount(typed)
    .trim()
    .replace(/^-?\.$/, (point) => point.replace('.', '0.'));
  const [, sign, whole, fraction = ''] = MONEY.exec(bare) ?? [];
  const hasDigits = /\d/.test(bare);
  if (sign === undefined || (bare !== '' && !hasDigits)) return undefined;
  // Adding nothing turns minus zero into zero.
  const amount = Number(bare) + 0;
  if (!isWithin(amount, bounds)) return undefined;
  if (/\d/.test(shown) && typed === `${shown}.`) return { text: typed };
  if (!hasDigits) return { text: '', amount };
  return { text: `${sign}${CurrencyNumberFormatNoSym(Number(whole))}${fraction}`, amount };
};

/** The text of an amount that did not come from the keyboard. */
export const amountText = (amount?: number | null): string =>
  amount == null || Number.isNaN(amount) ? '' : CurrencyNumberFormatNoSym(amount);

/** An amount set from outside empties the field when it is 0 or none. */
export const readGivenAmount = (
  given: number | null | undefined,
  bounds: AmountBounds = {},
): AmountEntry | undefined => {
  const text = given ? amountText(given) : '';
  const amount = Number(removeCommasFromAmount(text));
  if (Number.isNaN(given) || !isWithin(amount, bounds)) return undefined;
  return { text, amount };
};
