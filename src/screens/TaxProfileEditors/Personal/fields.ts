/*
 * Describes as plain data the inputs for a person's name, Social Security number and phone number.
 * Each entry ties an input to the question and the field that its answer belongs to, along with
 * its texts and autofill hint.
 */
import { INPUT_TYPE } from '@/common/TextInputBox';
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import type { EditorFieldSpec } from '../shared';

/**
 * Both name inputs share the question `LEGAL_NAME`, so a question id alone doesn't identify an
 * entry; it takes the `fieldId` as well.
 */
export const PERSON: EditorFieldSpec[] = [
  {
    questionId: Q.LEGAL_NAME,
    fieldId: F.FIRST_NAME,
    inputType: 'textInput',
    title: "First name and middle initial (as it appears on last year's tax)",
    placeholder: 'Ex: Alex B.',
    autoComplete: 'given-name',
  },
  {
    questionId: Q.LEGAL_NAME,
    fieldId: F.LAST_NAME,
    inputType: 'textInput',
    title: 'Last name',
    placeholder: 'Ex: Miller',
    autoComplete: 'family-name',
  },
  {
    questionId: Q.SSN,
    fieldId: F.SSN,
    inputType: 'textInput',
    type: INPUT_TYPE.SSN,
    title: 'Social Security number',
    placeholder: 'Ex: 123-45-6789',
    errorMessage: 'Please enter the correct SSN',
    autoComplete: 'off',
  },
  {
    questionId: Q.PHONE_NUMBER,
    fieldId: F.PHONE_NUMBER,
    inputType: 'textInput',
    type: INPUT_TYPE.PHONE_NUMBER,
    title: 'Phone number',
    placeholder: 'Add here',
    errorMessage: 'Please enter the correct phone number',
    autoComplete: 'tel',
  },
];
