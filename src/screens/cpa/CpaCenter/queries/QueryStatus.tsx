/*
 * Draws a small dot and a label in one shared colour, silver for a resolved question and orange
 * for any other status.
 */
import { StyleSheet, View } from 'react-native';
import { CPAQuestionStatus } from '@/constants/cpa';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The label is separate because the caller looks it up; where it has none, the dot stands alone.
 */
type Props = { status: string; statusText?: string };

export const QueryStatus = ({ status, statusText }: Props) => {
  const color = status === CPAQuestionStatus.RESOLVED ? themeColor.silver : themeColor.velmorOrange;
  return (
    <View style={styles.status}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text fontSize={10} fontWeight="SemiBold" color={color} style={styles.label}>
        {statusText}
      </Text>
    </View>
  );
};

/**
 * The radius is half of the dot's 4, which makes it round.
 */
const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  label: { letterSpacing: 1 },
});
