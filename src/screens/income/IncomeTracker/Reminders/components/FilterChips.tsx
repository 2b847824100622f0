/*
 * Offers the choice between this month's reminders and all of them as a group of radio buttons. It
 * keeps no state: the owner passes the filter in and gets the new one through setFilter.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type ReminderFilter = 'this_month' | 'all';

/**
 * The values must be those of ReminderFilter, as they are passed to setFilter unchanged. The chips
 * are drawn in this order.
 */
const CHIPS = [
  { value: 'this_month', text: 'This month', log: { shortDesc: 'income_reminder_list_month' } },
  { value: 'all', text: 'All', log: { shortDesc: 'income_reminder_list_all' } },
] as const;

type Props = {
  filter: ReminderFilter;
  setFilter: (filter: ReminderFilter) => void;
  hasThisMonth: boolean;
};

/**
 * With hasThisMonth false, just the 'All' chip remains, so the user cannot choose a filter that
 * would show an empty list.
 */
export const FilterChips = ({ filter, setFilter, hasThisMonth }: Props) => (
  <View role="radiogroup" aria-label="Shown reminders" style={chipStyles.row}>
    {CHIPS.filter(({ value }) => hasThisMonth || value === 'all').map(({ value, text, log }) => {
      // One colour serves both border and text, so the chosen chip stands out as a whole.
      const color = value === filter ? themeColor.velmorGreen : themeColor.silver;
      return (
        <Touchable
          key={value}
          accessibilityRole="radio"
          aria-checked={value === filter}
          title={text}
          logEvent={log}
          hitSlop={8}
          onPress={() => setFilter(value)}
          style={[chipStyles.chip, { borderColor: color }]}
        >
          <Text type="S" fontWeight="SemiBold" color={color}>
            {text}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const chipStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  chip: { borderWidth: 1, borderRadius: 20, paddingHorizontal: 10, paddingVertical: 5 },
});
