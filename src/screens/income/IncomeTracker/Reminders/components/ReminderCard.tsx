/*
 * Provides the card that both tabs share: a label, who pays and how much, with room for a control
 * beside them and further content below. The tabs fill the open places themselves, so the card
 * knows nothing of a reminder's status or due date.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import type { IncomeReminder } from '@/contract/records/reminders';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  reminder: IncomeReminder;
  label: ReactNode;
  /** At the right of the facts. */
  control?: ReactNode;
  /**
   * Shown under the facts; the active tab puts its question and answers here.
   */
  children?: ReactNode;
};

/**
 * Silver unless a colour is given, as getDueLabel does for active reminders.
 */
export const Label = ({ text, color = themeColor.silver }: { text: string; color?: string }) => (
  <Text fontSize={10} fontWeight="Bold" color={color}>
    {text}
  </Text>
);

/**
 * The dividing line is drawn only when there is a control, so a received card ends plainly after
 * its facts.
 */
export const ReminderCard = ({ reminder, label, control, children }: Props) => (
  <View style={cardStyles.card}>
    <View style={[cardStyles.top, control ? cardStyles.line : null]}>
      <View style={cardStyles.facts}>
        {label}
        <Text type="BASE" fontWeight="SemiBold">
          {reminder.amount_received_from}
        </Text>
        <Text type="H6" fontWeight="SemiBold">
          {wholeDollars(reminder.amount_to_receive)}
        </Text>
      </View>
      {control}
    </View>
    {children}
  </View>
);

/**
 * facts takes the free width, which pushes the control to the right edge and makes long names wrap
 * before they reach it.
 */
const cardStyles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: themeColor.black70 },
  facts: { flex: 1, gap: 4 },
});
