/**
 * Holds the screens that can be simulated, in physical pixels with their scale; each key is both
 * the label offered and the name looked up.
 */
export type DeviceSize = {
  windowPhysicalPixels: { width: number; height: number; scale: number };
};

const size = (width: number, height: number, scale: number): DeviceSize => ({
  windowPhysicalPixels: { width, height, scale },
});

export const iosDeviceSizes: Readonly<Record<string, DeviceSize>> = {
  'iPhone 6, 6s, 7, 8': size(750, 1334, 2),
  'iPhone 6 Plus, 6s+, 7+, 8+': size(1242, 2208, 3),
  'iPhone X, XS, 11 Pro': size(1125, 2436, 3),
  '11, XR': size(828, 1792, 2),
  '11 Pro Max, XS Max': size(1242, 2688, 3),
};

/**
 * The window is pixels divided by scale: 480 by 800 at 1.5 is 320 points wide.
 */
export const androidDeviceSizes: Readonly<Record<string, DeviceSize>> = {
  'Samsung Galaxy S3': size(750, 1280, 2),
  'Samsung Galaxy S': size(480, 800, 1.5),
};
