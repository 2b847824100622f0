/*
 * Lists the inputs about the person: the shared name and SSN entries first, then the phone number.
 * The address inputs are built in the editor instead.
 */
import { FIELD_ID as F, TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import { NAME_AND_SSN } from '@/shared/TaxProfile';
import type { EditorFieldSpec } from '../shared';

export const PERSON: EditorFieldSpec[] = [
  ...NAME_AND_SSN,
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
