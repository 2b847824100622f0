/*
 * Draws the picture above the questions, hidden from screen readers, with a fifth of its size as
 * margin: 16 for 80, 24 for 120.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { isSmallDevice } from '@/platform/device/layout';

export const FormPicture = () => (
  <Image source={assetIndex.manageReminderTintAqua} style={styles.picture} aria-hidden />
);

// On a small phone the questions need the room.
const size = isSmallDevice ? 80 : 120;

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: size, height: size, marginVertical: size / 5 },
});
