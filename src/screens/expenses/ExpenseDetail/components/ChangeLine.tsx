/*
 * Puts a value and a green action word on one pressable line. The word is just a caption:
 * DetailItems passes "Edit" for business usage, and the press works the same.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { value: string; onPress: () => void; label?: string };

/** A value that a press on it changes. */
export const ChangeLine = ({ value, onPress, label = 'Change' }: Props) => (
  <Touchable onPress={onPress} style={lineStyles.line}>
    <Text type="BASE" style={lineStyles.value}>
      {value}
    </Text>
    <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
      {label}
    </Text>
  </Touchable>
);

/**
 * The value may shrink, so a long one wraps instead of pushing the action word off the row.
 */
const lineStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 24 },
  value: { flexShrink: 1 },
});
