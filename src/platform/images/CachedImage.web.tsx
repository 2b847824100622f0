/** A browser has one cache for all pictures. */
export { Image as CachedImage } from 'react-native';
