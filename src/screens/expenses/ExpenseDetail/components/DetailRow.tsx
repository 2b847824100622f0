import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: ReactNode;
  children: ReactNode;
  /** Two such rows stand side by side. */
  isHalfWidth?: boolean;
};

/** One fact about an expense: what it is called above what it is. */
export const DetailRow = ({ title, children, isHalfWidth }: Props) => (
  <View style={[rowStyles.row, isHalfWidth && rowStyles.half]}>
    {typeof title === 'string' ? (
      <Text type="S" color={themeColor.silver}>
        {title}
      </Text>
    ) : (
      title
    )}
    {typeof children === 'string' ? <Text type="BASE">{children}</Text> : children}
  </View>
);

const rowStyles = StyleSheet.create({
  row: { width: '100%', gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  half: { width: '50%' },
});
