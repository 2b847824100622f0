/*
 * Draws the body of a profession picker: a search field, a sideways row of removable chips for the
 * selection and a list of checkboxes for the rows found. It keeps no state of its own. Typing goes
 * to the picker's search, while taps on chips and checkboxes both go to its press, and the new
 * text, selection and rows come back through props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { Icon } from '@/common/Icon';
import { OnboardingRevampCheckBox } from '@/common/StepControls';
import { Text } from '@/common/Text';
import { TransactionSearchInput } from '@/common/TransactionSearchInput';
import { themeColor } from '@/common/theme';
import { isIOS } from '@/platform/device';
import { focusEvent } from './pickerEvents';
import type { ProfessionPicker } from './useProfessionPicker';

const MAX_CHARACTER_LIMIT = 18;

/**
 * Cuts by length, not by width. A text of exactly 18 characters stays whole, while 'Real Estate
 * Investor' with 20 becomes 'Real Estate Invest...'.
 */
const shortened = (text: string) =>
  text.length > MAX_CHARACTER_LIMIT ? `${text.slice(0, MAX_CHARACTER_LIMIT)}...` : text;

/**
 * The label read aloud keeps the full profession, since the visible text may be cut. Professions
 * serve as keys here and must not repeat. With "handled", a tap reaches a chip while the keyboard
 * is open instead of only closing the keyboard.
 */
const Chips = ({ selection, press }: Pick<ProfessionPicker, 'selection' | 'press'>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.chips}
  >
    {selection.map((row, position) => (
      <Touchable
        key={row.profession}
        accessibilityRole="button"
        accessibilityLabel={`Remove ${row.profession}`}
        onPress={() => press(row, position, 'Scroller')}
        style={styles.chip}
      >
        <Text numberOfLines={1}>{shortened(row.profession)}</Text>
        <Icon type={Icon.TYPE.CROSS} size={Icon.SIZES.XS} color={themeColor.white} />
      </Touchable>
    ))}
  </ScrollView>
);

type Props = { picker: ProfessionPicker; onFocus: () => void; onBlur: () => void };

/** The search field, what is chosen, and what was found. */
export const PickerBody = ({ picker, onFocus, onBlur }: Props) => {
  // The position given to press counts within the list that its third argument names: 'Scroller'
  // for selection, 'Suggestion' for rows.
  const { text, rows, chosen, selection, search, press } = picker;
  return (
    <View>
      <TransactionSearchInput
        placeholder="Nurse, Real Estate Agent, etc."
        value={text}
        onChangeText={search}
        keyboardType={isIOS ? 'ascii-capable' : 'visible-password'}
        returnKeyType="done"
        returnKeyLabel="Done"
        spellCheck
        onFocus={() => {
          // The caller hears of every focus; the event goes out only while the picker is marked as
          // reported.
          onFocus();
          if (picker.isReported) focusEvent();
        }}
        onBlur={onBlur}
      />
      {selection.length > 0 ? <Chips selection={selection} press={press} /> : null}
      {rows.length > 0 ? (
        <View style={styles.rows}>
          <Text color={themeColor.silver} style={styles.header}>
            {rows.length > 1 ? 'Search results' : 'Search result'}
          </Text>
          {rows.map((row, position) => (
            <OnboardingRevampCheckBox
              key={row.profession}
              title={row.profession}
              value={row}
              isChecked={chosen.includes(row.profession)}
              onPress={() => press(row, position, 'Suggestion')}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  chips: { marginTop: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    marginRight: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: themeColor.black80,
  },
  // The last row can scroll clear of the keyboard.
  rows: { marginTop: 16, paddingBottom: isIOS ? 350 : 400 },
  header: { marginBottom: 8 },
});
