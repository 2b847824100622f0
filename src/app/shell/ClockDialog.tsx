/*
 * Warns in a dialog that the device's date looks wrong and offers to restart the app or to go on.
 * The caller decides whether the clock is wrong; the component only remembers that the user waved
 * the warning away. A restart that fails is swallowed, so the dialog simply stays open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDateTimeValue } from '@/constants/helpers/dates';
import { DATE_FORMATS } from '@/constants/years';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { DialogCard, Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { restartApp } from '@/platform/updates';

/** With a wrong date the app would open a wrong tax year. Says so once after each start. */
export const ClockDialog = ({ isClockWrong }: { isClockWrong: boolean }) => {
  // Lives as long as the mounted component, so a later change of isClockWrong does not bring the
  // dialog back.
  const [isIgnored, setIsIgnored] = useState(false);
  const ignore = () => setIsIgnored(true);
  return (
    <Overlay isOpen={isClockWrong && !isIgnored} onClose={ignore}>
      <DialogCard>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Is your clock right?
        </Text>
        <Text center color={themeColor.silver}>
          {`This device says that it is ${getFormattedDateTimeValue(new Date(), DATE_FORMATS.DISPLAY_FORMAT)}. With a wrong date you would see another tax year. Please set it right, then open Velmor again.`}
        </Text>
        <View style={styles.buttons}>
          <PrimaryButton title="Open again" onPress={() => restartApp().catch(() => undefined)} />
          <SecondaryButton title="Continue anyway" onPress={ignore} />
        </View>
      </DialogCard>
    </Overlay>
  );
};

const styles = StyleSheet.create({
  buttons: { gap: 12, marginTop: 8 },
});
