import { Image } from 'expo-image';
import type { CachedImageProps } from './types';

/** Draws what `preloadImages` has brought without loading it again. */
export const CachedImage = ({ address, style }: CachedImageProps) => (
  <Image source={address} contentFit="contain" aria-hidden style={style} />
);
