/*
 * Supplies two stateless pieces for lists: a warning box and a section heading.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** Warns above a list. */
export const Notice = ({ text }: { text: string }) => (
  <View style={styles.notice}>
    <Icon type={Icon.TYPE.ERROR_FILLED} size="XS" color={themeColor.errorRed} />
    <Text type="S" color={themeColor.velmorOrange} style={styles.noticeText}>
      {text}
    </Text>
  </View>
);

/**
 * The header role lets screen reader users jump between the sections.
 */
export const ListHeading = ({ text }: { text: string }) => (
  <Text
    accessibilityRole="header"
    level={2}
    fontSize={12}
    fontWeight="SemiBold"
    color={themeColor.silver}
    style={styles.heading}
  >
    {text}
  </Text>
);

/**
 * The appended `26` is an alpha value, 38 of 255 or about 15 %, which works if the theme colour is
 * a six-digit hex string.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: `${themeColor.velmorOrange}26`,
  },
  noticeText: { flex: 1 },
  heading: { marginTop: 20, marginBottom: 12 },
});
