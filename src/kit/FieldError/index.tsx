/*
 * Sets a red icon beside the error text, in a polite live region so that Android's screen reader
 * announces a change without interrupting.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';

/** What is wrong with the field or entry above. */
export const FieldError = ({ text }: { text: string }) => (
  <View style={styles.row} accessibilityLiveRegion="polite">
    <Icon type="ERROR_FILLED" size="XS" color={themeColor.errorRed} />
    <Text type="S" style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * Shrinking lets a long text wrap within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  text: { flexShrink: 1, color: themeColor.errorRed },
});
