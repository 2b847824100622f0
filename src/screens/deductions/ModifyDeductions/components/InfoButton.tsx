/*
 * Small round-trip-free icon button: it reports the press to its parent, and its label names the
 * subject because the image says nothing to a screen reader.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';

type Props = { about: string; onPress: () => void };

export const InfoButton = ({ about, onPress }: Props) => (
  <Touchable accessibilityLabel={`About ${about}`} hitSlop={8} onPress={onPress}>
    <Image source={assetIndex.whiteIIcon} style={styles.icon} />
  </Touchable>
);

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
