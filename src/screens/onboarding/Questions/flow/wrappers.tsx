/*
 * Connects the question screens to the flow around them. Each component takes no props, reads the
 * flow value and gives its screen the props for one fixed question id. One hook builds the common
 * set, and a second extends it with the counter and the glow. The components work only where
 * useQuestionFlowValue can supply a flow.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { useQuestionFlowValue } from './context';
import {
  AnnualIncomeRangeRevamp,
  BusinessMealsRevamp,
  BusinessTravelRevamp,
  IntentQuestionRevamp,
  QuestionNewWorkTypeRevamp,
  WorkFromHomeRevamp,
} from './questions/choices';
import { QuestionPersonalDeductionsRevamp } from './questions/PersonalDeductions';
import { QuestionProfession } from './questions/Profession';

// The screens know nothing of the flow that shows them; these hand them their part of it.

const useCommonProps = (questionId: number) => {
  // The screen gets the stored answer, not the one being edited; edits leave through
  // saveAnswerToLocal. The index comes from the full question list, which is also the order of the
  // sheets and offsets.
  const value = useQuestionFlowValue();
  return {
    answer: value.getStoredAnswer(questionId),
    bottomSheetRefs: value.bottomSheetRefs,
    lottieTranslateXRefs: value.lottieTranslateXRefs,
    saveAnswerToLocal: value.saveAnswerToLocal,
    currentQuestionIndex: value.getQuestionIndex(questionId),
  };
};

const useCountingProps = (questionId: number) => {
  const { totalDeductionsCount, calculateCategoryCount, backGroundGlow } = useQuestionFlowValue();
  return {
    ...useCommonProps(questionId),
    totalDeductionsCount,
    calculateCategoryCount,
    backGroundGlow,
  };
};

export const IntentQuestionFC = () => <IntentQuestionRevamp {...useCommonProps(Q.INTENT)} />;

export const AnnualIncomeRangeFC = () => (
  <AnnualIncomeRangeRevamp {...useCommonProps(Q.ANNUAL_INCOME_RANGE)} />
);

export const QuestionNewWorkTypeFC = () => {
  // The count is taken out so that it does not reach this screen.
  const { totalDeductionsCount: _, ...props } = useCountingProps(Q.WORK_TYPE);
  return <QuestionNewWorkTypeRevamp {...props} />;
};

export const WorkFromHomeFC = () => <WorkFromHomeRevamp {...useCountingProps(Q.WFH)} />;
export const BusinessTravelFC = () => <BusinessTravelRevamp {...useCountingProps(Q.TRAVEL)} />;
export const BusinessMealsFC = () => <BusinessMealsRevamp {...useCountingProps(Q.MEALS)} />;
export const QuestionPersonalDeductionsFC = () => (
  <QuestionPersonalDeductionsRevamp {...useCountingProps(Q.PERSONAL_DEDUCTIONS)} />
);

export const QuestionProfessionFC = () => {
  // Picked by hand instead of through useCountingProps, because this screen gets the counter but
  // not the glow.
  const { calculateCategoryCount, totalDeductionsCount } = useQuestionFlowValue();
  return (
    <QuestionProfession
      {...useCommonProps(Q.PROFESSION)}
      calculateCategoryCount={calculateCategoryCount}
      totalDeductionsCount={totalDeductionsCount}
    />
  );
};
