import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { setReceivedTaxDeadlineReminder } from '@/store/slices/fileTaxReturn';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getDeadlineReminder } from './reminderTexts';

const DELAY_MS = 500;

/** Comes up a moment after the documents did, until it has been read once. */
export const DeadlineReminder = () => {
  const isRead = useSelector(({ fileTaxReturn }) => fileTaxReturn.receivedDeadlineReminder);
  const [isOpen, setIsOpen] = useState(false);
  const reminder = isRead ? undefined : getDeadlineReminder(new Date());
  const isWanted = reminder !== undefined;
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setIsOpen(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);

  if (!reminder) return null;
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
        <PrimaryButton title="Got it" onPress={() => dispatch(setReceivedTaxDeadlineReminder())} />
      </View>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { alignSelf: 'center', width: 140, height: 140, resizeMode: 'contain' },
});
