/** The screens of the quick estimate for those who have not finished onboarding. */
export type QTCReengagementScreens = {
  QTCReengagementIntro: undefined;
  QTCReengagementQuestions: undefined;
};
