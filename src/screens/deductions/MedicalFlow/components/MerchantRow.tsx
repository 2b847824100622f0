/*
 * Lays out one line of the merchant list: an icon, a title over a subtitle, and an amount at the
 * right edge. The middle column takes the free width, which pushes the amount outwards.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  icon: ImageSourcePropType;
  /**
   * Cut to a single line, so a long merchant name cannot make the row taller.
   */
  leftTitle: string;
  leftSubtitle: string;
  /**
   * Expected as formatted text; the row adds no currency sign.
   */
  rightTitle: string;
};

export const MerchantRow = ({ icon, leftTitle, leftSubtitle, rightTitle }: Props) => (
  <View style={rowStyles.row}>
    <Image source={icon} accessible={false} style={rowStyles.icon} />
    <View style={rowStyles.left}>
      <Text numberOfLines={1}>{leftTitle}</Text>
      <Text type="S" color={themeColor.silver}>
        {leftSubtitle}
      </Text>
    </View>
    <Text color={themeColor.velmorGreen}>{rightTitle}</Text>
  </View>
);

const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: '#2B2D30',
  },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  left: { flex: 1 },
});
