/*
 * Explains in a dialog why an address other than Apple's private one is wanted. The parent owns
 * the open state; this component reports the opening and the press on the button, then calls
 * onPress so that the parent closes it.
 */
import { useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { PrimaryButton } from '@/kit/Buttons';
import { DialogCard, Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';

const NAME = 'secondary_email_info_popup';

type Props = { isVisible: boolean; onPress: () => void };

export const SecondaryEmailInfoOverlay = ({ isVisible, onPress }: Props) => {
  // The component stays mounted while it is closed, so the effect hangs on visibility: it reports
  // each change to open and stays silent on closing.
  useEffect(() => {
    if (isVisible) trackPopUpOpen({ short_desc: NAME });
  }, [isVisible]);

  // Only the button comes through here. The overlay's onClose calls onPress directly, so closing
  // it that way is not logged as a press on 'Got it'.
  const close = () => {
    logClickEvent({
      screen: NAME,
      short_desc: 'secondary_email_info_Next',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: 'Got it',
    });
    onPress();
  };
  return (
    <Overlay isOpen={isVisible} onClose={onPress}>
      <DialogCard>
        <Text center fontWeight="SemiBold" accessibilityRole="header">
          Our CPAs are having trouble communicating with the private key email shared by Apple.
        </Text>
        <Text center color={themeColor.silver}>
          To avoid any technical challenges, we kindly ask you to provide a non-Apple email ID for
          smoother communication.
        </Text>
        <PrimaryButton title="Got it" onPress={close} />
      </DialogCard>
    </Overlay>
  );
};
