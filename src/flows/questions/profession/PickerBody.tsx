/*
 * Draws the profession picker: a search field, a sideways row of chips for the choices, and a list
 * of checkboxes for the results. The choices and the search live in the picker object that the
 * owner passes in, so typing goes out through search and comes back as rows, while chips and
 * checkboxes share one press. Only the focus and the measurements of the chip row are kept here.
 * Focus and blur are also handed to the owner, which can arrange its layout around the keyboard.
 */
import { useEffect, useState } from 'react';
import {
  Image,
  InputAccessoryView,
  Keyboard,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import { stringClipper } from '@/constants/helpers/texts';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isIOS } from '@/platform/device';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { focusEvent } from './pickerEvents';
import type { ProfessionPicker } from './useProfessionPicker';

/**
 * Only the chip's visible text is cut; its accessibility label and the press keep the full title.
 * "Astronaut of the moon" shows as "Astronaut of the m...".
 */
const MAX_CHARACTER_LIMIT = 18;

/** Whether the end of a row that scrolls sideways is still out of sight. */
const useIsEndHidden = () => {
  // Each of the three events delivers one of these numbers, so each setter merges into the last
  // state instead of replacing it. With all three at zero the difference is 0, and nothing counts
  // as hidden before the first measurement.
  const [row, setRow] = useState({ width: 0, content: 0, offset: 0 });
  // With 400 of content in a width of 300, an offset of 80 leaves 20 out of sight, which counts as
  // hidden; an offset of 90 leaves 10, which is within the tolerance of 16. The handlers bear the
  // names of ScrollView props so that they can be spread onto it.
  return {
    isEndHidden: row.content - row.width - row.offset > 16,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setRow((last) => ({ ...last, width: layout.width })),
    onContentSizeChange: (content: number) => setRow((last) => ({ ...last, content })),
    onScroll: ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setRow((last) => ({ ...last, offset: contentOffset.x })),
  };
};

const Chips = ({ selection, press }: Pick<ProfessionPicker, 'selection' | 'press'>) => {
  const { isEndHidden, ...measures } = useIsEndHidden();
  // A chip stands for a choice already made, so pressing it takes the choice back. Handled taps
  // get through while the keyboard is up, so the first one is not spent on closing it. The arrow
  // needs three chips or more as well as a hidden end.
  return (
    <View style={styles.chips}>
      <ScrollView
        {...measures}
        horizontal
        scrollEventThrottle={32}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {selection.map((row, position) => (
          <Touchable
            key={row.profession}
            accessibilityRole="button"
            accessibilityLabel={`Remove ${row.profession}`}
            onPress={withShield(() => press(row, position, 'Scroller'))}
            style={styles.chip}
          >
            <Text numberOfLines={1}>{stringClipper(row.profession, MAX_CHARACTER_LIMIT)}</Text>
            <Icon type={Icon.TYPE.CROSS} size={Icon.SIZES.XS} color={themeColor.white} />
          </Touchable>
        ))}
      </ScrollView>
      {selection.length > 2 && isEndHidden ? (
        <Image source={assetIndex.rightHollowArrow} style={styles.arrow} aria-hidden />
      ) : null}
    </View>
  );
};

/**
 * Ties the bar to the search field: the field's inputAccessoryViewID must equal the bar's
 * nativeID, or iOS shows no bar above the keyboard.
 */
const KEYBOARD_BAR = 'professionSearch';

/** The keyboard of an iPhone has no key that puts it away. */
const KeyboardBar = ({ isShown }: { isShown: boolean }) =>
  Platform.OS === 'ios' ? (
    <InputAccessoryView nativeID={KEYBOARD_BAR}>
      <View style={styles.keyboardBar} aria-hidden={!isShown}>
        <Touchable onPress={() => Keyboard.dismiss()} hitSlop={12}>
          <Text fontSize={18} fontWeight="SemiBold" color="#0885F9">
            Done
          </Text>
        </Touchable>
      </View>
    </InputAccessoryView>
  ) : null;

type Props = { picker: ProfessionPicker; onFocus: () => void; onBlur: () => void };

/** The search field, what is chosen, and what was found. */
export const PickerBody = ({ picker, onFocus, onBlur }: Props) => {
  const { text, rows, chosen, selection, search, press } = picker;
  const [isFocused, setIsFocused] = useState(false);
  // Android can hide the keyboard and leave the field its focus.
  useEffect(() => {
    // Keyboard.dismiss blurs the focused field, so onBlur runs and the owner learns that typing
    // has ended.
    const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, []);
  // Rows are keyed by profession, so a title may occur only once in the results. A pressed row
  // stays listed, because press does not search again, and its box follows chosen; a second press
  // therefore undoes the first.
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
        inputAccessoryViewID={KEYBOARD_BAR}
        onFocus={() => {
          setIsFocused(true);
          onFocus();
          if (picker.isReported) focusEvent();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur();
        }}
      />
      <KeyboardBar isShown={isFocused} />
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
  chips: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  arrow: { width: 16, height: 16, marginLeft: 4, resizeMode: 'contain' },
  keyboardBar: {
    alignItems: 'flex-end',
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: themeColor.black80,
  },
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
