/*
 * Connects the expenses section to the shared editor: read turns stored answers into form values,
 * toAnswers turns them back into answers, and mayReanalyse compares the form with what is stored.
 */
import { TAX_PROFILE_QUESTIONS as Q, WFH_ANSWER } from '@/constants/taxProfileVocabulary';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { hasSameEntries } from '@/taxProfile/sameAnswer';
import { getExpenseAndDeductionDetails } from '@/taxProfile/views';
import type { SectionSettings, TaxProfileEditScreenState } from '../shared';

/** What is typed and chosen here; the rest of the section comes from the expenses. */
const read = (answers: TaxProfileAnswerMap) => {
  const { wfh, home_area, office_area, travel, total_miles, business_miles, ...others } =
    getExpenseAndDeductionDetails(answers);
  const { meal, claim_deprecation } = others;
  return {
    wfh,
    home_area,
    office_area,
    travel,
    total_miles,
    business_miles,
    meal,
    claim_deprecation,
  };
};
type Values = ReturnType<typeof read>;
export type ExpensesEditor = TaxProfileEditScreenState<Values>;

/**
 * Takes no account of what is visible, so hidden miles are included. The two yes/no values are
 * left out while null, because saving must not answer for the person; false is an answer and is
 * kept, wfh as WFH_ANSWER.NO and claim_deprecation as it is.
 */
const toAnswers = (values: Values) => {
  const { wfh, home_area, office_area, travel, total_miles, business_miles } = values;
  const { meal, claim_deprecation } = values;
  return [
    { question_id: Q.HOME_OFFICE_AREA, answer: { home_area, office_area } },
    { question_id: Q.TRAVEL, answer: travel },
    { question_id: Q.MEALS, answer: meal },
    { question_id: Q.MILES, answer: { total_miles, business_miles } },
    ...(wfh === null ? [] : [{ question_id: Q.WFH, answer: wfh ? WFH_ANSWER.YES : WFH_ANSWER.NO }]),
    ...(claim_deprecation === null
      ? []
      : [{ question_id: Q.CLAIM_DEPRECATION, answer: claim_deprecation }]),
  ];
};

export const SETTINGS: SectionSettings<Values> = {
  section: 'EXPENSES_DEDUCTIONS',
  read,
  toAnswers,
};

/** By these answers the backend decides which expenses can be deductions. */
export const mayReanalyse = ({ values, taxProfile }: ExpensesEditor) => {
  // Read the same way as the form's values, so the two compare like with like. Miles, areas and
  // depreciation don't count here.
  const stored = read(taxProfile);
  return (
    values.wfh !== stored.wfh ||
    values.meal !== stored.meal ||
    !hasSameEntries(values.travel, stored.travel)
  );
};
