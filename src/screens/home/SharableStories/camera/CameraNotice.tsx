/*
 * Tells in words why there is no camera picture, and leaves the next try to the parent through
 * onRetry.
 */
import { StyleSheet, View } from 'react-native';
import { SecondaryWhiteButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * Each key is a kind of trouble; title and advice must both be given, as the notice reads both.
 */
const TEXTS = {
  refused: {
    title: 'Velmor may not use your camera',
    advice: 'Allow it in your settings, then try again.',
  },
  missing: {
    title: 'No camera found',
    advice: 'Connect one, or close the app that is using it, then try again.',
  },
};

/**
 * The type follows the keys of TEXTS, so an entry added there is accepted here too.
 */
type Props = { trouble: keyof typeof TEXTS; onRetry: () => void };

/** Stands where the camera's picture would be. */
export const CameraNotice = ({ trouble, onRetry }: Props) => (
  <View style={styles.notice}>
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
      {TEXTS[trouble].title}
    </Text>
    <Text center color={themeColor.silver}>
      {TEXTS[trouble].advice}
    </Text>
    <SecondaryWhiteButton title="Try again" onPress={onRetry} containerStyle={styles.retry} />
  </View>
);

const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  retry: { marginTop: 16 },
});
