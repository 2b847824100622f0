/*
 * Asks in a bottom sheet whether the booked call should really be cancelled. The caller owns the
 * visibility and does the cancelling; dismissing the sheet and answering no both end in
 * `handleClose`.
 */
import { ButtonContainer } from '@/kit/BottomContainer';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  isVisible: boolean;
  handleClose: () => void;
  /**
   * The result is ignored, so an async handler fits. The sheet stays up until the caller changes
   * `isVisible`.
   */
  handleCancelCall: () => unknown;
};

export const CancelCallConfirmation = ({ isVisible, handleClose, handleCancelCall }: Props) => (
  <DynamicBottomSheet
    isVisible={isVisible}
    onClose={handleClose}
    portalName="CancelCallConfirmation"
    accessibilityLabel="Cancel the call"
  >
    <ButtonContainer>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Are you sure you want to cancel the call?
      </Text>
      <Text center color={themeColor.silver}>
        Once you cancel the call, you cannot join or reschedule
      </Text>
      <PrimaryButton title="Yes, cancel the call" onPress={handleCancelCall} />
      <TertiaryButton title="No, don't" onPress={handleClose} />
    </ButtonContainer>
  </DynamicBottomSheet>
);
