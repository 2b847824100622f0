import { CurrencyNumberFormatNoSym, removeCommasFromAmount } from '@/constants/helpers/money';

export type AmountBounds = { minValue?: number | null; maxValue?: number | null };

/** The text in the field and its amount. A text like "-" or "12." is no finished amount: it has none. */
export type AmountEntry = { text: string; amount?: number };

const MONEY = /^(-?)(\d*)(\.\d{0,2})?$/;

const isWithin = (amount: number, { minValue, maxValue }: AmountBounds) =>
  !(minValue != null && amount < minValue) && !(maxValue != null && amount > maxValue);

/**
 * Turns a typed text into the field's next text and amount; `shown` is the text before. Gives
 * undefined for a text that is no amount or is out of bounds: the field then keeps `shown`. Cents
 * are not rounded or cut, or "1.0" could never become "1.05".
 */
export const readTypedAmount = (
  typed: string,
  shown: string,
  bounds: AmountBounds = {},
): AmountEntry | undefined => {
  const { minValue } = bounds;
  if (typed === '-' && (minValue == null || minValue < 0)) return { text: '-' };
  // A leading point becomes "0.", so that ".5" can be typed.
  const bare = removeCommasFromAmount(typed)
    .replace(/^[\s$]+|\s+$/g, '')
    .replace(/^-?\.$/, (point) => point.replace('.', '0.'));
  const [, sign, whole, fraction = ''] = MONEY.exec(bare) ?? [];
  const hasDigits = /\d/.test(bare);
  if (sign === undefined || (bare !== '' && !hasDigits)) return undefined;
  // Number('-0') is -0, which would be shown as "-0"; adding 0 makes it 0.
  const amount = Number(bare) + 0;
  if (!isWithin(amount, bounds)) return undefined;
  if (/\d/.test(shown) && typed === `${shown}.`) return { text: typed };
  if (!hasDigits) return { text: '', amount };
  return { text: `${sign}${CurrencyNumberFormatNoSym(Number(whole))}${fraction}`, amount };
};

/** Formats an amount for the field. */
export const amountText = (amount?: number | null): string =>
  amount == null || Number.isNaN(amount) ? '' : CurrencyNumberFormatNoSym(amount);

/** The entry for an amount that the form sets; 0 and none leave the field empty. */
export const readGivenAmount = (
  given: number | null | undefined,
  bounds: AmountBounds = {},
): AmountEntry | undefined => {
  const text = given ? amountText(given) : '';
  const amount = Number(removeCommasFromAmount(text));
  if (Number.isNaN(given) || !isWithin(amount, bounds)) return undefined;
  return { text, amount };
};
