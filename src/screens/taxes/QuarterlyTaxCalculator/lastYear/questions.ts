import { LAST_YEAR_TAXES_QUESTIONS as Q } from '@/constants/quarterlyTax';
import { FILING_STATUS_ANSWER } from '@/constants/taxProfileVocabulary';
import type { LastYearTaxesAnswers } from '../flow/flow';

export type QuestionId = keyof LastYearTaxesAnswers;

const JOINTLY = FILING_STATUS_ANSWER.MARRIED_FILING_JOINTLY;

export const NO_ANSWERS: LastYearTaxesAnswers = {
  [Q.CURRENT_YEAR_TAX_FILING]: null,
  [Q.LAST_YEAR_TAX_FILING]: null,
  [Q.LAST_YEAR_TAX_AMOUNT]: null,
  [Q.SPOUSE_LAST_YEAR_TAX_AMOUNT]: null,
  [Q.LAST_YEAR_AGI_OPTION]: null,
  [Q.LAST_YEAR_AGI_AMOUNT]: null,
};

/** What is asked, in this order, with the answers given so far. */
export const getQuestions = (answers: LastYearTaxesAnswers): QuestionId[] => {
  const first = [Q.CURRENT_YEAR_TAX_FILING, Q.LAST_YEAR_TAX_FILING, Q.LAST_YEAR_TAX_AMOUNT];
  const now = answers[Q.CURRENT_YEAR_TAX_FILING];
  const before = answers[Q.LAST_YEAR_TAX_FILING];
  const isJointNow = now === JOINTLY;
  // The income of two people says nothing about that of one.
  if (now && !isJointNow && before === JOINTLY) return first;
  const hasSpouseTaxes = isJointNow && before !== null && before !== JOINTLY;
  return [
    ...first,
    ...(hasSpouseTaxes ? [Q.SPOUSE_LAST_YEAR_TAX_AMOUNT] : []),
    Q.LAST_YEAR_AGI_OPTION,
    Q.LAST_YEAR_AGI_AMOUNT,
  ];
};

/** Answers to questions that are asked no more stay behind. */
export const getAskedAnswers = (answers: LastYearTaxesAnswers): LastYearTaxesAnswers => {
  const asked = getQuestions(answers);
  const entries = Object.entries(answers).filter(([id]) =>
    asked.includes(Number(id) as QuestionId),
  );
  return { ...NO_ANSWERS, ...Object.fromEntries(entries) };
};
