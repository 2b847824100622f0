/*
 * Gives a light tap and swallows a failure, as nobody waits for it.
 */
import * as Haptics from 'expo-haptics';

export const vibrateLightly = () =>
  void Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
