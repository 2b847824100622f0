/*
 * A bottom sheet that explains why expenses are classified. It opens at its one snap point as soon
 * as it is mounted, and both the button and the sheet's own closing end in onClose, so the parent
 * decides when it goes.
 */
import { StyleSheet } from 'react-native';
import { BottomSheet, ChildContainer } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';

const SNAP_POINTS = [360];

export const InfoOverlay = ({ onClose }: { onClose: () => void }) => (
  <BottomSheet
    index={0}
    snapPoints={SNAP_POINTS}
    title="Why do I need to classify?"
    onChange={(index) => {
      // Index -1 means the sheet is closed; arriving at snap point 0 is ignored.
      if (index === -1) onClose();
    }}
  >
    <ChildContainer style={infoStyles.content}>
      <Text type="BASE">
        {
          'The IRS has provisions to claim business expenses as deductions on your total income. \n\nBy classifying you can find out the exact amount to deduct from your taxes, putting more money back in your pocket.'
        }
      </Text>
      <PrimaryButton title="Got it!" onPress={onClose} />
    </ChildContainer>
  </BottomSheet>
);

const infoStyles = StyleSheet.create({ content: { justifyContent: 'space-between' } });
