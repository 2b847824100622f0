/*
 * Draws a row of chips, scrolling sideways, that acts as a radio group. Pressing a chip writes its
 * status to the filter in the shared context, and the chip whose value equals that filter is drawn
 * as selected. As the filter lives there and not here, others that read it, such as the empty
 * state, follow without props.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CPAQuestionStatus } from '@/constants/cpa';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import { useCpaQueries } from '../CpaQueriesListContext';

/**
 * The order here is the order on the screen. "Unread" also takes in questions that are resolved
 * with an unread answer, while "Resolved" matches the plain resolved status alone, so such a
 * question is found under the first and not under the second.
 */
const CHIPS = [
  { text: 'All', value: CPAQuestionStatus.ALL },
  { text: 'Pending action', value: CPAQuestionStatus.PENDING_ACTION },
  { text: 'Awaiting response', value: CPAQuestionStatus.AWAITING_RESPONSE },
  { text: 'Unread', value: CPAQuestionStatus.UNREAD },
  { text: 'Resolved', value: CPAQuestionStatus.RESOLVED },
];

/** Narrows the list to one status. */
export const FilterBar = () => {
  const { filterState, setFilterState } = useCpaQueries();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[scrollsToEdges, styles.bar]}
      contentContainerStyle={styles.chips}
      role="radiogroup"
      aria-label="Status"
    >
      {CHIPS.map(({ text, value }) => {
        const isSelected = value === filterState;
        return (
          <Touchable
            key={value}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => setFilterState(value)}
            style={[styles.chip, isSelected && styles.selected]}
          >
            <Text type="S" color={isSelected ? themeColor.velmorGreen : themeColor.silver}>
              {text}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
};

/**
 * A ScrollView grows by default; without flexGrow 0 the bar would take up free height in a column.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, marginVertical: 12 },
  chips: { gap: 8, paddingRight: 32 },
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  selected: {
    borderColor: themeColor.velmorGreen,
    backgroundColor: themeColor.velmorGreen20,
  },
});
