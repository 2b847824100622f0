/*
 * Lets the user pick a date or time with the platform's picker, shown as a dialog or in a bottom
 * sheet with Cancel and OK. Both forms start from the draft in `current`. The sheet changes only
 * that draft until OK passes it to `pick`, while a dialog's choice goes to `pick` at once. Nothing
 * here hides the picker: the owner must lower `isVisible` when `onChange` is called.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type DatePickerMode,
  isDialog,
  PlatformDatePicker,
  type PlatformDatePickerProps,
} from '@/platform/datePicker';
import { isIOS } from '@/platform/device';
import { DynamicBottomSheet } from '../BottomSheet';
import { Touchable } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';

export type CustomDatePickerProps = {
  isVisible: boolean;
  value?: Date | null;
  mode?: DatePickerMode;
  /** The picking has ended, with or without a date; `isSet` is true on Android. */
  onChange: (date?: Date | null, isSet?: boolean) => void;
  DateTimePickerProps?: Partial<PlatformDatePickerProps>;
};

const MINUTES_STEP = 5;

const startFrom = (value?: Date | null) => {
  // A copy, so on iOS a confirmed date is a different object from `value`, while a cancel hands
  // back `value` itself.
  if (value) return new Date(value);
  const now = new Date();
  // Minute 58 gives 12 steps, so 60, which `setMinutes` carries into the next hour; the seconds
  // stay.
  now.setMinutes(Math.round(now.getMinutes() / MINUTES_STEP) * MINUTES_STEP);
  return now;
};

/** A time alone means today; a day alone keeps the present time of day. */
const completed = (picked: Date, mode: DatePickerMode) => {
  const date = new Date();
  if (mode === 'datetime') return picked;
  // Year, month and day are set in one call: on January 31, setting February alone would roll over
  // into March.
  if (mode === 'time') date.setHours(picked.getHours(), picked.getMinutes(), picked.getSeconds());
  else date.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate());
  return date;
};

export const CustomDatePicker = (props: CustomDatePickerProps) => {
  const { isVisible, value, mode = 'date', onChange, DateTimePickerProps } = props;
  const [current, setCurrent] = useState(() => startFrom(value));
  const given = value?.getTime();
  const [lastGiven, setLastGiven] = useState(given);
  // Times are compared, since an owner may build an equal Date on each render. `Object.is` also
  // finds NaN equal to itself, so an invalid date cannot cause endless renders.
  if (!Object.is(given, lastGiven)) {
    setLastGiven(given);
    setCurrent(startFrom(value));
  }
  if (!isVisible) return null;

  const pick = (date: Date) => {
    if (isIOS) return onChange(date);
    const result = completed(date, mode);
    setCurrent(result);
    onChange(result, true);
  };
  const cancel = () => (isIOS ? onChange(value) : onChange(undefined, true));

  if (isDialog) {
    return (
      <PlatformDatePicker
        value={current}
        mode={mode}
        onPick={pick}
        onDismiss={cancel}
        {...DateTimePickerProps}
      />
    );
  }
  return (
    <DynamicBottomSheet isVisible portalName="datePicker" onClose={cancel}>
      <PlatformDatePicker
        value={current}
        mode={mode}
        onPick={setCurrent}
        {...DateTimePickerProps}
      />
      <View style={pickerStyles.buttons}>
        <Touchable style={pickerStyles.button} title="Cancel" onPress={cancel}>
          <Text>Cancel</Text>
        </Touchable>
        <Touchable style={pickerStyles.button} title="OK" onPress={() => pick(current)}>
          <Text color={themeColor.velmorGreen}>OK</Text>
        </Touchable>
      </View>
    </DynamicBottomSheet>
  );
};

const pickerStyles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 16 },
  button: { paddingVertical: 12, paddingHorizontal: 24 },
});
