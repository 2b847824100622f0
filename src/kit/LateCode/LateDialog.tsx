/*
 * Opens an overlay with a message and two buttons as soon as a load has failed, and keeps it
 * closed until then. Retry starts the next attempt, which makes hasFailed false again, so the
 * dialog goes away while that one runs and returns only if it fails too.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '../Buttons';
import { DialogCard, Overlay } from '../Overlay';
import { Text } from '../Text';
import { LATE_CODE_TEXT } from './texts';
import type { Lateness } from './useLateCode';

/**
 * Takes what useLateCode returns. The owner adds onClose, which serves both the overlay and the
 * Close button, and has to stop asking for the code there, as hasFailed stays true.
 */
type Props = Lateness & { onClose: () => void };

/** Comes in the place of a sheet or a window that could not be loaded. */
export const LateDialog = ({ hasFailed, retry, onClose }: Props) => (
  <Overlay isOpen={hasFailed} onClose={onClose}>
    <DialogCard>
      <Text center accessibilityRole="header">
        {LATE_CODE_TEXT}
      </Text>
      <View style={styles.buttons}>
        <PrimaryButton title="Retry" onPress={retry} />
        <SecondaryButton title="Close" onPress={onClose} />
      </View>
    </DialogCard>
  </Overlay>
);

const styles = StyleSheet.create({ buttons: { gap: 12, marginTop: 8 } });
