/*
 * Shows a day as a pressable row and opens a date picker on it. The day travels as "yyyy-MM-dd"
 * text in both directions and is turned into a date only for the picker and for display. The one
 * state kept here is whether the picker is open; a picked day goes to `setDate` and is seen once
 * the caller passes it back as `date`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getDateFromYYYYMMDD, getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { Touchable } from '@/kit/Buttons';
import { CustomDatePicker } from '@/kit/DatePicker/CustomDatePicker';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  /** "yyyy-MM-dd": shown, and offered first by the picker. */
  date: string;
  /**
   * Not called when the picker is cancelled, so an unanswered date stays unanswered.
   */
  setDate: (date: string) => void;
  /** Nothing has been picked yet. */
  showPlaceholder: boolean;
  isEdit?: boolean;
  from_plaid?: boolean;
};

/** The first day of a loan. `isEdit` and `from_plaid` lock it. */
export const StartDate = (props: Props) => {
  const { date, setDate, showPlaceholder, isEdit = false, from_plaid = false } = props;
  const [isPicking, setIsPicking] = useState(false);
  const isLocked = isEdit || from_plaid;
  // `onChange` compares the picked date with this one by identity, so the picker must be given
  // this very object and not an equal copy.
  const day = getDateFromYYYYMMDD(date);
  // The placeholder hides a `date` that is still handed to the picker: with today as `date`, the
  // row shows no day, yet the picker opens on today.
  const text = showPlaceholder
    ? 'MM / DD / YYYY'
    : getFormattedDateTimeValue(day, 'MM / dd / yyyy');
  return (
    <>
      <Touchable
        accessibilityLabel={`Start date: ${text}`}
        disabled={isLocked}
        onPress={() => setIsPicking(true)}
        style={[styles.row, isLocked && styles.locked]}
      >
        <Text color={showPlaceholder ? themeColor.silver : themeColor.white}>{text}</Text>
        <Icon type={Icon.TYPE.CALENDAR} size={Icon.SIZES.S} color={themeColor.white} />
      </Touchable>
      <CustomDatePicker
        isVisible={isPicking}
        value={day}
        onChange={(picked) => {
          // Comes before the check below, so that the picker closes after a cancel as well as
          // after a choice.
          setIsPicking(false);
          // A cancelled picker hands back the very date it was given.
          if (picked && picked !== day) setDate(getFormattedDateTimeValue(picked, 'yyyy-MM-dd'));
        }}
        DateTimePickerProps={{ maximumDate: new Date() }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  locked: { opacity: 0.5 },
});
