import { BackHandler as NativeBackHandler } from 'react-native';
import type { BackHandler } from './handlers';

export type { BackHandler } from './handlers';

/** The handler registered last is asked first. Returns the removal. */
export const onHardwareBack = (handler: BackHandler) => {
  const subscription = NativeBackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/** A phone's modal hears of the button by itself and keeps it from everything behind. */
export const onHardwareBackInModal = (_handler: BackHandler) => () => {};

export const exitApp = () => NativeBackHandler.exitApp();
