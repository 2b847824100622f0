/*
 * Lets the user type an amount while the owner deals in numbers. The text is kept here, because a
 * number cannot hold a half-typed entry such as "1.". Typed and given amounts both go through
 * `take`, which updates the text and reports the amount.
 */
import { memo, useEffect, useRef, useState } from 'react';
import type { TextInput as PlatformTextInput } from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';
import { Icon } from '../Icon';
import type { Size } from '../styles/commonStyles';
import { keepCaret, TYPED_BY_HAND } from '../TextInputBox/keepCaret';
import { themeColor } from '../theme';
import { type AmountEntry, amountText, readGivenAmount, readTypedAmount } from './amountText';
import { TextInput } from './TextInput';

export type CurrencyInputProps = {
  value?: number | null;
  onChange?: (amount: number) => void;
  minValue?: number | null;
  maxValue?: number | null;
  placeholder?: string;
  size?: Size;
  label?: string;
  /** What screen readers call a field without a label. */
  accessibilityLabel?: string;
};

const DOLLAR = { type: Icon.TYPE.DOLLAR, color: themeColor.white };

const BaseCurrencyInput = (props: CurrencyInputProps) => {
  const { value, onChange, minValue, maxValue, placeholder, size, label } = props;
  const [text, setText] = useState(() => amountText(value));
  // The amount the owner is known to have; it starts as `value`, so mounting reports nothing.
  const reported = useRef(value);
  const input = useRef<PlatformTextInput>(null);

  const take = (entry: AmountEntry | undefined) => {
    if (!entry) return;
    setText(entry.text);
    // The text can change without an amount to report.
    if (entry.amount === undefined) return;
    // Noted before the owner hears of it, so that when the amount returns as `value` the effect
    // leaves the typed text alone.
    reported.current = entry.amount;
    onChange?.(entry.amount);
  };

  const takeOver = useEffectEvent(() => {
    if (value !== reported.current) take(readGivenAmount(value, { minValue, maxValue }));
  });
  useEffect(() => takeOver(), [value]);

  return (
    <TextInput
      ref={input}
      label={label}
      accessibilityLabel={props.accessibilityLabel}
      placeholder={placeholder}
      size={size}
      keyboardType="decimal-pad"
      leftIcon={DOLLAR}
      value={text}
      onChange={(typed) => {
        keepCaret(input.current, TYPED_BY_HAND.AMOUNT);
        take(readTypedAmount(typed, text, { minValue, maxValue }));
      }}
    />
  );
};

export const CurrencyInput = memo(BaseCurrencyInput);
