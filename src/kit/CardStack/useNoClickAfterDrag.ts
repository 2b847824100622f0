import type { RefObject } from 'react';
import type { View } from 'react-native';

const nothing = () => {};

/** On a phone a drag takes the touch away from whatever it began on. */
export const useNoClickAfterDrag = (_view: RefObject<View | null>) => nothing;
