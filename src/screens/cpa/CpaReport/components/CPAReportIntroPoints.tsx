/*
 * Draws a centred column of selling points for the report, each a white icon on a coloured disc
 * with its text beside it. All content sits in one constant array that the component maps over, so
 * a point is added or reworded there without touching the layout.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The text serves as the React key as well, so no two points may share the same wording.
 */
const POINTS: { text: string; color: string; icon: IconType }[] = [
  { text: 'Tax-saving strategies', color: '#664F77', icon: 'PIGGY_BANK' },
  { text: 'Discover potential deductions', color: '#4F6977', icon: 'COMPASS' },
  { text: 'Plan ahead for your taxes', color: '#774F6E', icon: 'CALENDAR_EDIT' },
];

export const CPAReportIntroPoints = () => (
  <View style={styles.points}>
    {POINTS.map(({ text, color, icon }) => (
      <View key={text} style={styles.point}>
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Icon type={icon} color={themeColor.white} />
        </View>
        <Text type="BASE" fontWeight="SemiBold" color={themeColor.offWhite} style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * A radius of 24 on a square of 48 makes the badge a circle, and flexShrink lets a long text wrap
 * inside the row instead of running out of it.
 */
const styles = StyleSheet.create({
  points: { alignSelf: 'center', gap: 20, marginTop: 40, marginBottom: 24 },
  point: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
  },
  text: { flexShrink: 1 },
});
