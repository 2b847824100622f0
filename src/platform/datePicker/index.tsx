import DateTimePicker from '@react-native-community/datetimepicker';
import { type ComponentProps, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useEffectEvent } from '../effectEvent';
import type { PlatformDatePickerProps } from './types';

export type { DatePickerMode, PlatformDatePickerProps } from './types';

/** Whether the picker is a dialog with buttons of its own, and not a part of the page. */
export const isDialog = Platform.OS === 'android';

type Settings = Partial<ComponentProps<typeof DateTimePicker>>;

const look = {
  display: 'spinner',
  themeVariant: 'light',
  textColor: 'white',
  minuteInterval: 5,
} as const;

const Spinner = ({ mode, onPick, onDismiss: _never, ...others }: PlatformDatePickerProps) => (
  <DateTimePicker
    {...(look as Settings)}
    style={spinnerStyles.wheels}
    {...others}
    mode={mode as 'date'}
    onValueChange={(_event, date) => onPick(date)}
  />
);

/** The system asks for a day or a time, so for both it is asked twice. */
const Dialog = ({ value, mode, onPick, onDismiss, ...others }: PlatformDatePickerProps) => {
  const [day, setDay] = useState<Date>();
  const asked = mode === 'datetime' ? (day ? 'time' : 'date') : mode;
  // The dialog opens anew for a new handler.
  const answer = useEffectEvent((_event: unknown, date: Date) => {
    if (mode === 'datetime' && !day) setDay(date);
    else onPick(date);
  });
  const dismiss = useEffectEvent(() => onDismiss?.());
  return (
    <DateTimePicker
      {...(look as Settings)}
      {...others}
      onValueChange={answer}
      onDismiss={dismiss}
      value={day ?? value}
      mode={asked}
    />
  );
};

export const PlatformDatePicker = isDialog ? Dialog : Spinner;

const spinnerStyles = StyleSheet.create({ wheels: { width: '100%', alignSelf: 'center' } });
