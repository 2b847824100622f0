/*
 * Fills the space of an empty tab with a picture, a title and a hint, centred both ways. The texts
 * come from the caller, so both tabs share the layout.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { title: string; description: string };

export const EmptyPlaceholder = ({ title, description }: Props) => (
  <View style={emptyStyles.column}>
    <assetIndex.EmptyBox width={160} height={160} />
    <Text type="H6" fontWeight="SemiBold" center style={emptyStyles.title}>
      {title}
    </Text>
    <Text center color={themeColor.silver} style={emptyStyles.description}>
      {description}
    </Text>
  </View>
);

/**
 * flex lets the column take the free height, without which there would be nothing to centre in
 * vertically.
 */
const emptyStyles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 25 },
  title: { marginTop: 67 },
  description: { marginTop: 8, lineHeight: 22 },
});
