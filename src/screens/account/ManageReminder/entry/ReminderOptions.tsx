/*
 * Shows two rows, one for the expense review and one for income reminders, and logs each press
 * before it navigates. The review row has two targets, chosen by whether the store holds a routine
 * at the moment of the press.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { storedRoutine } from '@/services/reviewRoutine/routine';
import { ProfileTabButton } from '@/shared/ProfileTab';
import { getState } from '@/store/storeRef';

/**
 * The text serves both as the title of the row and as the text of the logged event, so a new title
 * also changes what is reported.
 */
const ROWS = {
  review: { short_desc: 'expense_review_reminder', text: 'Expense review reminder' },
  income: { short_desc: 'income_reminders', text: 'Income reminders' },
};

const log = (row: (typeof ROWS)[keyof typeof ROWS]) =>
  logClickEvent({ ...row, type: CLICK_EVENT_TYPE.TERTIARY });

/** What the app can remind of. */
export const ReminderOptions = ({ navigation }: ScreenProps<'ReminderOptions'>) => {
  const goBack = useGoBack();

  const openReviewReminder = () => {
    log(ROWS.review);
    // Read now: the routine may have arrived since the screen was drawn.
    const routine = storedRoutine(getState());
    // A stored routine is passed along as the initial form of the edit screen. Without one there
    // is nothing to edit, and the invitation to set one up opens instead.
    if (routine)
      navigation.push('velmor.ManageReminder.ActionScreen', {
        actionScreenType: 'editRoutine',
        manageReminderExpenseHabitFormInitialState: routine,
      });
    else navigation.push('velmor.ManageReminder.SetupMyReminder');
  };

  const openIncomeReminders = () => {
    log(ROWS.income);
    navigation.navigate('IncomeRemindersList');
  };

  return (
    <VelmorScreen withBack onBackPress={goBack} withoutLogo middleTitle="Manage Reminders">
      <View style={styles.rows}>
        <ProfileTabButton
          title={ROWS.review.text}
          icon="MANAGE_REMINDERS"
          onPress={openReviewReminder}
        />
        <ProfileTabButton
          title={ROWS.income.text}
          icon="MANAGE_REMINDERS"
          onPress={openIncomeReminders}
        />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ rows: { marginTop: 16 } });
