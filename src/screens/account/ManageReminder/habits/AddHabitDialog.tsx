/*
 * Shows a dialog in which a habit of one's own is typed. It holds no text itself: the parent owns
 * `typed`, gets every edit through `setTyped` and decides in `onSave` and `onClose` what becomes
 * of it. Save stays disabled while the text is nothing but blanks. The cross and the overlay's way
 * back both lead to `onClose`, and the keyboard's Done key only puts the keyboard away.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { PrimaryButton } from '@/kit/Buttons';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { CloseCross } from '../components/CloseCross';

/**
 * Limits the text as typed, so blanks at either end count too; they are trimmed only when the
 * habit is saved.
 */
const LONGEST_HABIT = 32;
const ROOM_ABOVE_KEYBOARD = 20;

type Props = {
  isOpen: boolean;
  typed: string;
  setTyped: (text: string) => void;
  /**
   * Gets no text, as the parent already has it in `typed`.
   */
  onSave: () => void;
  onClose: () => void;
};

/** Until then the sheet below takes the focus back in a browser, and Android shows no keyboard. */
const DIALOG_STANDS_MS = 100;

const HabitField = ({ typed, setTyped }: Pick<Props, 'typed' | 'setTyped'>) => {
  const field = useRef<TextInput>(null);
  // The empty dependency list asks for the focus once per mount. Each keystroke renders the field
  // anew, and must not set the timer again.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), DIALOG_STANDS_MS);
    // A field that goes away within the 100 ms must not be focused any more.
    return () => clearTimeout(timer);
  }, []);
  return (
    <TextInputBox
      ref={field}
      placeholder="Add your custom habit"
      value={typed}
      onChangeText={setTyped}
      maxLength={LONGEST_HABIT}
      autoComplete="off"
      importantForAutofill="no"
      spellCheck={false}
      returnKeyType="done"
      returnKeyLabel="Done"
      onSubmitEditing={Keyboard.dismiss}
    />
  );
};

export const AddHabitDialog = ({ isOpen, typed, setTyped, onSave, onClose }: Props) => (
  <CompStatusOverlay2
    overlayType={OVERLAY_TYPE.NONE}
    isVisible={isOpen}
    screen="ReminderAfterOptions"
    onBack={onClose}
  >
    <View style={styles.page}>
      <KeyboardAwareView
        extraScrollHeightIOS={ROOM_ABOVE_KEYBOARD}
        extraScrollHeightAndroid={ROOM_ABOVE_KEYBOARD}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.centred}
      >
        <View style={styles.card}>
          <CloseCross onPress={onClose} style={styles.cross} />
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
            Add custom habit
          </Text>
          <HabitField typed={typed} setTyped={setTyped} />
          <PrimaryButton title="Save" disabled={!typed.trim()} onPress={onSave} />
        </View>
      </KeyboardAwareView>
    </View>
  </CompStatusOverlay2>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  centred: { justifyContent: 'center', padding: 24 },
  card: { gap: 20, padding: 20, borderRadius: 12, backgroundColor: themeColor.black80 },
  cross: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
  title: { marginRight: 40 },
});
