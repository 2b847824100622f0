/*
 * Shows a yellow box with an icon and a line of text for each notice. The texts serve as keys and
 * so must differ, and an empty list still draws the box, so the caller decides whether there is
 * anything to show.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** What is unusual about an estimate. */
export const ResultNotice = ({ lines }: { lines: string[] }) => (
  <View style={noticeStyles.notice}>
    <Icon type={Icon.TYPE.ERROR_FILLED} size="XS" color={themeColor.velmorYellow} />
    <View style={noticeStyles.lines}>
      {lines.map((line) => (
        <Text key={line} type="S" color={themeColor.velmorYellow}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

const noticeStyles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: themeColor.velmorYellow15,
  },
  lines: { flex: 1, gap: 8 },
});
