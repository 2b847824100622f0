/*
 * Shows a date that its owner keeps as text, and opens `CustomDatePicker` to change it. The text
 * is read into a Date for display and for the picker, and a picked Date goes back to the owner as
 * text. The field itself remembers only whether the picker is open, so a new date appears once the
 * owner passes it in as `value`.
 */
import { isValid } from 'date-fns';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import type { DatePickerMode } from '@/platform/datePicker';
import { Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { CustomDatePicker } from './CustomDatePicker';

export type DatePickerProps = {
  /** "yyyy-MM-dd", with or without a time. */
  value?: string | null;
  onChange?: (date: string) => void;
  /**
   * The pattern of the text given to `onChange`; the default holds the day alone, so a mode with a
   * time needs another.
   */
  format?: string;
  /**
   * The pattern shown in the field, which has no effect on what is reported.
   */
  displayFormat?: string;
  label?: string | null;
  placeholder?: string;
  disabled?: boolean;
  mode?: DatePickerMode;
  minimumDate?: Date;
  maximumDate?: Date;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Empty and unreadable texts both become undefined, so an invalid Date reaches neither the
 * formatter nor the picker.
 */
const readDate = (text?: string | null) => {
  const date = text ? getDateFromYYYYMMDD(text) : undefined;
  return isValid(date) ? date : undefined;
};

export const DatePicker = (props: DatePickerProps) => {
  const { value, onChange, label = 'Date', disabled = false, mode = 'date' } = props;
  const { format = 'yyyy-MM-dd', displayFormat = 'MMM dd, yyyy (EEEE)' } = props;
  const { placeholder = 'Eg: Feb 22, 2021 (Monday)', minimumDate, maximumDate } = props;
  const [isPicking, setIsPicking] = useState(false);
  const date = readDate(value);
  const shown = date && getFormattedDateTimeValue(date, displayFormat);
  // A null or empty label is left out on screen and in the spoken name, which otherwise reads like
  // "Date: Feb 22, 2021 (Monday)".
  return (
    <View style={{ opacity: disabled ? 0.5 : 1 }}>
      {label ? <Text style={fieldStyles.label}>{label}</Text> : null}
      <Touchable
        accessibilityLabel={[label, shown ?? placeholder].filter(Boolean).join(': ')}
        disabled={disabled}
        onPress={() => setIsPicking(true)}
        style={[fieldStyles.box, props.containerStyle]}
      >
        {shown ? (
          <Text style={fieldStyles.text}>{shown}</Text>
        ) : (
          <Text style={[fieldStyles.text, fieldStyles.placeholder]}>{placeholder}</Text>
        )}
        <Icon type={Icon.TYPE.CALENDAR} size={Icon.SIZES.S} color={themeColor.white} />
      </Touchable>
      <CustomDatePicker
        isVisible={isPicking}
        mode={mode}
        value={date}
        onChange={(picked) => {
          setIsPicking(false);
          // A dismissed Android dialog brings no date, and then the owner hears nothing.
          if (picked) onChange?.(getFormattedDateTimeValue(picked, format));
        }}
        DateTimePickerProps={{ minimumDate, maximumDate }}
      />
    </View>
  );
};

const fieldStyles = StyleSheet.create({
  label: { color: themeColor.silver, marginBottom: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  text: { flexShrink: 1 },
  placeholder: { color: themeColor.silver, lineHeight: 22 },
});
