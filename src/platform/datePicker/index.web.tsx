/*
 * Shows the browser's input for a day, a time or both and reports choices through `onPick`.
 * `dateField` supplies the attributes and converts between text and date, while the input itself
 * holds the text.
 */
import { type ChangeEvent, type CSSProperties, useRef } from 'react';
import { themeColor } from '@/constants/themeColors';
import { dateField } from './dateField';
import type { PlatformDatePickerProps } from './types';

export type { DatePickerMode, PlatformDatePickerProps } from './types';

export const isDialog = false;

/** The browser's own field. It keeps what is being typed: half a date must not be put right. */
export const PlatformDatePicker = (props: PlatformDatePickerProps) => {
  const { value, mode, onPick, minimumDate, maximumDate } = props;
  const field = dateField(mode, { minimumDate, maximumDate });
  // The ref keeps the text of the first render, so a later `value` does not change what the field
  // shows.
  const first = useRef(field.write(value));
  const change = (event: ChangeEvent<HTMLInputElement>) => {
    // `value` fills in what the text lacks: 18:45 in time mode lands on the day of `value`.
    const date = field.read(event.target.value, value);
    if (date) onPick(date);
  };
  return (
    <input {...field.attributes} defaultValue={first.current} onChange={change} style={look} />
  );
};

const look: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 50,
  padding: '0 16px',
  border: `1px solid ${themeColor.black70}`,
  borderRadius: 8,
  backgroundColor: themeColor.black90,
  color: themeColor.white,
  colorScheme: 'dark',
  fontFamily: 'Inter-Regular',
  fontSize: 16,
};
