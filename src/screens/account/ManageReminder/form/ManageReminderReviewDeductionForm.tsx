/*
 * Shows the routine as a sentence whose gaps are fields, and opens a sheet or the time picker to
 * fill them. The form state and the open sheet both live in useRoutineForm; this screen draws them
 * and sends the chosen time back. Next stays disabled until the form is filled, then hands it to
 * the screen that commits to the routine.
 */
import { roundToNearestMinutes } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { capitalizeText, isStateFullyFilled } from '@/constants/helpers/attribution';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { DatePicker } from '@/kit/DateField';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { UserInput } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { type FormField, manageReminderExpenseHabitFallbackTexts } from '../data/form';
import { useCustomHabits } from '../habits/useCustomHabits';
import { FormPicture } from './FormPicture';
import { fieldText } from './fieldText';
import { logChoice } from './logChoice';
import { RoutineSheet } from './RoutineSheet';
import { useRoutineForm } from './useRoutineForm';

/** Asks for the habit, the day and the time of a routine; one that stands can change all of it. */
export const ManageReminderReviewDeductionForm = ({
  navigation,
  route: { params },
}: ScreenProps<'velmor.ManageReminder.ReviewDeductionForm'>) => {
  // Unlike the steps before, this screen cannot open without params: the initial form is read from
  // them at once.
  const routine = useRoutineForm(params.manageReminderExpenseHabitFormInitialState);
  // Kept here and not in the sheet, which draws its contents only while they are asked for.
  const [customHabits, setCustomHabits] = useCustomHabits();
  const goBack = useGoBack();
  const { form, isEdit, sheet, isOpen, open } = routine;

  const goOn = () => {
    routine.stay();
    navigation.navigate('velmor.ManageReminder.ActionScreen', {
      actionScreenType: 'commitToRoutine',
      manageReminderExpenseHabitFormInitialState: form,
      fallBack: params.fallBack,
    });
  };

  // Takes the result of the time picker, where no time means that it was closed without a choice.
  const handleHideCalendar = (time?: Date | null) => {
    if (!time) return routine.cancel();
    // The log gets the time as picked and the form the rounded one: 19:32 is logged, 19:30 is
    // kept. Rounding down also means 19:59 becomes 19:55 and never slips into the next hour.
    logChoice('ReminderTimeSelect', { reminderTime: time });
    // Not every phone's clock has the steps in which the time is shown.
    const payload = roundToNearestMinutes(time, { nearestTo: 5, roundingMethod: 'floor' });
    // The time is the last question, so no next sheet is named.
    routine.confirm({ type: 'around', payload });
  };

  // The name of the field doubles as its title, which lets the screen read on as 'after', 'on',
  // 'around'. An empty answer leaves the placeholder to show, such as 'Select date'.
  const renderTextBox = (field: Exclude<FormField, 'frequency'>, enabled: boolean) => (
    <UserInput
      inputType="multiChoice"
      id={field}
      title={field}
      answer={fieldText(field, form)}
      placeholder={manageReminderExpenseHabitFallbackTexts[field]}
      disabled={!enabled}
      editField={() => open(field)}
      textProps={{ numberOfLines: 2 }}
      inputContainerStyle={styles.field}
    />
  );

  // The fields open in order: the day needs a habit and the time needs a day. Frequency gets a
  // field of its own only when a routine is edited; otherwise it was chosen one step before and
  // stands in the heading alone. The time picker is drawn beside RoutineSheet because that sheet
  // stays closed for 'around'.
  return (
    <VelmorScreen
      withBack
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonDisabled={!isStateFullyFilled(form)}
      primaryButtonOnPress={goOn}
      scrollableChildren
    >
      <FormPicture />
      <View style={styles.form}>
        <Text type="L" accessibilityRole="header">
          I will review possible deductions{' '}
          <Text type="L" fontWeight="Bold">
            {capitalizeText(form.frequency).toLowerCase()}
          </Text>
        </Text>
        {isEdit ? (
          <UserInput
            inputType="multiChoice"
            id="frequency"
            title="I will review expenses"
            answer={fieldText('frequency', form)}
            editField={() => open('frequency')}
          />
        ) : null}
        {renderTextBox('after', true)}
        {renderTextBox('on', form.after !== '')}
        {renderTextBox('around', form.on !== '')}
      </View>
      <RoutineSheet
        routine={routine}
        customHabits={customHabits}
        setCustomHabits={setCustomHabits}
      />
      {isOpen && sheet === 'around' ? (
        <DatePicker
          isPlatformPicker
          isTime
          platformPickerProps={{
            isVisible: true,
            value: form.around,
            onChange: handleHideCalendar,
          }}
        />
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16, paddingBottom: 24 },
  // Two days of a month may take two lines.
  field: { height: 'auto', minHeight: 50, paddingVertical: 8 },
});
