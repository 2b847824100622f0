/*
 * Checks that amounts named later win over the range from the sign-up, even an amount of 0, while
 * an empty text counts as no amount.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '../constants/taxProfileVocabulary/questions';
import { getKnownIncome } from './knownIncome';

test.each([
  [{ [Q.ANNUAL_INCOME_RANGE]: '50K_75K' }, 62_500],
  [{ [Q.ANNUAL_INCOME_RANGE]: 'MORE_THAN_75K', [Q.FREELANCE_INCOME]: '' }, 75_000],
  [{ [Q.ANNUAL_INCOME_RANGE]: '50K_75K', [Q.FREELANCE_INCOME]: '0' }, 0],
  [
    { [Q.ANNUAL_INCOME_RANGE]: '50K_75K', [Q.FREELANCE_INCOME]: 40_000, [Q.W2_INCOME]: '500' },
    40_500,
  ],
  [{}, 0],
])('who answers %j earns about %i', (answers: Record<number, unknown>, income) => {
  // Numbers and texts add up alike: 40,000 and '500' give 40,500.
  expect(getKnownIncome((id) => answers[id])).toBe(income);
});
