/*
 * Gives each kind of input its formatting, keyboard and length limit. The function at the end
 * looks the type up in a table and wraps the props: the value passes through `shown` on its way to
 * the field, and typed text through `reported` on its way to the caller. A missing type, or one
 * without a table entry such as TEXT, gets its props back untouched.
 */
import type { TextInputProps } from 'react-native';
import { removeCommasFromAmount } from '@/constants/helpers/money';
import {
  formatEIN,
  formatSSN,
  formatZipCode,
  getFormattedPhoneNumberUS,
} from '@/constants/helpers/shared';
import { getFormattedAmount, getFormattedNumber } from './formats';

export const INPUT_TYPE = {
  CURRENCY: 'CURRENCY',
  NUMBER: 'NUMBER',
  TEXT: 'TEXT',
  SSN: 'SSN',
  EIN: 'EIN',
  ZIP: 'ZIP',
  PHONE_NUMBER: 'PHONE_NUMBER',
} as const;
export type InputType = keyof typeof INPUT_TYPE;

export type InputValue = string | number | null | undefined;

export type TypedProps = {
  type?: InputType;
  value?: InputValue;
  // What arrives depends on `type`: a number for NUMBER, else a text.
  // biome-ignore lint/suspicious/noExplicitAny: callers name the one their `type` gives
  onChangeText?: (value: any) => void;
  keyboardType?: TextInputProps['keyboardType'];
  maxLength?: number;
  /**
   * An explicit false from the caller is kept, as just null and undefined fall back to the kind.
   */
  isLeftIcon?: boolean;
  /** Amounts only: digits kept before the point. */
  maxNumber?: number;
};

/**
 * The loose comparison catches null and undefined alike but keeps 0, which becomes "0".
 */
const textOf = (value: InputValue) => (value == null ? '' : String(value));

/**
 * With a limit of 8, "1234567890.5" becomes "12345678.5". "12." keeps its point because the
 * fraction is then empty, not undefined, so a user can go on typing decimals. Whatever follows a
 * second point is dropped.
 */
const withWholePartOf = (text: string, maxNumber: number) => {
  const [whole, fraction] = removeCommasFromAmount(text).split('.');
  const kept = whole.slice(0, maxNumber);
  return fraction === undefined ? kept : `${kept}.${fraction}`;
};

/**
 * An empty field is reported as '' because Number('') would turn it into 0.
 */
const numberOrEmpty = (typed: string) => {
  const text = removeCommasFromAmount(getFormattedNumber(typed));
  return text === '' ? '' : Number(text);
};

type Kind = {
  /**
   * Either function may be left out, and the text then passes unchanged in that direction.
   */
  shown?: (value: string, maxNumber: number) => string;
  reported?: (typed: string, maxNumber: number) => string | number;
  keyboardType: TextInputProps['keyboardType'];
  maxLength?: number;
  isLeftIcon?: boolean;
};

/**
 * SSN and EIN format just what is shown, so callers receive the text as typed. PHONE_NUMBER does
 * the reverse: the field shows the caller's value as it stands, so the formatted text has to be
 * stored. The limits count punctuation too: 123-45-6789 has 11 characters.
 */
const kinds: Partial<Record<InputType, Kind>> = {
  CURRENCY: {
    // Cutting comes before formatting here, so that characters added by the formatting do not use
    // up the limit.
    shown: (value, maxNumber) => getFormattedAmount(withWholePartOf(value, maxNumber)),
    // The order is reversed for the caller, who gets the shortened amount after its commas have
    // been removed.
    reported: (typed, maxNumber) => withWholePartOf(getFormattedAmount(typed), maxNumber),
    keyboardType: 'decimal-pad',
    isLeftIcon: true,
  },
  NUMBER: {
    shown: getFormattedNumber,
    reported: numberOrEmpty,
    keyboardType: 'number-pad',
    maxLength: 21,
  },
  SSN: { shown: formatSSN, keyboardType: 'number-pad', maxLength: 11 },
  EIN: { shown: formatEIN, keyboardType: 'number-pad', maxLength: 10 },
  ZIP: {
    shown: formatZipCode,
    reported: formatZipCode,
    keyboardType: 'number-pad',
    maxLength: 10,
  },
  PHONE_NUMBER: {
    reported: getFormattedPhoneNumberUS,
    keyboardType: 'number-pad',
    maxLength: 14,
  },
};

/** Fills in what the kind of input decides; what the caller gives for keyboard and length wins. */
export const getTextInputBoxPropsFromType = <P extends TypedProps>(props: P): P => {
  const kind = props.type && kinds[props.type];
  if (!kind) return props;
  const { value, onChangeText, maxNumber = 8 } = props;
  const { shown, reported } = kind;
  return {
    ...props,
    value: shown ? shown(textOf(value), maxNumber) : value,
    onChangeText: (typed: string) => onChangeText?.(reported ? reported(typed, maxNumber) : typed),
    keyboardType: props.keyboardType ?? kind.keyboardType,
    maxLength: props.maxLength ?? kind.maxLength,
    isLeftIcon: props.isLeftIcon ?? kind.isLeftIcon,
  };
};
