/*
 * Decides once, when it is mounted, whether a deadline reminder is due, and slides it up in a
 * bottom sheet after a short delay. The store's flag and today's date settle the choice; "Got it"
 * sets the flag, which keeps later mounts silent.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { setReceivedTaxDeadlineReminder } from '@/store/slices/fileTaxReturn';
import { dispatch, getState } from '@/store/storeRef';
import { getDeadlineReminder } from './reminderTexts';

const DELAY_MS = 500;

/** Comes up a moment after the documents did, until it has been read once. */
export const DeadlineReminder = () => {
  // The initializer runs at mount and the result is kept. Were the flag read on each render,
  // confirming could remove the sheet at once instead of letting it close.
  const [reminder] = useState(() =>
    getState().fileTaxReturn.receivedDeadlineReminder ? undefined : getDeadlineReminder(new Date()),
  );
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!reminder) return;
    const timer = setTimeout(() => setIsOpen(true), DELAY_MS);
    // Leaving within the 500 ms cancels the opening, so no state is set after the unmount.
    return () => clearTimeout(timer);
  }, [reminder]);

  if (!reminder) return null;
  // Only this button stores that the reminder was read. Closing the sheet in another way just
  // hides it, and it returns with the next mount.
  const confirm = () => {
    dispatch(setReceivedTaxDeadlineReminder());
    setIsOpen(false);
  };
  return (
    <DynamicBottomSheet
      isVisible={isOpen}
      portalName="taxDeadlineReminder"
      onClose={() => setIsOpen(false)}
    >
      <View style={styles.content}>
        <Image accessible={false} source={assetIndex.taxDeadline} style={styles.picture} />
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
          {reminder.title}
        </Text>
        {reminder.text ? (
          <Text center color={themeColor.silver}>
            {reminder.text}
          </Text>
        ) : null}
        <PrimaryButton title="Got it" onPress={confirm} />
      </View>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignSelf: 'center', width: 140, height: 140, resizeMode: 'contain' },
});
