/*
 * Two pieces without state for a list of questions: a fixed notice and a section heading. Whether
 * the notice belongs on the screen is up to whoever renders it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

export const FilingNotice = () => (
  <View style={styles.notice}>
    <Icon type={Icon.TYPE.ERROR_FILLED} size="XS" color={themeColor.errorRed} />
    <Text type="S" color={themeColor.velmorOrange} style={styles.noticeText}>
      Address the items below so our CPA can file your taxes
    </Text>
  </View>
);

/**
 * The header role lets a screen reader announce the text as a heading.
 */
export const ListHeading = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    level={2}
    fontSize={12}
    fontWeight="SemiBold"
    color={themeColor.silver}
    style={styles.heading}
  >
    {children}
  </Text>
);

/**
 * The 26 after the notice's colour is a hex alpha, 38 of 255 or about 15 %, which works only while
 * velmorOrange is a six-digit hex colour.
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
