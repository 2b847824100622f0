import * as Haptics from 'expo-haptics';

const quietly = (effect: Promise<void>) => void effect.catch(() => {});

export const vibrateLightly = () => quietly(Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light));

export const vibrateForSuccess = () =>
  quietly(Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success));
