import { BackHandler as NativeBackHandler } from 'react-native';
import type { BackHandler } from './handlers';

export type { BackHandler } from './handlers';

/** The handler registered last is asked first. Returns the removal. */
export const onHardwareBack = (handler: BackHandler) => {
  const subscription = NativeBackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

export const exitApp = () => NativeBackHandler.exitApp();
