/*
 * Sets the status bar's colour with light content and, on iOS, paints a strip as high as the top
 * inset, because `StatusBar` applies `backgroundColor` on Android only.
 */
import { useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from '@/platform/device';

/** Colours the status bar for as long as its screen is in front. */
export const ColoredStatusBar = ({ backgroundColor }: { backgroundColor: string }) => {
  const height = useContext(SafeAreaInsetsContext)?.top ?? 0;
  // A covered screen can stay mounted, and its colour would compete with that of the screen in
  // front.
  if (!useIsFocused()) return null;
  return (
    <>
      {device.isIOS ? <View style={[styles.strip, { height, backgroundColor }]} /> : null}
      <StatusBar backgroundColor={backgroundColor} barStyle="light-content" />
    </>
  );
};

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
