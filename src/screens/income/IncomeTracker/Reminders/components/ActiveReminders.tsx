/*
 * Lists the active reminders by date, under chips that narrow them to the current month. An answer
 * on a card is kept in state and opens one of two sheets, and the choice made there calls
 * updateReminder or deleteReminder from useIncomeReminders. The hooks and the correction of the
 * filter run before the early return for an empty list, as hooks must be called in the same order
 * on each render.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IncomeReminder } from '@/contract/records/reminders';
import type { AppNavigation } from '@/kit/navigation/types';
import { MARGIN_SIDE, ScreenScroll } from '@/kit/VelmorScreen';
import { inOrderOfDate, isDueThisMonth } from '../data/dueDates';
import type { useIncomeReminders } from '../hooks/useIncomeReminders';
import { ActiveCard } from './ActiveCard';
import { EmptyPlaceholder } from './EmptyPlaceholder';
import { FilterChips, type ReminderFilter } from './FilterChips';
import { NotReceivedBottomSheet, ReceivedBottomSheet } from './ReminderSheets';

/**
 * The operations take their types from the hook itself, so a change of signature there shows up
 * here at compile time.
 */
type Props = {
  navigation: AppNavigation;
  reminders: IncomeReminder[];
} & Pick<ReturnType<typeof useIncomeReminders>, 'leavingIds' | 'updateReminder' | 'deleteReminder'>;

export const ActiveReminders = (props: Props) => {
  const { navigation, reminders, leavingIds, updateReminder, deleteReminder } = props;
  const hasThisMonth = reminders.some(isDueThisMonth);
  // Starts with the current month. The test below replaces this during the first render when
  // nothing is due this month, an empty list included.
  const [filter, setFilter] = useState<ReminderFilter>('this_month');
  // Undefined means that no sheet is open. The whole reminder is kept, not just its id, because
  // the setup form needs it.
  const [answered, setAnswered] = useState<{ reminder: IncomeReminder; isReceived: boolean }>();
  // It does not return by itself when one becomes due.
  if (!hasThisMonth && filter === 'this_month') setFilter('all');

  if (reminders.length === 0)
    return (
      <EmptyPlaceholder
        title="There are no active reminders set!"
        description="Please add new reminder"
      />
    );

  const close = () => setAnswered(undefined);
  // Reminders overdue from an earlier month are not in the current month, so they appear under
  // 'all' only.
  const shown = filter === 'all' ? reminders : reminders.filter(isDueThisMonth);
  return (
    <>
      <ScreenScroll contentContainerStyle={listStyles.list}>
        <FilterChips {...{ filter, setFilter, hasThisMonth }} />
        {inOrderOfDate(shown).map((reminder) => (
          <ActiveCard
            key={reminder.id}
            reminder={reminder}
            isLeaving={leavingIds.includes(reminder.id)}
            onEdit={() => navigation.navigate('IncomeRemindersEdit', { reminder, updateReminder })}
            onAnswer={(isReceived) => setAnswered({ reminder, isReceived })}
          />
        ))}
      </ScreenScroll>
      {answered?.isReceived ? (
        <ReceivedBottomSheet id={answered.reminder.id} {...{ close, updateReminder }} />
      ) : null}
      {answered && !answered.isReceived ? (
        <NotReceivedBottomSheet
          id={answered.reminder.id}
          onEdit={() =>
            navigation.navigate('IncomeRemindersSetup', {
              reminder: answered.reminder,
              updateReminder,
            })
          }
          {...{ close, deleteReminder }}
        />
      ) : null}
    </>
  );
};

const listStyles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: MARGIN_SIDE, paddingVertical: 20 },
});
