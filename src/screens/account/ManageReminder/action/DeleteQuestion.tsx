/*
 * Asks for confirmation before a routine is deleted. The parent holds the open state and passes it
 * in; the dialog reports the answer through callbacks and does not hide itself. The cross, the
 * back action and the refusing button all end in onClose, and just one button leads to onDelete.
 */
import { StyleSheet, View } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { CloseCross } from '../components/CloseCross';

type Props = { isOpen: boolean; onDelete: () => void; onClose: () => void };

/**
 * Since onDelete does not imply onClose, the parent has to close the dialog itself when the
 * deletion is confirmed. Double braces in the value mark the styled amount.
 */
export const DeleteQuestion = ({ isOpen, onDelete, onClose }: Props) => (
  <CompStatusOverlay2
    overlayType={OVERLAY_TYPE.NONE}
    isVisible={isOpen}
    screen="velmor.ManageReminder.ActionScreen"
    onBack={onClose}
  >
    <View style={styles.card}>
      <CloseCross onPress={onClose} />
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Are you sure you want to delete your routine?
      </Text>
      <TextDecorator
        center
        color={themeColor.silver}
        value="Freelancers find over {{$3,700|SemiBold|color|velmorGreen}} in deductions by reviewing using an existing habit"
      />
      <View style={styles.buttons}>
        <SecondaryButton title="Yes, delete the routine" onPress={onDelete} />
        <PrimaryButton title="No thanks" onPress={onClose} />
      </View>
    </View>
  </CompStatusOverlay2>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 16,
    margin: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  buttons: { gap: 16, marginTop: 8 },
});
