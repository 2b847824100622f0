import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * The address of a picture of a view with all it shows. On Android the view needs `collapsable={false}`.
 */
export const capture = async (container: RefObject<View | null>): Promise<string> => {
  const address = await captureRef(container);
  // iPhones give the bare path.
  return address.startsWith('/') ? `file://${address}` : address;
};
