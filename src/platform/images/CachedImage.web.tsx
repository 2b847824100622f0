import { Image } from 'react-native';
import type { CachedImageProps } from './types';

/** A browser has one cache for all pictures. */
export const CachedImage = ({ address, style }: CachedImageProps) => (
  <Image source={{ uri: address }} resizeMode="contain" aria-hidden style={style} />
);
