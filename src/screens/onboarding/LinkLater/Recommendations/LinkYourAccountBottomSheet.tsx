/*
 * Asks the user to connect statements in a bottom sheet and logs its opening, its presses and its
 * closing. The buttons live in a separate `Content` component because they take `close` from a
 * context that has to be read below the sheet. `isVisible` is constantly true, so the owner shows
 * the sheet by mounting it and should unmount it on `onClose`.
 */
import { useContext, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { ButtonContainer } from '@/kit/BottomContainer';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';

/**
 * The opening is logged under this name itself and the rest under names built from it, such as
 * 'LLv2_link_account_drawer_primary'. Changing it renames them all.
 */
const SCREEN = 'LLv2_link_account_drawer';

const Content = ({ onPrimaryClick }: { onPrimaryClick: () => void }) => {
  const { close } = useContext(BottomSheetContext);
  const connect = () => {
    logClickEvent({
      short_desc: `${SCREEN}_primary`,
      text: 'Connect accounts',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: SCREEN,
    });
    // The owner's action runs before the sheet is asked to close. The context may have no `close`,
    // hence the optional call.
    onPrimaryClick();
    close?.();
  };
  // A refusal is logged and closes the sheet; the owner gets no callback that tells it from
  // another way of closing.
  const refuse = () => {
    logClickEvent({
      short_desc: `${SCREEN}_tertiary`,
      text: 'Not now',
      type: CLICK_EVENT_TYPE.TERTIARY,
      screen: SCREEN,
    });
    close?.();
  };
  return (
    <>
      <Image source={assetIndex.unlinkClip} style={styles.image} />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Link your statements to find all possible deductions
      </Text>
      <View style={styles.line} />
      <Text fontWeight="Light" center style={styles.hint}>
        Never use a spreadsheet or save your receipt again
      </Text>
      <ButtonContainer>
        <PrimaryButton title="Connect statements" onPress={connect} />
        <TertiaryButton title="Not now" onPress={refuse} />
      </ButtonContainer>
    </>
  );
};

type Props = { triggerTitle: string; onPrimaryClick: () => void; onClose: () => void };

export const LinkYourAccountBottomSheet = ({ triggerTitle, onPrimaryClick, onClose }: Props) => {
  // Logged on mount, and once more if the trigger title changes while the sheet is up.
  useEffect(
    () => trackDrawerOpen({ short_desc: SCREEN, extraParams: { trigger_title: triggerTitle } }),
    [triggerTitle],
  );
  // The closing is logged before the owner hears of it, so the event does not depend on what the
  // owner does next.
  const closed = () => {
    logInfoEvent({ short_desc: `${SCREEN}_close`, screen: SCREEN });
    onClose();
  };
  return (
    <DynamicBottomSheet isVisible onClose={closed}>
      <Content onPrimaryClick={onPrimaryClick} />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  image: { width: 132, height: 132, alignSelf: 'center', marginBottom: 16 },
  line: { height: 1, marginVertical: 16, backgroundColor: themeColor.black70 },
  hint: { marginBottom: 24 },
});
