import * as Linking from 'expo-linking';

export const getInitialLink = (): Promise<string | null> => Linking.getInitialURL();

/** A phone gives it only to the start that it caused. */
export const forgetInitialLink = () => {};

export const subscribeToLinks = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

/** The page of this app in the settings of the device. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
