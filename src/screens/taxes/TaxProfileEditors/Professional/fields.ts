/*
 * Describes the rows of the professional form as plain data: which question and field each belongs
 * to, and its texts. The choice rows carry no handler, as the screen adds one that opens the
 * matching picker. The business rows depend only on whether the home address is in use.
 */
import {
  FIELD_ID as F,
  TAX_PROFILE_QUESTIONS as Q,
  SEPARATE_OFFICE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import type { EditorFieldSpec } from '../shared';

/**
 * Using satisfies checks every row against the field type and still keeps the exact keys, so the
 * screen can name a row such as CHOICES.profession.
 */
export const CHOICES = {
  workType: {
    questionId: Q.WORK_TYPE,
    fieldId: F.WORK_TYPE,
    inputType: 'multiChoice',
    title: 'Your work',
    placeholder: 'Select work type',
  },
  profession: {
    questionId: Q.PROFESSION,
    fieldId: F.PROFESSION,
    inputType: 'multiChoice',
    title: 'Your freelance profession',
    placeholder: 'Select profession',
  },
  separateOffice: {
    questionId: Q.SEPARATE_OFFICE,
    fieldId: F.SEPARATE_OFFICE,
    inputType: 'multiChoice',
    title: 'Do you have a separate office?',
    placeholder: 'Select one',
  },
} satisfies Record<string, EditorFieldSpec>;

/** Without a choice the field shows its placeholder. */
export const getOfficeText = (separateOffice: string) =>
  Object.values(SEPARATE_OFFICE_ANSWER).find(({ value }) => value === separateOffice)?.text ?? '';

/**
 * The three rows share one question id because they are parts of a single answer, told apart by
 * field id. The EIN row is in the list even for an unregistered business; hiding it is not decided
 * here.
 */
export const getBusinessFields = (isAtHome: boolean | null): EditorFieldSpec[] => [
  {
    questionId: Q.BUSINESS_DETAILS,
    fieldId: F.BUSINESS_NAME,
    inputType: 'textInput',
    title: 'Business name',
    placeholder: 'Ex: Miller Design',
  },
  {
    questionId: Q.BUSINESS_DETAILS,
    fieldId: F.BUSINESS_REGISTERED,
    inputType: 'binaryRadio',
    title: 'Is your business registered?',
  },
  {
    questionId: Q.BUSINESS_DETAILS,
    fieldId: F.EIN,
    inputType: 'textInput',
    type: INPUT_TYPE.EIN,
    title: 'Please provide your EIN',
    placeholder: 'Ex: 12-3456789',
    errorMessage: 'Please enter the correct EIN',
    // With the home address below there is nothing more to type.
    blurOnSubmit: isAtHome !== false,
  },
];
