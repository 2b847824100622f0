/*
 * Draws the two kinds of card on the list of missing details. A completed section is one row with
 * its name, a tick and an edit button, while an open one names each missing field on a line of its
 * own. Neither holds state: what to show and what to do on a press come from the list.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { MissingSectionEntry } from '@/taxProfile/missing';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { getFieldDisplayName, getSectionDisplayName } from '../data/displayNames';

type CompletedProps = { section: TaxProfileSection; onEdit: () => void };

export const CompletedSection = ({ section, onEdit }: CompletedProps) => {
  // The name also goes into the accessibility label, because several cards may each have a button
  // that reads just "Edit".
  const name = getSectionDisplayName(section);
  return (
    <View style={[styles.card, styles.completed]}>
      <View style={styles.name}>
        <Text fontWeight="SemiBold" style={styles.shrinking}>
          {name}
        </Text>
        <Icon type={Icon.TYPE.TICK_FILLED} size={Icon.SIZES.XS} color={themeColor.successGreen} />
      </View>
      <Touchable accessibilityLabel={`Edit ${name}`} hitSlop={12} onPress={onEdit}>
        <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
          Edit
        </Text>
      </Touchable>
    </View>
  );
};

/**
 * One question can lack several fields, so the key joins three ids; an absent id leaves an empty
 * place, as in "7,,". The bullet and the name form a single string, on which the tests rely when
 * they read the text's children.
 */
export const MissingSection = ({ section, missingFields }: MissingSectionEntry) => (
  <View style={styles.card}>
    <Text type="S" color={themeColor.silver} accessibilityRole="header" level={3}>
      {getSectionDisplayName(section)}
    </Text>
    {missingFields.map((field) => (
      <Text key={[field.questionId, field.fieldId, field.uniqAnswerId].join()}>
        {` • ${getFieldDisplayName(field)}`}
      </Text>
    ))}
  </View>
);

/**
 * The name's row and its text may both shrink, so a long name wraps instead of pushing the tick
 * and the edit button out of the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  completed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  shrinking: { flexShrink: 1 },
});
