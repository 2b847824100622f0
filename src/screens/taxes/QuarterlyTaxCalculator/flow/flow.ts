import type {
  AGI_BUCKET,
  AGI_OPTION,
  LAST_YEAR_TAXES_QUESTIONS as Q,
  QtcFlowType,
} from '@/constants/quarterlyTax';
import type { AppNavigation } from '@/kit/navigation/types';

/** Empty as long as nothing was typed, or where the state takes no income tax. */
type LastYearTaxAmounts = { federal_tax: number | ''; state_tax: number | '' };

/** By question id; null until answered. */
export type LastYearTaxesAnswers = {
  [Q.CURRENT_YEAR_TAX_FILING]: string | null;
  [Q.LAST_YEAR_TAX_FILING]: string | null;
  [Q.LAST_YEAR_TAX_AMOUNT]: LastYearTaxAmounts | null;
  [Q.SPOUSE_LAST_YEAR_TAX_AMOUNT]: LastYearTaxAmounts | null;
  [Q.LAST_YEAR_AGI_OPTION]: (typeof AGI_OPTION)[keyof typeof AGI_OPTION] | null;
  [Q.LAST_YEAR_AGI_AMOUNT]: keyof typeof AGI_BUCKET | null;
};

export type QtcResultParams = { lastYearTaxesLocalAnswers?: Partial<LastYearTaxesAnswers> };

/** The screens of the calculator with their parameters. */
export type QtcScreens = {
  QuarterlyTax: undefined;
  QtcSwitchYear: undefined;
  SelectQtcFlow: undefined;
  QtcFinishReview: undefined;
  QtcConfirmCategoryTaxonomy: undefined;
  ShowQTCalculation: QtcResultParams | undefined;
  QtcStateSelection: undefined;
  QtcReviewExpenseOptions: undefined;
  QtcManualEntry: undefined;
  QtcCpaQuestion: undefined;
  QtcChoosePersonalDeduction: undefined;
  QtcBusinessDeduction: undefined;
  QtcResultBreakDown: undefined;
  QtcLastYearTaxes: undefined;
};
export type QtcScreen = keyof QtcScreens;
export type QtcNavigation = AppNavigation<QtcScreens>;

/** What a finished step hands on: the chosen method, or what the result needs. */
export type StepParams = QtcResultParams & { qtcFlowType?: QtcFlowType };
