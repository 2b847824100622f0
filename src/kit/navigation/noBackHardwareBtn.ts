import { exitApp as closeApp, onHardwareBack } from '@/platform/hardwareBack';

type FocusEvents = {
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
};

/** Keeps what takes the handler away again; in practice the screen itself. */
export type BackHandlerHolder = { backHandler?: () => void };

/**
 * The back button of a class-based screen: taken over while the screen has the focus. The screen
 * calls what it gets back when it is destroyed.
 */
export const NoBackHardwareBtn = (
  navigation: FocusEvents,
  holder: BackHandlerHolder,
  exitApp = false,
  onBack: () => void = () => {},
) => {
  const release = () => {
    holder.backHandler?.();
    holder.backHandler = undefined;
  };
  const stopFocus = navigation.addListener('focus', () => {
    release();
    holder.backHandler = onHardwareBack(() => {
      if (exitApp) closeApp();
      else onBack();
      return true;
    });
  });
  const unsubscribeBlur = navigation.addListener('blur', release);
  return {
    // A screen destroyed while it has the focus never hears of a blur.
    unsubscribeFocus: () => {
      stopFocus();
      release();
    },
    unsubscribeBlur,
  };
};
