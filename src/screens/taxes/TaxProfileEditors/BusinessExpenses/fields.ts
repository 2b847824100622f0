/*
 * Specifies the inputs of the expenses page that are typed or chosen, each tied to a question and
 * a field of its answer. The phone, internet and loan rows aren't among them. Each is checked
 * against EditorFieldSpec by satisfies, so it keeps its own narrower type.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { soFarIn } from '@/constants/years';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { EditorFieldSpec } from '../shared';

export const WFH = {
  questionId: Q.WFH,
  fieldId: F.WFH,
  inputType: 'binaryRadio',
  title: 'Do you work from home?',
} satisfies EditorFieldSpec;

/**
 * Shares its questionId with OFFICE_AREA: the two areas are parts of one answer, told apart by
 * fieldId and saved together.
 */
export const HOME_AREA = {
  questionId: Q.HOME_OFFICE_AREA,
  fieldId: F.HOME_AREA,
  inputType: 'textInput',
  type: INPUT_TYPE.NUMBER,
  title: 'Enter sq. ft. of your home',
  placeholder: '0 sq.ft.',
} satisfies EditorFieldSpec;

export const OFFICE_AREA = {
  questionId: Q.HOME_OFFICE_AREA,
  fieldId: F.OFFICE_AREA,
  inputType: 'textInput',
  type: INPUT_TYPE.NUMBER,
  title: 'Enter sq. ft. of your home office ',
  placeholder: '0 sq.ft.',
} satisfies EditorFieldSpec;

export const TRAVEL = {
  questionId: Q.TRAVEL,
  fieldId: F.TRAVEL,
  inputType: 'multiChoice',
  title: 'Business travel',
  placeholder: 'Select travel mode',
} satisfies EditorFieldSpec;

/**
 * A function because the title depends on the year: 'so far in' for the current one, plain 'in'
 * for one that is over.
 */
export const getTotalMiles = (appYear: number) =>
  ({
    questionId: Q.MILES,
    fieldId: F.TOTAL_MILES,
    inputType: 'textInput',
    type: INPUT_TYPE.NUMBER,
    title: `Miles driven ${soFarIn(appYear)}`,
    placeholder: 'Ex: 300 miles',
  }) satisfies EditorFieldSpec;

/**
 * The part that is measured against the total miles; more than 100% of them is refused while the
 * field is shown.
 */
export const getBusinessMiles = (appYear: number) =>
  ({
    questionId: Q.MILES,
    fieldId: F.BUSINESS_MILES,
    inputType: 'textInput',
    type: INPUT_TYPE.NUMBER,
    title: `Business miles driven ${soFarIn(appYear)}`,
    placeholder: 'Ex: 150 miles',
  }) satisfies EditorFieldSpec;

export const MEALS = {
  questionId: Q.MEALS,
  fieldId: F.MEAL,
  inputType: 'multiChoice',
  title: 'Do you have business meals?',
  placeholder: 'Select meal frequency',
  textProps: { numberOfLines: 1 },
} satisfies EditorFieldSpec;

export const DEPRECIATION = {
  questionId: Q.CLAIM_DEPRECATION,
  fieldId: F.CLAIM_DEPRECATION,
  inputType: 'binaryRadio',
  title: 'Do you want to claim depreciation on any assets/properties used for business?',
} satisfies EditorFieldSpec;
