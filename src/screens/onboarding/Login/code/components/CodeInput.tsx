import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { OTP_LENGTH } from '../hooks/useOtpInputHandler';

const FOCUS_AFTER_MS = 500;
const boxes = Array.from({ length: OTP_LENGTH }, (_, index) => index);

type CodeInputProps = {
  code: string;
  onChange: (code: string) => void;
  /** Called for the Enter key. Typing the last digit does not submit by itself. */
  onSubmit: () => void;
  isError: boolean;
};

/**
 * Six boxes under one invisible text field, so that a pasted code, or one that the keyboard offers
 * from a message, fills all of them.
 */
export const CodeInput = ({ code, onChange, onSubmit, isError }: CodeInputProps) => {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    // Earlier, the keyboard would open while the screen is still sliding in.
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // The loading overlay took the focus; with it back, the user can correct the code at once.
    if (isError) field.current?.focus();
  }, [isError]);
  const active = Math.min(code.length, OTP_LENGTH - 1);
  return (
    <View style={codeStyles.row}>
      {boxes.map((index) => (
        <View
          key={index}
          aria-hidden
          style={[
            codeStyles.box,
            isFocused && index === active && codeStyles.active,
            isError && codeStyles.error,
          ]}
        >
          <Text type="L" fontWeight="SemiBold">
            {code[index] ?? ''}
          </Text>
          {isFocused && index === code.length ? <View style={codeStyles.cursor} /> : null}
        </View>
      ))}
      <TextInput
        ref={field}
        accessibilityLabel="Verification code"
        value={code}
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, OTP_LENGTH))}
        onSubmitEditing={onSubmit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        inputMode="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        selectionColor={themeColor.velmorGreen}
        style={codeStyles.field}
      />
    </View>
  );
};

const codeStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '14.5%',
    height: 56,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
  },
  active: { borderColor: themeColor.velmorGreen },
  error: { borderColor: themeColor.errorRed },
  cursor: { width: 2, height: 24, backgroundColor: themeColor.velmorGreen },
  field: {
    ...StyleSheet.absoluteFill,
    opacity: 0,
    // Phone browsers zoom in on a focused field whose text is smaller than 16.
    fontSize: 16,
  },
});
