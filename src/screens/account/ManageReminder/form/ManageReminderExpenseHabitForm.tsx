/*
 * Asks for the frequency and hands it to the form that asks for the rest. The choice stays in
 * local state, begins as WEEKLY and travels on inside a complete initial form whose other fields
 * are empty.
 */
import { useState } from 'react';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { VARIANT } from '@/kit/NavBar';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { manageReminderExpenseHabitFormInitialState } from '../data/form';
import { FormPicture } from './FormPicture';
import { logChoice } from './logChoice';
import { ReminderHabitOptions } from './ReminderHabitOptions';

/** The first step to a routine: how often it comes. */
export const ManageReminderExpenseHabitForm = ({
  navigation,
  route,
}: ScreenProps<'velmor.ManageReminder.ExpenseHabitForm'>) => {
  // Here shouldGoHomeOnBack only picks the look of the navigation bar and ends with this screen,
  // while fallBack is passed on.
  const { fallBack, shouldGoHomeOnBack } = route.params ?? {};
  const [frequency, setFrequency] = useState(manageReminderExpenseHabitFormInitialState.frequency);
  const goBack = useGoBack();

  const goOn = () => {
    // Logged on Next and not on each tap, so only the frequency the person goes on with is
    // reported.
    logChoice('ReminderFrequencySelect', { reminderReviewFrequency: frequency });
    navigation.navigate('velmor.ManageReminder.ReviewDeductionForm', {
      manageReminderExpenseHabitFormInitialState: {
        ...manageReminderExpenseHabitFormInitialState,
        frequency,
      },
      fallBack,
    });
  };

  return (
    <VelmorScreen
      navBarVariant={shouldGoHomeOnBack ? VARIANT.HOME : VARIANT.BACK}
      onBackPress={goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Next"
      primaryButtonOnPress={goOn}
      scrollableChildren
    >
      <FormPicture />
      <ReminderHabitOptions
        reminderReviewFrequency={frequency}
        onRadioButtonPressHandler={setFrequency}
      />
    </VelmorScreen>
  );
};
