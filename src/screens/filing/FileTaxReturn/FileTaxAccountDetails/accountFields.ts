/*
 * Describes the inputs of the bank account form. The fixed parts of the text fields stand in a
 * table; getAccountFields joins them with the form's current values, errors and handlers and adds
 * the account type, which is picked from a sheet instead of typed. No state is kept here: edits
 * and blurs go straight back to useAccountForm.
 */
import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import { assetIndex } from '@/assets/images';
import { taxProfileEditStyles, type UserInputField } from '@/kit/Questions';
import { INPUT_TYPE } from '@/kit/TextInputBox';
import { ACCOUNT_TYPE, BANK_DETAILS_FIELD_ID as ID } from '../data/payments';
import type { AccountField, useAccountForm } from './useAccountForm';

/**
 * Shared by the number and its repetition, so both get the same keyboard, hint and hidden context
 * menu.
 */
const ACCOUNT_NUMBER = {
  keyboardType: 'number-pad',
  contextMenuHidden: true,
  placeholder: 'eg: 12345678901234',
} as const;

/**
 * The order here is the order on the screen and matches that in findErrors, which decides where a
 * failed check leads first. No maxLength is set: an input would cut a long number silently,
 * whereas the form refuses it.
 */
const TEXT_FIELDS = [
  {
    id: ID.ACCOUNT_NUMBER,
    title: 'Bank account number',
    errorMessage: 'Bank account number should have minimum 6 digits',
    ...ACCOUNT_NUMBER,
  },
  {
    id: ID.CONFIRM_ACCOUNT_NUMBER,
    title: 'Confirm bank account number',
    errorMessage: 'Bank account number not matching',
    ...ACCOUNT_NUMBER,
  },
  {
    id: ID.ROUTING_NUMBER,
    title: 'Routing number',
    errorMessage: 'Routing number should have 9 digits',
    keyboardType: 'number-pad',
    placeholder: 'eg: 123456789',
  },
  {
    id: ID.PHONE_NUMBER,
    title: 'Phone number',
    errorMessage: 'Please enter the correct phone number',
    type: INPUT_TYPE.PHONE_NUMBER,
    placeholder: 'eg: +1 202 555 0143',
    autoComplete: 'tel',
  },
] as const;

type Options = {
  /** What is stored already is only shown. */
  isReadOnly: boolean;
  /**
   * True for a stored account and also during a save, when the repeated number must still be
   * shown.
   */
  disabled: boolean;
  openTypes: () => void;
};

/**
 * A stored account leaves out the repeated number, which would be an empty field. The type is
 * shown by its text: the stored value is looked up in ACCOUNT_TYPE, and an unknown or empty one
 * gives undefined.
 */
export const getAccountFields = (
  { form, errors, edit, leave, register }: ReturnType<typeof useAccountForm>,
  { isReadOnly, disabled, openTypes }: Options,
): UserInputField[] => [
  ...TEXT_FIELDS.filter(({ id }) => !(isReadOnly && id === ID.CONFIRM_ACCOUNT_NUMBER)).map(
    (field): UserInputField & { ref: Ref<TextInput> } => ({
      ...field,
      // Hands the input to the form, so that a failed check can lead to it; React passes null when
      // the input is removed.
      ref: (input) => register(field.id, input),
      inputType: 'textInput',
      autoComplete: 'autoComplete' in field ? field.autoComplete : 'off',
      displayValue: form[field.id],
      isError: errors[field.id],
      disabled,
      containerStyle: { marginBottom: 24 },
      titleStyle: taxProfileEditStyles.inputOptionTitleStyle,
      // The form may turn the text down or strip it to digits, so the input shows displayValue and
      // not simply what was typed.
      onChangeText: (text: string) => edit(field.id, text),
      // Leaving a field is what checks it; while typing, an earlier error stays.
      onBlur: () => leave(field.id satisfies AccountField),
    }),
  ),
  {
    id: ID.ACCOUNT_TYPE,
    inputType: 'multiChoice',
    title: 'Account type',
    placeholder: 'eg: Checking',
    rightImageSource: assetIndex.downHollowArrow,
    answer: Object.values(ACCOUNT_TYPE).find(({ value }) => value === form.account_type)?.text,
    disabled,
    titleStyle: taxProfileEditStyles.inputOptionTitleStyle,
    editField: openTypes,
  },
];
