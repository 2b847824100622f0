import type { TextInputProps } from 'react-native';
import {
  formatEIN,
  formatSSN,
  formatZipCode,
  getFormattedPhoneNumberUS,
  getNationalDigitsUS,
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
  /** Of the text as it is shown, with all that separates digits. */
  maxLength?: number;
  isLeftIcon?: boolean;
  /** Amounts only: digits kept before the point. */
  maxNumber?: number;
  /** Numbers only: digits kept behind the point; 0 for what is counted. All of them by default. */
  maxDecimals?: number;
};

type Limits = { maxNumber: number; maxDecimals: number; maxLength: number };

const textOf = (value: InputValue) => (value == null ? '' : String(value));

const withWholePartOf = (text: string, { maxNumber }: Limits) => {
  const [whole, fraction] = removeCommasFromAmount(text).split('.');
  const kept = whole.slice(0, maxNumber);
  return fraction === undefined ? kept : `${kept}.${fraction}`;
};

/** Without what stands around a copied amount, such as a dollar sign. */
const amountIn = (text: string) => text.replace(/^[^\d.-]+|[^\d.]+$/g, '');

const withDecimalsOf = (text: string, { maxDecimals }: Limits) => {
  const point = text.indexOf('.');
  return point < 0 ? text : text.slice(0, point + 1 + maxDecimals);
};

// What has no room, or is no number, is refused. Cut at its end it would be another number.

const readAmount = (typed: string, limits: Limits) => {
  const amount = amountIn(typed);
  const text = getFormattedAmount(amount);
  const plain = removeCommasFromAmount(text);
  const fits = text.length <= limits.maxLength && withWholePartOf(plain, limits) === plain;
  return fits && (text !== '' || amount === '') ? plain : undefined;
};

const readNumber = (typed: string, limits: Limits) => {
  const number = amountIn(typed);
  if (number === '') return '';
  const text = withDecimalsOf(getFormattedNumber(number), limits);
  return text === '' || text.length > limits.maxLength
    ? undefined
    : Number(removeCommasFromAmount(text));
};

const digitsIn = (text: string) => text.replace(/\D/g, '');

/** From the digits alone: after a change in the middle, the hyphens stand at the wrong places. */
const masked = (format: (text: string) => string) => (text: string) => format(digitsIn(text));

const upToNineDigits = (typed: string) => (digitsIn(typed).length > 9 ? undefined : typed);

type Kind = {
  shown?: (value: string, limits: Limits) => string;
  /** Nothing when the typed text is refused: the field then keeps its value. */
  read: (typed: string, limits: Limits) => string | number | undefined;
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
    read: readAmount,
    typedByHand: AMOUNT,
    keyboardType: 'decimal-pad',
    isLeftIcon: true,
  },
  NUMBER: {
    shown: (value, limits) => withDecimalsOf(getFormattedNumber(amountIn(value)), limits),
    read: readNumber,
    isRemembered: true,
    typedByHand: AMOUNT,
    keyboardType: 'number-pad',
    maxLength: 21,
  },
  SSN: {
    shown: masked(formatSSN),
    read: upToNineDigits,
    typedByHand: MASK,
    keyboardType: 'number-pad',
  },
  EIN: {
    shown: masked(formatEIN),
    read: upToNineDigits,
    typedByHand: MASK,
    keyboardType: 'number-pad',
  },
  ZIP: {
    shown: masked(formatZipCode),
    read: (typed) => upToNineDigits(typed) && masked(formatZipCode)(typed),
    typedByHand: MASK,
    keyboardType: 'number-pad',
  },
  PHONE_NUMBER: {
    read: (typed) =>
      getNationalDigitsUS(typed).length > 10 ? undefined : getFormattedPhoneNumberUS(typed),
    typedByHand: MASK,
    keyboardType: 'number-pad',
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
  const { maxLength = kind.maxLength ?? Number.POSITIVE_INFINITY } = props;
  const limits = { maxNumber, maxDecimals, maxLength };
  const { shown = (text) => text, read } = kind;
  const stands = (text?: string): text is string => {
    if (!kind.isRemembered || text === undefined) return false;
    const number = read(text, limits);
    return number !== undefined && textOf(number) === textOf(value);
  };
  const held = shown(textOf(value), limits);
  return {
    ...props,
    value: stands(typed) ? shown(typed, limits) : held,
    onChangeText: (text: string) => onChangeText?.(read(text, limits) ?? read(held, limits)),
    keyboardType: props.keyboardType ?? (props.maxDecimals ? 'decimal-pad' : kind.keyboardType),
    // The field would cut a pasted text before anybody has read it.
    maxLength: undefined,
    isLeftIcon: props.isLeftIcon ?? kind.isLeftIcon,
  };
};
