import { type GestureResponderEvent, Platform } from 'react-native';

type KeyEvent = { key: string; repeat: boolean } & GestureResponderEvent;

/** In a browser Enter follows only links that have an address, and those of the app have none. */
export const linkByKeyboard = (
  role: string | undefined,
  onPress: (event: GestureResponderEvent) => unknown,
): object | undefined => {
  if (Platform.OS !== 'web' || role !== 'link') return undefined;
  return {
    onKeyDownCapture: (event: KeyEvent) => {
      if (event.key === 'Enter' && !event.repeat) onPress(event);
    },
  };
};
