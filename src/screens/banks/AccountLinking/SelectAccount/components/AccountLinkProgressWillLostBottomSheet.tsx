/*
 * Asks a user who is about to go back whether to finish linking or to skip it. Content is rendered
 * inside DynamicBottomSheet and takes close from the sheet's context, so both buttons close the
 * sheet itself instead of calling onClose. The owner hears of the closing through the sheet's
 * onClose, where it is also logged.
 */
import { useContext, useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';

const SCREEN = 'AccountLinkProgressWillLostBottomSheet';

const Content = ({ onSkip }: { onSkip: () => void }) => {
  const { close } = useContext(BottomSheetContext);
  // The empty dependency list logs one opening per mount, which fits an owner that mounts the
  // sheet anew each time.
  useEffect(() => {
    trackDrawerOpen({ short_desc: SCREEN });
  }, []);
  // The kind sets both the event name and its type: 'Primary' gives
  // AccountLinkProgressWillLostPrimaryClick.
  const log = (kind: 'Primary' | 'Secondary', text: string) =>
    logClickEvent({
      short_desc: `AccountLinkProgressWillLost${kind}Click`,
      text,
      type: kind === 'Primary' ? CLICK_EVENT_TYPE.PRIMARY : CLICK_EVENT_TYPE.SECONDARY,
      screen: SCREEN,
    });
  return (
    <>
      <Image source={assetIndex.bankWarning} resizeMode="contain" style={styles.picture} />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header" style={styles.title}>
        Your account linking progress will be lost
      </Text>
      <Text center color={themeColor.silver} style={styles.text}>
        Please finish classifying the selected accounts into business or personal to complete your
        account linking.
      </Text>
      <PrimaryButton
        title="Finish account linking"
        onPress={() => {
          log('Primary', 'Finish account linking');
          // Closing alone changes nothing in the selection, so the user finds the ticks as they
          // were.
          close?.();
        }}
        containerStyle={styles.button}
      />
      <SecondaryButton
        title="Skip"
        onPress={() => {
          log('Secondary', 'Skip');
          // Started before the closing and not awaited, so the sheet may go while the work of
          // onSkip is still running.
          onSkip();
          close?.();
        }}
      />
    </>
  );
};

type Props = { onClose: () => void; onSkip: () => void };

export const AccountLinkProgressWillLostBottomSheet = ({ onClose, onSkip }: Props) => (
  <DynamicBottomSheet
    isVisible
    onClose={() => {
      logInfoEvent({ short_desc: 'AccountLinkProgressWillLostClose' });
      onClose();
    }}
  >
    <Content onSkip={onSkip} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  picture: { width: 120, height: 120, alignSelf: 'center', marginBottom: 16 },
  title: { paddingHorizontal: 40 },
  text: { marginTop: 8, marginBottom: 24, lineHeight: 24 },
  button: { marginBottom: 12 },
});
