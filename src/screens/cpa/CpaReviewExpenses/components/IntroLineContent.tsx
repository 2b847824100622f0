/*
 * Lists what a call with a CPA offers, one ticked line for each entry of a constant array.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';

/**
 * Each line is its own React key, so the entries have to differ from one another.
 */
const CALL_SCHEDULE_LINES = [
  'Licensed CPAs review your expenses',
  'Ask questions, get your doubts resolved',
  'Get valuable suggestions',
  '1-1 session with a CPA',
];

export const IntroLineContent = () => (
  <View style={styles.lines}>
    {CALL_SCHEDULE_LINES.map((line) => (
      <View key={line} style={styles.line}>
        <Icon type="TICK_COLORED" color={themeColor.velmorGreen} />
        <Text fontSize={themefonts.font13} color={themeColor.offWhite}>
          {line}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * The column is centred as a block, which keeps the ticks aligned whatever the length of the
 * lines.
 */
const styles = StyleSheet.create({
  lines: { alignSelf: 'center', gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
