/** One answer as the backend sends and takes it. Each question has its own form of answer. */
export type TaxProfileQuestionAnswer = {
  question_id: number;
  answer: unknown;
  /** A guess at the year, older than its last quarterly deadline or its end. */
  is_estimate?: boolean;
};

export type TaxProfileCompletionDetails = {
  /** 0 to 100 */
  completion_percentage: number;
  missing_fields_data: unknown;
  updated_tax_profile_data: unknown;
};
