/*
 * Draws one active reminder with its due label, an edit button and the Yes and No answers. The
 * card changes nothing itself: it reports through onEdit and onAnswer, and its owner decides what
 * follows. When isLeaving turns true it slides out to the left, while useIncomeReminders waits the
 * same SLIDE_MS before it takes the reminder out of the active list.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { IncomeReminder } from '@/contract/records/reminders';
import { SecondaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getDueLabel, monthsUntilDue } from '../data/dueDates';
import { SLIDE_MS } from '../hooks/useIncomeReminders';
import { Label, ReminderCard } from './ReminderCard';

type Props = {
  reminder: IncomeReminder;
  isLeaving: boolean;
  onEdit: () => void;
  onAnswer: (isReceived: boolean) => void;
};

/**
 * Kept outside the component, so the buttons get the same event objects on each render.
 */
const EVENTS = {
  edit: { shortDesc: 'income_reminder_edit' },
  yes: { shortDesc: 'income_reminder_yes' },
  no: { shortDesc: 'income_reminder_no' },
};

export const ActiveCard = ({ reminder, isLeaving, onEdit, onAnswer }: Props) => {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  // Leaving animates the card by a full window width, for example from 0 to -390 on a window 390
  // wide. When isLeaving goes back to false the offset jumps to 0 without animation, so a card
  // that stays in the list is in its place again.
  useEffect(() => {
    offset.value = isLeaving ? withTiming(-width, { duration: SLIDE_MS }) : 0;
  }, [isLeaving, offset, width]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <Animated.View style={[sliding, isLeaving && cardStyles.untouchable]}>
      <ReminderCard
        reminder={reminder}
        label={<Label {...getDueLabel(reminder)} />}
        control={
          <Touchable
            accessibilityLabel={`Edit the reminder of ${reminder.amount_received_from}`}
            logEvent={EVENTS.edit}
            variant="ICON"
            onPress={onEdit}
            style={cardStyles.edit}
          >
            <Icon type={Icon.TYPE.EDIT} size={Icon.SIZES.S} color={themeColor.white} />
          </Touchable>
        }
      >
        {monthsUntilDue(reminder) <= 0 ? (
          <Text type="S" color={themeColor.silver}>
            Did you receive the income?
          </Text>
        ) : null}
        <View style={cardStyles.answers}>
          <View style={cardStyles.answer}>
            <SecondaryButton title="Yes" logEvent={EVENTS.yes} onPress={() => onAnswer(true)} />
          </View>
          <View style={cardStyles.answer}>
            <SecondaryButton title="No" logEvent={EVENTS.no} onPress={() => onAnswer(false)} />
          </View>
        </View>
      </ReminderCard>
    </Animated.View>
  );
};

/**
 * untouchable applies while the card slides, so a tap on the moving card cannot give a second
 * answer or open the form. The answers take 48% each, which leaves 4% between them.
 */
const cardStyles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  edit: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: themeColor.black80,
  },
  answers: { flexDirection: 'row', justifyContent: 'space-between' },
  answer: { width: '48%' },
});
