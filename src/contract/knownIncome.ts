import { ANNUAL_INCOME_RANGE_ANSWER as RANGE } from '../constants/taxProfileVocabulary/answers';
import { TAX_PROFILE_QUESTIONS as Q } from '../constants/taxProfileVocabulary/questions';
import type { AnswerTo } from './shares';

const MIDDLES = new Map<unknown, number>([
  [RANGE.LESS_THAN_25K.value, 12_500],
  [RANGE.FROM_25K_TO_50K.value, 37_500],
  [RANGE.FROM_50K_TO_75K.value, 62_500],
  [RANGE.MORE_THAN_75K.value, 75_000],
]);

/**
 * What somebody earns by freelancing and in a job. Whoever has named no amount yet has told a range
 * at the sign-up.
 */
export const getKnownIncome = (answerTo: AnswerTo): number => {
  const amounts = [Q.FREELANCE_INCOME, Q.W2_INCOME]
    .map((id) => Number.parseFloat(String(answerTo(id) ?? '')))
    .filter((amount) => !Number.isNaN(amount));
  return amounts.length > 0
    ? amounts.reduce((total, amount) => total + amount, 0)
    : (MIDDLES.get(answerTo(Q.ANNUAL_INCOME_RANGE)) ?? 0);
};
