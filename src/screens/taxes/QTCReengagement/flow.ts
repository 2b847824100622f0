/** What the estimate is made from; what was not answered may be missing. */
export type EstimateFigures = {
  filing_status?: string;
  /** By its full name. */
  state?: string;
  freelance_income?: number;
  w2_income?: number;
  annual_expenses?: number;
};

/** The screens of the quick estimate for those who have not finished onboarding. */
export type QTCReengagementScreens = {
  QTCReengagementIntro: undefined;
  /** A new time stamp leads back to the first question; the answers stay. */
  QTCReengagementQuestions: { reInitialize?: number } | undefined;
  QTCReengagementResult: EstimateFigures | undefined;
  QTCReengagementOutro: undefined;
};
