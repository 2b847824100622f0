import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import type { PressHandler } from '@/kit/Buttons/useClick';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  value?: string | null;
  color?: string;
  /** Makes a button of the value. */
  onPress?: PressHandler<GestureResponderEvent>;
  /** Stands behind the value of a button. */
  children?: ReactNode;
};

/** One fact about a deposit; what the bank left out takes no room. */
export const DetailRow = ({ title, value, color, onPress, children }: Props) => {
  if (!value) return null;
  const text = (
    <Text type="BASE" color={color} style={rowStyles.text}>
      {value}
    </Text>
  );
  return (
    <View style={rowStyles.row}>
      <Text color={themeColor.silver} type="S" style={rowStyles.title}>
        {title}
      </Text>
      <Text type="BASE">{':  '}</Text>
      {onPress ? (
        <Touchable onPress={onPress} hitSlop={8} style={rowStyles.value}>
          {text}
          {children}
        </Touchable>
      ) : (
        <View style={rowStyles.value}>{text}</View>
      )}
    </View>
  );
};

const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12 },
  // Its first line stands level with the value.
  title: { width: '35%', paddingRight: 8, paddingTop: 2 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  text: { flexShrink: 1 },
});
