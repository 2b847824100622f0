/*
 * Shows an icon and a text in one colour on a faint tint of it. The tint is made by appending 26,
 * a hex alpha of about 15%, so color has to be a six-digit hex value such as #FF8800.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';

/** A line that catches the eye, in a box of the same colour. */
export const InfoBanner = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.banner, { backgroundColor: `${color}26` }]}>
    <Icon type={Icon.TYPE.ERROR_FILLED} size={Icon.SIZES.XS} color={color} />
    <Text type="S" color={color} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
