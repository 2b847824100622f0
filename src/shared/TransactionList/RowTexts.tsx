import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { title?: string; subtitle?: string; isAtEnd?: boolean };

/** One side of a row: a title over a smaller text, each on one line. */
export const RowTexts = ({ title, subtitle, isAtEnd = false }: Props) => (
  <View style={isAtEnd ? textStyles.right : textStyles.left}>
    {title === undefined ? null : (
      <Text type="BASE" numberOfLines={1}>
        {title}
      </Text>
    )}
    {subtitle === undefined ? null : (
      <Text type="S" numberOfLines={1} color={themeColor.silver}>
        {subtitle}
      </Text>
    )}
  </View>
);

const textStyles = StyleSheet.create({
  left: { flex: 1 },
  right: { maxWidth: '50%', alignItems: 'flex-end' },
});
