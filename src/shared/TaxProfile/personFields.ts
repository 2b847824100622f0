import { assetIndex } from '@/assets/images';
import {
  FIELD_ID as F,
  type FieldId,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import type { UserInputField } from '@/kit/Questions';
import { INPUT_TYPE } from '@/kit/TextInputBox';

type RowOf<Field> = Field extends UserInputField
  ? Omit<Field, 'id'> & {
      questionId: number;
      fieldId: FieldId;
      /** The state or the place in the list, where the question has an answer for each. */
      uniqAnswerId?: string;
      /** Of the input; by default that of the field. */
      id?: string;
    }
  : never;

/** One row of a form. What it leaves out, value and handlers above all, the form adds. */
export type FieldSpec = RowOf<UserInputField>;

/** Who somebody is to the tax office. */
export const NAME_AND_SSN: readonly FieldSpec[] = [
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
];

export const getAddressFields = (
  questionId: number,
  { streetPlaceholder, editState }: { streetPlaceholder: string; editState: () => void },
): FieldSpec[] => [
  {
    questionId,
    fieldId: F.STREET_NUMBER,
    inputType: 'textInput',
    title: 'Number and street',
    placeholder: streetPlaceholder,
  },
  {
    questionId,
    fieldId: F.APARTMENT_NUMBER,
    inputType: 'textInput',
    title: 'Apartment/unit number',
    placeholder: 'If applicable',
  },
  {
    questionId,
    fieldId: F.CITY,
    inputType: 'textInput',
    title: 'City',
    placeholder: 'Enter here',
  },
  {
    questionId,
    fieldId: F.ZIP_CODE,
    inputType: 'textInput',
    type: INPUT_TYPE.ZIP,
    title: 'Zip code',
    placeholder: 'Enter here',
    errorMessage: 'Please enter valid zip code',
  },
  {
    questionId,
    fieldId: F.STATE,
    inputType: 'multiChoice',
    title: 'State of residence',
    placeholder: 'Select state',
    rightImageSource: assetIndex.downHollowArrow,
    editField: editState,
  },
];
