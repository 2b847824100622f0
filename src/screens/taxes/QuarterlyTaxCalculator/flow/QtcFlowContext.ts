import { createContext, type RefObject, useContext } from 'react';
import type { QtcFlowType } from '@/constants/quarterlyTax';
import type { QtcResult } from '@/contract/records/quarterlyTax';
import type { QtcNavigation, QtcScreen, StepParams } from './flow';

export type QtcFlowValue = {
  /** The tax year for which people pay now. */
  qtcYearRef: RefObject<number>;
  /** Leads on from the step that is done. */
  handleNext: (navigation: QtcNavigation, finished: QtcScreen, params?: StepParams) => void;
  /** Some expenses of the year still wait for a decision. */
  showFinishReview: boolean;
  /** Some deductions of the year have no IRS category yet. */
  showConfirmCategory: boolean;
  totalDeductionsAmount: number;
  /** The stored estimate, if it is one of the selected year. */
  qtcResult: QtcResult | null;
  qtcFlowType: QtcFlowType;
  /** True also without a result. */
  zeroFederalAndStateTaxes: boolean;
  appYear: number;
};

export const QtcFlowContext = createContext<QtcFlowValue | undefined>(undefined);

export const useQtcFlowContext = (): QtcFlowValue => {
  const value = useContext(QtcFlowContext);
  if (!value) throw new Error('Only the screens of the calculator know its steps');
  return value;
};
