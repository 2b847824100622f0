/*
 * What both versions of `CachedImage` take: the picture's address and an optional style.
 */
import type { ImageStyle, StyleProp } from 'react-native';

export type CachedImageProps = { address: string; style?: StyleProp<ImageStyle> };
