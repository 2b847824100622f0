/** The screens of the medical flow with their parameters. */
export type MedicalScreens = {
  MedicalExpenses: undefined;
  /** Another number for each expense that was added meanwhile. */
  MedicalDeductionList: { addMedicalExpense?: number } | undefined;
  MedicalNonDeductionList: undefined;
  MedicalManualQuestion: undefined;
  MedicalItemsList: undefined;
};
