/*
 * Covers the screen with a centred title, a text and optional extra content, above a confirm and a
 * cancel button. It has no state and is open for as long as it is mounted, so the caller shows and
 * hides it by rendering it or not.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type ButtonProps = { title: string; onPress: () => unknown; disabled?: boolean };
type Props = {
  title: string;
  text: string;
  children?: ReactNode;
  confirm: ButtonProps;
  /**
   * Its onPress is also the overlay's onClose, so leaving the dialog in another way counts as
   * cancelling.
   */
  cancel: ButtonProps;
};

/** Asks before something that cannot be undone. */
export const FullScreenDialog = ({ title, text, children, confirm, cancel }: Props) => (
  <Overlay isOpen animationType="none" backdropColor={themeColor.black} onClose={cancel.onPress}>
    <View style={styles.area}>
      <View style={styles.content}>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {title}
        </Text>
        <Text center color={themeColor.silver}>
          {text}
        </Text>
        {children}
      </View>
      <View style={styles.buttons}>
        <PrimaryButton {...confirm} />
        <SecondaryButton {...cancel} />
      </View>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  area: { position: 'absolute', inset: 0, padding: 16 },
  content: { flex: 1, justifyContent: 'center', gap: 16 },
  buttons: { gap: 16, paddingBottom: 16 },
});
