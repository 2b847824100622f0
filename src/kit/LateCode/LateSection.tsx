/*
 * Draws a message with a retry button once a load has failed, and null before that, so a section
 * still on its way takes up no room. A retry makes hasFailed false, which removes the message
 * until that attempt fails as well.
 */
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { LATE_CODE_TEXT } from './texts';
import type { Lateness } from './useLateCode';

/** Stands among others on a screen that scrolls. */
export const LateSection = ({ hasFailed, retry }: Lateness) =>
  hasFailed ? (
    <View style={styles.section}>
      <Text center color={themeColor.silver}>
        {LATE_CODE_TEXT}
      </Text>
      <TertiaryButton title="Retry" onPress={retry} />
    </View>
  ) : null;

const styles = StyleSheet.create({ section: { gap: 8, padding: 24 } });
