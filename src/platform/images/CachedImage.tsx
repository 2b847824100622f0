/** Draws what `preloadImages` has brought without loading it again. */
export { Image as CachedImage } from 'expo-image';
