/** Starts loading the pictures into the image cache; resolves to whether all of them arrived. */
export const preloadImages = async (addresses: string[]): Promise<boolean> => {
  if (addresses.length === 0) return true;
  // Loaded at the first use, so that whoever only needs the store does not load the image view.
  const { Image } = require('expo-image') as typeof import('expo-image');
  return Image.prefetch(addresses);
};
