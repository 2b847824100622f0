import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { getState } from '@/store/storeRef';

/** What the tax profile of the selected year says. */
export const answerTo = (questionId: number) =>
  getCurrentAppYearTaxProfileQuestionDetails(getState(), questionId).answer;

/** 0 without an amount. */
export const amountOf = (answer: unknown) => Number(answer) || 0;

export const fieldAmountOf = (answer: unknown, field: string) =>
  typeof answer === 'object' && answer !== null
    ? amountOf((answer as Record<string, unknown>)[field])
    : 0;

export type Amounts = number | Record<string, number | ''>;

/** Nothing needs saving then, and what another device has answered since stays. */
export const isAnsweredSo = (questionId: number, amounts: Amounts): boolean => {
  const answer = answerTo(questionId);
  if (typeof amounts === 'number') return amountOf(answer) === amounts;
  return Object.entries(amounts).every(
    ([field, amount]) => fieldAmountOf(answer, field) === amountOf(amount),
  );
};
