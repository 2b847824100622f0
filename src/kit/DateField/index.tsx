import { isValid } from 'date-fns';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import type { PlatformDatePickerProps } from '@/platform/datePicker';
import { Touchable } from '../Buttons';
import { CustomDatePicker, type CustomDatePickerProps } from '../DatePicker/CustomDatePicker';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';

type FieldProps = {
  date: Date;
  /** Hears of a confirmed date only. */
  setDate: (date: Date) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Today is the latest date that can be chosen, unless a `maximumDate` is named here. */
  datePickerProps?: Partial<PlatformDatePickerProps>;
};

type PlatformPickerProps = {
  isPlatformPicker: true;
  isTime?: boolean;
  platformPickerProps: CustomDatePickerProps;
};

export type DatePickerProps = (FieldProps & { isPlatformPicker?: false }) | PlatformPickerProps;

const Field = ({ date, setDate, containerStyle, datePickerProps }: FieldProps) => {
  const [isPicking, setIsPicking] = useState(false);
  const day = isValid(date) ? date : undefined;
  return (
    <>
      <Touchable onPress={() => setIsPicking(true)} style={[styles.box, containerStyle]}>
        <Text style={styles.date}>
          {day ? getFormattedDateTimeValue(day, 'MM / dd / yyyy') : 'MM / DD / YYYY'}
        </Text>
        <Icon type={Icon.TYPE.CALENDAR} size={Icon.SIZES.S} color={themeColor.white} />
      </Touchable>
      {isPicking ? (
        <CustomDatePicker
          isVisible
          value={day}
          onChange={(picked) => {
            setIsPicking(false);
            // A cancelled picker hands back the very date it was given.
            if (picked && picked !== day) setDate(picked);
          }}
          DateTimePickerProps={{ maximumDate: new Date(), ...datePickerProps }}
        />
      ) : null}
    </>
  );
};

/** A date, month first, whose owner keeps it; or the platform's picker alone, for a date or a time. */
export const DatePicker = (props: DatePickerProps) =>
  props.isPlatformPicker ? (
    <CustomDatePicker {...props.platformPickerProps} mode={props.isTime ? 'time' : 'date'} />
  ) : (
    <Field {...props} />
  );

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  date: { flex: 1 },
});
