/*
 * Draws steps from top to bottom, each with an icon that a thin line joins to the next one.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The title is also the React key, so it must be unique within a list. Without `inProgress` a step
 * counts as done.
 */
type Item = { title: string; description: string; inProgress?: boolean };

/**
 * The row stretches its icon column to the height of the texts, and the line fills what the icon
 * leaves. The padding below the texts carries the line on towards the next icon, so the last row
 * has neither.
 */
const Row = ({ title, description, inProgress, isLast }: Item & { isLast: boolean }) => (
  <View style={styles.row}>
    <View style={styles.path}>
      <Icon
        type={inProgress ? Icon.TYPE.LOADING : Icon.TYPE.TICK_FILLED}
        color={inProgress ? themeColor.velmorYellow : themeColor.successGreen}
      />
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={[styles.texts, !isLast && styles.apart]}>
      <Text type="BASE" fontWeight="SemiBold">
        {title}
      </Text>
      <Text type="S" color={themeColor.silver}>
        {description}
      </Text>
    </View>
  </View>
);

/** Steps on one path, each done or under way. */
export const CheckList = ({ list }: { list: readonly Item[] }) => (
  <View>
    {list.map((item, index) => (
      <Row key={item.title} {...item} isLast={index === list.length - 1} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  path: { alignItems: 'center' },
  line: { flex: 1, width: 1, marginVertical: 4, backgroundColor: themeColor.black60 },
  texts: { flex: 1 },
  apart: { paddingBottom: 24 },
});
