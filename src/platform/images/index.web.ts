const preloadImage = (address: string) =>
  new Promise((resolve, reject) => {
    const image = new Image();
    image.onload = resolve;
    image.onerror = reject;
    image.src = address;
  });

/** Starts loading the pictures into the browser's cache; resolves to whether all of them arrived. */
export const preloadImages = (addresses: string[]): Promise<boolean> =>
  Promise.all(addresses.map(preloadImage)).then(
    () => true,
    () => false,
  );
