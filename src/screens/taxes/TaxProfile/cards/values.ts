import { getCurrencyAmount } from '@/constants/helpers/attribution';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { type Amount, textOf } from '@/taxProfile/answerForms';
import { getPercentageValue } from '@/taxProfile/helpers';

/** What is not answered leaves no gap. */
export const joined = (parts: readonly (string | readonly string[])[], separator: string) =>
  parts
    .flat()
    .filter((part) => part.trim() !== '')
    .join(separator)
    .trim();

/** Empty when there is no answer. */
export const moneyOf = (amount: Amount): string => {
  const dollars = getCurrencyAmount(amount);
  return dollars === '' ? '' : CurrencyNumberFormatNoDec(dollars);
};

/** "20% (200 sq.ft./1000 sq.ft.)"; empty without a whole. */
export const shareOf = (part: Amount, whole: Amount, unit: string): string => {
  const share = getPercentageValue(part, whole);
  if (share === null || Number.isNaN(share)) return '';
  return `${share}% (${textOf(part)} ${unit}/${textOf(whole)} ${unit})`;
};
