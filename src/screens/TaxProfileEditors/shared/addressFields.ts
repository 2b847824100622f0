/*
 * Builds the inputs of an address for whichever question asks for one. The caller supplies the
 * question id, the example for the street and the function that opens the choice of a state.
 */
import { assetIndex } from '@/assets/images';
import { INPUT_TYPE } from '@/common/TextInputBox';
import { FIELD_ID as F } from '@/constants/taxProfileVocabulary';
import type { EditorFieldSpec } from './types';

/**
 * All five entries carry the same `questionId` and differ by `fieldId`. Four are typed in; the
 * state is a choice, so it gets `editState` as its `editField`. Each call returns a new array.
 */
export const getAddressFields = (
  questionId: number,
  { streetPlaceholder, editState }: { streetPlaceholder: string; editState: () => void },
): EditorFieldSpec[] => [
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
