/*
 * Words the line under each review pile from its counts. Counts left out are taken as zero and
 * lead to the resting text.
 */
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';

/**
 * Gives "1 response" but "2 responses"; fits only words whose plural is a plain s.
 */
const counted = (count: number, one: string) => `${count} ${count === 1 ? one : `${one}s`}`;

export const possibleSubtitle = (count = 0, amount = 0): string =>
  count > 0
    ? `Potential deductions worth ${CurrencyNumberFormatNoDec(amount)}`
    : 'No expenses to classify right now';

export const cpaSubtitle = (unreadAnswers = 0, count = 0): string => {
  // Answers go before expenses, so 1 and 7 speak of the one response.
  if (unreadAnswers > 0) return `${counted(unreadAnswers, 'response')} from the CPA team.`;
  if (count > 0) return `Classify ${counted(count, 'expense')} marked for CPA`;
  return 'You can visit your CPA questions here';
};

export const laterSubtitle = (count = 0): string =>
  count > 0
    ? `Classify ${counted(count, 'expense')} marked for Later`
    : 'No expenses marked for Later';
