import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { DialogCard, Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = { isVisible: boolean; onCancel: () => void; onLogout: () => void };

export const LogoutConfirmationOverlay = ({ isVisible, onCancel, onLogout }: Props) => (
  <Overlay
    isOpen={isVisible}
    onClose={onCancel}
    backdropColor={themeColor.defaultBGColor}
    // Decisions that are not saved yet open a dialog, for which iOS must have closed this one.
    animationType="none"
  >
    <DialogCard>
      <Text
        fontSize={20}
        fontWeight="SemiBold"
        center
        accessibilityRole="header"
        style={styles.question}
      >
        Are you sure you want to log out?
      </Text>
      <View style={styles.buttons}>
        <SecondaryButton title="Cancel" onPress={onCancel} containerStyle={styles.button} />
        <PrimaryButton title="Log out" onPress={onLogout} containerStyle={styles.button} />
      </View>
    </DialogCard>
  </Overlay>
);

const styles = StyleSheet.create({
  // In two lines of about the same length.
  question: { alignSelf: 'center', maxWidth: 240 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
