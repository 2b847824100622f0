/*
 * Layers a remote picture over an optional circle, both centred in one block. The block keeps its
 * minimum height without a circle, so the text below does not move up.
 */
import { Image, type ImageStyle, StyleSheet, View } from 'react-native';
import type { Drawing } from '@/assets/drawings/drawing';

type Props = { Circle?: Drawing; url?: string | null; size: Pick<ImageStyle, 'width' | 'height'> };

/** What a recommendation is about, before a circle in the colour of its kind. */
export const ActionPicture = ({ Circle, url, size }: Props) => (
  <View style={styles.block}>
    {Circle ? <Circle width={SIZE} height={SIZE} /> : null}
    <View style={styles.front}>
      <Image
        source={{ uri: url ?? undefined }}
        accessible={false}
        resizeMode="contain"
        style={size}
      />
    </View>
  </View>
);

/**
 * Diameter of the circle and least height of the block; `size` sets the picture alone.
 */
const SIZE = 140;

const styles = StyleSheet.create({
  block: { alignItems: 'center', minHeight: SIZE, marginTop: 25, marginBottom: 32 },
  front: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
