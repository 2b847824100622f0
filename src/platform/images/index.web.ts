import { idle } from '../idle/index.web';

const preloadImage = (address: string) =>
  new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = resolve;
    image.onerror = reject;
    image.src = address;
  });

/**
 * Loads the pictures into the browser's cache, after what the screen needs now; resolves to whether
 * all of them arrived.
 */
export const preloadImages = async (addresses: string[]): Promise<boolean> => {
  await idle();
  return Promise.all(addresses.map(preloadImage)).then(
    () => true,
    () => false,
  );
};
