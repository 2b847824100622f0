/*
 * Draws one fixed picture, centred at 120 by 120 and hidden from screen readers as decoration.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';

export const FormPicture = () => (
  <Image source={assetIndex.manageReminderTintAqua} style={styles.picture} aria-hidden />
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 120, height: 120, marginVertical: 24 },
});
