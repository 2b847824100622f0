/*
 * Plain data for the filing form: each entry ties one input on screen to the place where its value
 * is kept. The questionId names the answer and the fieldId the value within it, so several inputs
 * can feed one answer. Nothing here reads, checks or saves a value.
 */
import { assetIndex } from '@/assets/images';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { EditorFieldSpec } from '../shared';

/**
 * With satisfies the object is checked against the spec but keeps its own narrower type, so
 * inputType stays the literal 'multiChoice'.
 */
export const FILING_STATUS = {
  questionId: Q.FILING_STATUS,
  fieldId: F.FILING_STATUS,
  inputType: 'multiChoice',
  title: 'Filing status',
  rightImageSource: assetIndex.downHollowArrow,
} satisfies EditorFieldSpec;

/**
 * The first two entries share one question: both names are parts of a single legal-name answer,
 * told apart only by fieldId.
 */
export const SPOUSE: EditorFieldSpec[] = [
  {
    questionId: Q.SPOUSE_LEGAL_NAME,
    fieldId: F.FIRST_NAME,
    inputType: 'textInput',
    title: 'Spouse first name',
    placeholder: 'Ex: Sam D.',
  },
  {
    questionId: Q.SPOUSE_LEGAL_NAME,
    fieldId: F.LAST_NAME,
    inputType: 'textInput',
    title: 'Spouse last name',
    placeholder: 'Ex: Miller',
  },
  {
    questionId: Q.SPOUSE_SSN,
    fieldId: F.SPOUSE_SSN,
    inputType: 'textInput',
    type: INPUT_TYPE.SSN,
    title: 'Spouse Social Security number',
    placeholder: 'Ex: 123-45-6789',
    errorMessage: 'Please enter the correct SSN',
  },
  {
    questionId: Q.SPOUSE_EMAIL,
    fieldId: F.SPOUSE_EMAIL,
    inputType: 'textInput',
    title: 'Spouse e-mail address',
    placeholder: 'Enter spouse email ID',
    errorMessage: 'Please check the email format!',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
  {
    questionId: Q.SPOUSE_DOB,
    fieldId: F.SPOUSE_DOB,
    inputType: 'date',
    title: 'Spouse date of birth',
    placeholder: 'Select',
    displayFormat: 'yyyy-MM-dd',
  },
];

export const HAS_DEPENDENTS = {
  questionId: Q.DEPENDENT,
  fieldId: F.DEPENDENT,
  inputType: 'binaryRadio',
  title: 'Do you have any dependents?',
} satisfies EditorFieldSpec;
