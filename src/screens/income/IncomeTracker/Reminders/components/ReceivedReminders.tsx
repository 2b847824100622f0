/*
 * Lists the reminders that are no longer active, each with its date and whether the income came on
 * time, or a placeholder when there are none. The cards get no control and no children, so nothing
 * can be edited or answered here.
 */
import { StyleSheet, View } from 'react-native';
import type { IncomeReminder } from '@/contract/records/reminders';
import { MARGIN_SIDE, ScreenScroll } from '@/kit/VelmorScreen';
import { getDateText } from '../data/dueDates';
import { EmptyPlaceholder } from './EmptyPlaceholder';
import { Label, ReminderCard } from './ReminderCard';

/**
 * Keeps the order of the given list, without sorting by date as the active tab does. The second
 * label has two outcomes: RECEIVED_ON_TIME gives 'ON TIME', and other statuses give 'LATE'.
 */
export const ReceivedReminders = ({ reminders }: { reminders: IncomeReminder[] }) =>
  reminders.length === 0 ? (
    <EmptyPlaceholder
      title="There is nothing here!"
      description="Received income will appear here, once you mark them."
    />
  ) : (
    <ScreenScroll contentContainerStyle={listStyles.list}>
      {reminders.map((reminder) => (
        <ReminderCard
          key={reminder.id}
          reminder={reminder}
          label={
            <View style={listStyles.label}>
              <Label text={getDateText(reminder)} />
              <Label text={reminder.status === 'RECEIVED_ON_TIME' ? 'ON TIME' : 'LATE'} />
            </View>
          }
        />
      ))}
    </ScreenScroll>
  );

const listStyles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: MARGIN_SIDE, paddingVertical: 20 },
  label: { flexDirection: 'row', justifyContent: 'space-between' },
});
