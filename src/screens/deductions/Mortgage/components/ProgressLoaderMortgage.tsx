/*
 * Shows a progress bar that runs from `start` to `end` and then calls `onDone`. The bar is driven
 * by time alone and knows nothing of the request behind it.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { start: number; end: number; onDone: () => void };

/**
 * The same for each run, however far `start` and `end` lie apart.
 */
const DURATION_MS = 1000;

export const ProgressLoaderMortgage = ({ start, end, onDone }: Props) => (
  <View style={styles.page}>
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
      Fetching mortgage details
    </Text>
    <ProgressBar
      startingStep={start}
      stoppingStep={end}
      time={DURATION_MS}
      finishCallback={onDone}
      showPercentage
    />
    <Text center color={themeColor.silver} style={styles.text}>
      Fetching..
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: themeColor.onbRevampBgColor },
  text: { marginTop: 24 },
});
