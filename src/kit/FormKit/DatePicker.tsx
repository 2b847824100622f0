/*
 * Joins a read-only TextInput, which acts as a button, to a CustomDatePicker that it opens. The
 * owner keeps the date as text: value is read into a Date for both children, and a picked Date
 * goes back through onChange as text. The one state held here is whether the picker is open.
 */
import { isValid } from 'date-fns';
import { useState } from 'react';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { CustomDatePicker } from '../DatePicker/CustomDatePicker';
import { Icon } from '../Icon';
import { TextInput } from './TextInput';

export type DatePickerProps = {
  /** "yyyy-MM-dd" */
  value?: string | null;
  onChange?: (date: string) => void;
  /**
   * Shapes the text given to onChange; the field itself shows displayFormat.
   */
  format?: string;
  displayFormat?: string;
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  mode?: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  info?: string;
};

const CALENDAR = { type: Icon.TYPE.CALENDAR };

export const DatePicker = (props: DatePickerProps) => {
  const { value, onChange, format = 'yyyy-MM-dd', mode = 'date', disabled, info } = props;
  const { displayFormat = 'MMM dd, yyyy (EEEE)', label = 'Date' } = props;
  const { placeholder = 'Eg: Feb 22, 2021 (Monday)', minimumDate, maximumDate } = props;
  const [isOpen, setIsOpen] = useState(false);
  const read = value ? getDateFromYYYYMMDD(value) : undefined;
  // A date that does not exist, such as 2021-02-31, counts as none, so the field falls back to its
  // placeholder.
  const date = read && isValid(read) ? read : undefined;
  return (
    <>
      <TextInput
        label={label}
        info={info}
        placeholder={placeholder}
        editable={false}
        disabled={disabled}
        rightIcon={CALENDAR}
        value={date ? getFormattedDateTimeValue(date, displayFormat) : ''}
        onPress={() => setIsOpen(true)}
      />
      <CustomDatePicker
        isVisible={isOpen}
        mode={mode}
        value={date}
        onChange={(picked?: Date | null) => {
          // Closing comes first and happens on a dismissal too, which arrives without a date and
          // is not reported.
          setIsOpen(false);
          if (picked) onChange?.(getFormattedDateTimeValue(picked, format));
        }}
        DateTimePickerProps={{ minimumDate, maximumDate }}
      />
    </>
  );
};
