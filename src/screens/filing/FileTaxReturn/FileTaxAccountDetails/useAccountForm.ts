import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { checkEmptyField } from '@/constants/helpers/attribution';
import {
  getFormattedPhoneNumberUS,
  isPhoneNumberInSupportedFormatUS,
} from '@/constants/helpers/formats';
import { leadTo } from '@/kit/TextInputBox';
import { BANK_DETAILS_FIELD_ID as ID, isAccountComplete } from '../data/payments';
import type { AccountDetails } from '../FileTaxReturnContext';

type AccountForm = AccountDetails & { [ID.CONFIRM_ACCOUNT_NUMBER]: string };
export type AccountField = keyof AccountForm;

const ROUTING_DIGITS = 9;
const LEAST_ACCOUNT_DIGITS = 6;

const isShort = (text: string, length: number) => text !== '' && text.length < length;

/** In the order in which the fields stand on the screen. */
const findErrors = (form: AccountForm): Record<AccountField, boolean> => ({
  [ID.ACCOUNT_NUMBER]: isShort(form.account_number, LEAST_ACCOUNT_DIGITS),
  [ID.CONFIRM_ACCOUNT_NUMBER]:
    form.confirm_account_number !== '' && form.confirm_account_number !== form.account_number,
  [ID.ROUTING_NUMBER]: isShort(form.routing_number, ROUTING_DIGITS),
  [ID.PHONE_NUMBER]: !isPhoneNumberInSupportedFormatUS(form.phone_number),
  [ID.ACCOUNT_TYPE]: false,
});

const ACCOUNT_NUMBERS: AccountField[] = [ID.ACCOUNT_NUMBER, ID.CONFIRM_ACCOUNT_NUMBER];

const MOST_DIGITS: Partial<Record<AccountField, number>> = {
  [ID.ROUTING_NUMBER]: ROUTING_DIGITS,
  [ID.ACCOUNT_NUMBER]: 17,
  [ID.CONFIRM_ACCOUNT_NUMBER]: 17,
};

/** A number that is too long is refused: cut at its end it would be that of another account. */
const typedInto = (field: AccountField, typed: string, before: string) => {
  const most = MOST_DIGITS[field];
  if (most === undefined) return typed;
  const digits = typed.replace(/\D/g, '');
  return digits.length > most ? before : digits;
};

const formOf = (details: AccountDetails): AccountForm => ({
  routing_number: details.routing_number ?? '',
  account_number: details.account_number ?? '',
  confirm_account_number: '',
  phone_number: getFormattedPhoneNumberUS(details.phone_number),
  account_type: details.account_type ?? '',
});

/** The bank account as it is typed; a field is checked when it is left, and all before sending. */
export const useAccountForm = (details: AccountDetails) => {
  const [typed, setForm] = useState(() => formOf(details));
  // What an earlier form has sent may be stored while this one is open.
  const form = isAccountComplete(details) ? formOf(details) : typed;
  const [errors, setErrors] = useState<Partial<Record<AccountField, boolean>>>({});
  const hasErrors = Object.values(errors).some(Boolean);
  const inputs = useRef<Partial<Record<AccountField, TextInput | null>>>({}).current;
  return {
    form,
    errors,
    isReady: !hasErrors && !checkEmptyField(form),
    edit: (field: AccountField, text: string) =>
      setForm((before) => ({ ...before, [field]: typedInto(field, text, before[field]) })),
    leave: (field: AccountField) => {
      const found = findErrors(form);
      const checked = ACCOUNT_NUMBERS.includes(field) ? ACCOUNT_NUMBERS : [field];
      const changes = Object.fromEntries(checked.map((one) => [one, found[one]]));
      setErrors((before) => ({ ...before, ...changes }));
    },
    register: (field: AccountField, input: TextInput | null) => {
      inputs[field] = input;
    },
    /** Whether all is right, also in the field that is still in use. Leads to the first that is not. */
    check: () => {
      const found = findErrors(form);
      setErrors(found);
      const wrong = (Object.keys(found) as AccountField[]).find((field) => found[field]);
      if (wrong) leadTo(inputs[wrong]);
      return !wrong;
    },
  };
};
