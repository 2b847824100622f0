import type { TextInputProps } from 'react-native';
import {
  formatEIN,
  formatSSN,
  formatZipCode,
  getFormattedPhoneNumberUS,
} from '@/constants/helpers/formats';
import { removeCommasFromAmount } from '@/constants/helpers/money';
import { getFormattedAmount, getFormattedNumber } from './formats';
import { TYPED_BY_HAND } from './keepCaret';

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
  isLeftIcon?: boolean;
  /** Amounts only: digits kept before the point. */
  maxNumber?: number;
  /** Numbers only: digits kept behind the point; 0 for what is counted. All of them by default. */
  maxDecimals?: number;
};

type Limits = { maxNumber: number; maxDecimals: number };

const textOf = (value: InputValue) => (value == null ? '' : String(value));

const withWholePartOf = (text: string, { maxNumber }: Limits) => {
  const [whole, fraction] = removeCommasFromAmount(text).split('.');
  const kept = whole.slice(0, maxNumber);
  return fraction === undefined ? kept : `${kept}.${fraction}`;
};

const withDecimalsOf = (text: string, { maxDecimals }: Limits) => {
  const point = text.indexOf('.');
  return point < 0 ? text : text.slice(0, point + 1 + maxDecimals);
};

const numberOrEmpty = (typed: string, limits: Limits) => {
  const text = removeCommasFromAmount(withDecimalsOf(getFormattedNumber(typed), limits));
  return text === '' ? '' : Number(text);
};

/** From the digits alone: after a change in the middle, the hyphens stand at the wrong places. */
const masked = (format: (text: string) => string) => (text: string) =>
  format(text.replace(/\D/g, ''));

type Kind = {
  shown?: (value: string, limits: Limits) => string;
  reported?: (typed: string, limits: Limits) => string | number;
  /** What is reported loses "1." on the way to "1.5", so the field remembers it. */
  isRemembered?: boolean;
  /** The characters among which the caret keeps its place. */
  typedByHand: RegExp;
  keyboardType: TextInputProps['keyboardType'];
  maxLength?: number;
  isLeftIcon?: boolean;
};

const { AMOUNT, MASK } = TYPED_BY_HAND;

const kinds: Partial<Record<InputType, Kind>> = {
  CURRENCY: {
    shown: (value, limits) => getFormattedAmount(withWholePartOf(value, limits)),
    reported: (typed, limits) => withWholePartOf(getFormattedAmount(typed), limits),
    typedByHand: AMOUNT,
    keyboardType: 'decimal-pad',
    isLeftIcon: true,
  },
  NUMBER: {
    shown: (value, limits) => withDecimalsOf(getFormattedNumber(value), limits),
    reported: numberOrEmpty,
    isRemembered: true,
    typedByHand: AMOUNT,
    keyboardType: 'number-pad',
    maxLength: 21,
  },
  SSN: {
    shown: masked(formatSSN),
    typedByHand: MASK,
    keyboardType: 'number-pad',
    maxLength: 11,
  },
  EIN: {
    shown: masked(formatEIN),
    typedByHand: MASK,
    keyboardType: 'number-pad',
    maxLength: 10,
  },
  ZIP: {
    shown: masked(formatZipCode),
    reported: masked(formatZipCode),
    typedByHand: MASK,
    keyboardType: 'number-pad',
    maxLength: 10,
  },
  PHONE_NUMBER: {
    reported: getFormattedPhoneNumberUS,
    typedByHand: MASK,
    keyboardType: 'number-pad',
    maxLength: 14,
  },
};

export const typedByHandIn = (type?: InputType) => type && kinds[type]?.typedByHand;

/**
 * Fills in what the kind of input decides; what the caller gives for keyboard and length wins.
 * `typed` is the text of the field while it is being typed into.
 */
export const getTextInputBoxPropsFromType = <P extends TypedProps>(props: P, typed?: string): P => {
  const kind = props.type && kinds[props.type];
  if (!kind) return props;
  const { value, onChangeText, maxNumber = 8, maxDecimals = Number.POSITIVE_INFINITY } = props;
  const limits = { maxNumber, maxDecimals };
  const { shown, reported } = kind;
  const stands = (text?: string): text is string =>
    kind.isRemembered === true &&
    text !== undefined &&
    textOf(reported?.(text, limits)) === textOf(value);
  return {
    ...props,
    value: shown ? shown(stands(typed) ? typed : textOf(value), limits) : value,
    onChangeText: (text: string) => onChangeText?.(reported ? reported(text, limits) : text),
    keyboardType: props.keyboardType ?? (props.maxDecimals ? 'decimal-pad' : kind.keyboardType),
    maxLength: props.maxLength ?? kind.maxLength,
    isLeftIcon: props.isLeftIcon ?? kind.isLeftIcon,
  };
};
